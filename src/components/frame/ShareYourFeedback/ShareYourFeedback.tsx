import { View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { Checkbox } from '@/components/controls/Checkbox/Checkbox';
import { Input } from '@/components/controls/Input/Input';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { useTexts } from '@/i18n/useTexts';
import { verticalScale } from '@/theme/scaling';
import { useShareYourFeedback } from './useShareYourFeedback';

const MAX_LENGTH = 1000;

/** Opens when a signed-in player shakes the phone. */
export function ShareYourFeedback({ isFeedbackDisabled }: { isFeedbackDisabled: boolean }) {
  const { t } = useTexts();
  const form = useShareYourFeedback(isFeedbackDisabled);
  if (form.isHidden) return null;
  return (
    <ModalBottom
      isVisible={form.isOpen}
      onClose={form.close}
      titleText={t('ShareYourFeedback.title')}
      additionalText={t('ShareYourFeedback.text')}
      modalHeight={650}
      ignoreGlobalModal
    >
      <View style={{ gap: verticalScale(16) }}>
        <Input
          value={form.message}
          onChangeText={form.changeMessage}
          placeholder={t('ShareYourFeedback.placeholder')}
          error={form.isEmptied}
          multiline
          numberOfLines={10}
          maxLength={MAX_LENGTH}
          autoCapitalize="sentences"
          style={{ textAlignVertical: 'top' }}
        />
        <Checkbox
          enabled={form.isShakingOff}
          label={t('ShareYourFeedback.accessibility')}
          onPress={form.toggleShaking}
        />
        <Button
          title={t('ShareYourFeedback.button')}
          onPress={form.submit}
          disabled={!form.message}
          loading={form.isSending}
        />
      </View>
    </ModalBottom>
  );
}
