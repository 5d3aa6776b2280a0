import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { LanguageLabel } from '@/components/controls/LanguageLabel/LanguageLabel';
import { Selector, SelectorItem } from '@/components/controls/Selector/Selector';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { useLoadingHook } from '@/hooks/useLoadingHook';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { type Language, LANGUAGES } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import { useLanguage } from '@/providers/AppStateProvider/useLanguage';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { verticalScale } from '@/theme/scaling';
import { wait } from '@/utils/delays';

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
  list: { gap: verticalScale(12) },
});
