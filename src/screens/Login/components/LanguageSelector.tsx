import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ButtonsBottom } from '@/components/ButtonsBottom/ButtonsBottom';
import { FlagIcons } from '@/components/FlagIcons/FlagIcons';
import { ModalBottom } from '@/components/ModalBottom/ModalBottom';
import { Selector, SelectorItem } from '@/components/Selector/Selector';
import { TypoText } from '@/components/TypoText/TypoText';
import { useLanguage } from '@/providers/AppStateProvider/useLanguage';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { type Language, LANGUAGES, textKey } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import { errorsHandler } from '@/providers/errorsHandler';
import { scale, verticalScale } from '@/theme/scaling';

/** A language by its flag and name. */
function LanguageLabel({ code }: { code: string }) {
  const { t } = useTexts();
  return (
    <View style={styles.label}>
      <FlagIcons slug={code} />
      <TypoText type="SUBHEAD_BIG_BOLD">
        {t(textKey(`profile.languageSettings.options.${code}.name`) ?? 'profile.languageSettings.options.en.name')}
      </TypoText>
    </View>
  );
}

type Props = {
  containerStyle?: StyleProp<ViewStyle>;
  /** Awaited after the language has changed. */
  onChange: () => Promise<void>;
  isLoading: boolean;
};

export function LanguageSelector({ containerStyle, onChange, isLoading }: Props) {
  const { t, locale } = useTexts();
  const { temporarySaveLanguage } = useLanguage();
  const current = LANGUAGES.find(language => language === locale) ?? 'en';
  const [chosen, setChosen] = useState<Language>(current);
  const sheet = useVisibleHook(false, () => setChosen(current));

  const confirm = async () => {
    try {
      await temporarySaveLanguage(chosen, true);
      await onChange();
      sheet.close();
    } catch (error) {
      errorsHandler(error, true);
    }
  };

  return (
    <Selector containerStyle={containerStyle} onPress={sheet.open} content={<LanguageLabel code={current} />}>
      <ModalBottom
        isVisible={sheet.isVisible}
        onClose={sheet.close}
        titleText={t('modal.modalChangeLanguage.screenTitle')}
        modalHeight="80%"
      >
        <View role="radiogroup" style={styles.list}>
          {LANGUAGES.map(language => (
            <SelectorItem key={language} isSelected={language === chosen} handleSelect={() => setChosen(language)}>
              <LanguageLabel code={language} />
            </SelectorItem>
          ))}
        </View>
        <ButtonsBottom
          title={t('modal.modalChangeLanguage.button')}
          disabled={chosen === current}
          loading={isLoading}
          onPress={confirm}
        />
      </ModalBottom>
    </Selector>
  );
}

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  list: { gap: verticalScale(12) },
});
