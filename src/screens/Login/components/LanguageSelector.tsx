import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { FlagIcons } from '@/components/controls/FlagIcons/FlagIcons';
import { Selector, SelectorItem } from '@/components/controls/Selector/Selector';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { useLoadingHook } from '@/hooks/useLoadingHook';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { type Language, LANGUAGES, textKey } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import { useLanguage } from '@/providers/AppStateProvider/useLanguage';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { scale, verticalScale } from '@/theme/scaling';
import { wait } from '@/utils/delays';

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

export function LanguageSelector() {
  const { t, locale } = useTexts();
  const { temporarySaveLanguage } = useLanguage();
  const current = LANGUAGES.find(language => language === locale) ?? 'en';
  const [chosen, setChosen] = useState<Language>(current);
  const sheet = useVisibleHook(false, () => setChosen(current));
  const change = useLoadingHook();

  const confirm = async () => {
    change.startLoading();
    try {
      await temporarySaveLanguage(chosen);
      await wait(1000); // the player sees the page change its language
      sheet.close();
    } catch (error) {
      errorsHandler(error, true);
    }
    change.stopLoading();
  };

  return (
    <Selector containerStyle={styles.pill} onPress={sheet.open} content={<LanguageLabel code={current} />}>
      <ModalBottom
        isVisible={sheet.isVisible}
        onClose={sheet.close}
        titleText={t('modal.modalChangeLanguage.screenTitle')}
        modalHeight="80%"
        foot={
          <ButtonsBottom
            safe
            title={t('modal.modalChangeLanguage.button')}
            disabled={chosen === current}
            loading={change.isLoading}
            onPress={confirm}
          />
        }
      >
        <View role="radiogroup" style={styles.list}>
          {LANGUAGES.map(language => (
            <SelectorItem key={language} isSelected={language === chosen} handleSelect={() => setChosen(language)}>
              <LanguageLabel code={language} />
            </SelectorItem>
          ))}
        </View>
      </ModalBottom>
    </Selector>
  );
}

const styles = StyleSheet.create({
  pill: { alignSelf: 'center' },
  label: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  list: { gap: verticalScale(12) },
});
