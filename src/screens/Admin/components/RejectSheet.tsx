import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { moderationRejectReasonsStatuses } from '@/api/enums';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { SelectableCard } from '@/components/controls/SelectableCard/SelectableCard';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { useTexts } from '@/i18n/useTexts';
import { verticalScale } from '@/theme/scaling';

type Key = keyof typeof moderationRejectReasonsStatuses;

const reasons = Object.keys(moderationRejectReasonsStatuses) as Key[];

type Props = {
  isVisible: boolean;
  close: () => void;
  onConfirm: (reason: (typeof moderationRejectReasonsStatuses)[Key]) => void;
};

/** Asks why a post is rejected. The answer stays chosen for the next one. */
export function RejectSheet({ isVisible, close, onConfirm }: Props) {
  const { t } = useTexts();
  const [chosen, setChosen] = useState<Key>();
  return (
    <ModalBottom
      isVisible={isVisible}
      onClose={close}
      modalHeight="100%"
      titleText={t('admin.verify.modalPetIdNotFound.title')}
      additionalText={t('admin.verify.modalPetIdNotFound.text')}
      foot={
        <ButtonsBottom
          safe
          title={t('admin.verify.modalPetIdNotFound.button1')}
          disabled={!chosen}
          onPress={() => chosen && onConfirm(moderationRejectReasonsStatuses[chosen])}
        />
      }
    >
      <View role="radiogroup" style={styles.reasons}>
        {reasons.map(reason => (
          <SelectableCard key={reason} isSelected={reason === chosen} onPress={() => setChosen(reason)}>
            <TypoText type="SUBHEAD_BIG_BOLD">{t(`admin.verify.modalPetIdNotFound.reasons.${reason}.title`)}</TypoText>
            <TypoText type="BODY_SMALL">{t(`admin.verify.modalPetIdNotFound.reasons.${reason}.text`)}</TypoText>
          </SelectableCard>
        ))}
      </View>
    </ModalBottom>
  );
}

const styles = StyleSheet.create({ reasons: { gap: verticalScale(16) } });
