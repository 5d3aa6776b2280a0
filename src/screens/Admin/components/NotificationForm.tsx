import { type Control, Controller } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { Input } from '@/components/controls/Input/Input';
import { LanguageLabel } from '@/components/controls/LanguageLabel/LanguageLabel';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import type { Language } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import { type ThemeName } from '@/theme/palettes';
import { verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';
import type { Broadcast } from '../useBroadcast';

const FIELDS = [
  { name: 'title', maxLength: 20 },
  { name: 'body', maxLength: 100, multiline: true, numberOfLines: 10, style: { textAlignVertical: 'top' } },
] as const;

type Props = { control: Control<Broadcast>; language: Language; index: number };

/** The message in one language. */
export function NotificationForm({ control, language, index }: Props) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const texts = 'profile.adminSendPushNotification';
  return (
    <View style={styles.form}>
      <View>
        <TypoText type="SUBHEAD_SMALL_SEMIBOLD" colorType="PRIMARY" additionalStyles={styles.label}>
          {t(`${texts}.selectLanguage.label`)}
        </TypoText>
        <View style={styles.language}>
          <LanguageLabel code={language} />
        </View>
      </View>
      {FIELDS.map(({ name, ...input }) => (
        <Controller
          key={name}
          control={control}
          name={`messages.${index}.${name}`}
          rules={{ required: t(`${texts}.errors.required`) }}
          render={({ field, fieldState }) => (
            <Input
              {...input}
              label={t(`${texts}.${name}Input.label`, { amount: input.maxLength })}
              placeholder={t(`${texts}.${name}Input.placeHolder`)}
              value={field.value}
              onChangeText={field.onChange}
              onBlur={field.onBlur}
              error={fieldState.error?.message}
            />
          )}
        />
      ))}
    </View>
  );
}

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    form: { gap: verticalScale(16) },
    label: { marginBottom: verticalScale(6) },
    language: { ...stylesContainerWithBorderDefault(theme), paddingVertical: verticalScale(12) },
  });
