import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import type { SocialId } from '@/components/players/SocialIcons/socials';
import { SocialMediaSelectItem } from '@/components/players/SocialMediaSelectItem/SocialMediaSelectItem';
import { useTexts } from '@/i18n/useTexts';
import { verticalScale } from '@/theme/scaling';
import { getBottomModalHeighByItems } from '@/utils/numbers';
import type { LinkedAccount } from '../useWelcomeShare';

type Props = {
  isVisible: boolean;
  close: () => void;
  socials: LinkedAccount[];
  onPress: (platform: SocialId) => void;
};

/** Asks on which of the player's accounts the pet is to be shared. */
export function ChooseSocial({ isVisible, close, socials, onPress }: Props) {
  const { t } = useTexts();
  const [pressed, setPressed] = useState<SocialId>();
  const selected = socials.find(({ socialName }) => socialName === pressed)?.socialName; // unless it was unlinked since
  return (
    <ModalBottom
      isVisible={isVisible}
      onClose={close}
      modalHeight={getBottomModalHeighByItems(socials.length)}
      titleText={t('socialMediaConnect.selectAccountToShare')}
      foot={
        <ButtonsBottom
          safe
          title={t('socialMediaConnect.select')}
          disabled={!selected}
          onPress={() => selected && onPress(selected)}
        />
      }
    >
      <View role="radiogroup" aria-label={t('socialMediaConnect.selectAccountToShare')} style={styles.rows}>
        {socials.map(({ socialName, username }) => (
          <SocialMediaSelectItem
            key={socialName}
            id={socialName}
            text={username}
            isSelected={selected === socialName}
            onPress={setPressed}
          />
        ))}
      </View>
    </ModalBottom>
  );
}

const styles = StyleSheet.create({ rows: { gap: verticalScale(12) } });
