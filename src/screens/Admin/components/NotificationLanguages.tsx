import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { LanguageLabel } from '@/components/controls/LanguageLabel/LanguageLabel';
import { Selector, SelectorItem } from '@/components/controls/Selector/Selector';
import { Tick } from '@/components/controls/Tick/Tick';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { useHaptic } from '@/hooks/useHaptic';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { type Language, LANGUAGES } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import { verticalScale } from '@/theme/scaling';
import { equal } from '@/utils/records';

type Props = { languages: Language[]; onSave: (languages: Language[]) => void };

/** Tells in how many languages a notification is written, and lets them be chosen. */
export function NotificationLanguages({ languages, onSave }: Props) {
  const { t } = useTexts();
  const { triggerMedium } = useHaptic();
  const [chosen, setChosen] = useState(languages);
  const sheet = useVisibleHook(false, () => setChosen(languages));
  const texts = 'profile.adminSendPushNotification.selectLanguage';
  const toggle = (language: Language) => {
    void triggerMedium();
    setChosen(chosen.includes(language) ? chosen.filter(other => other !== language) : [...chosen, language]);
  };
  const save = () => {
    onSave(chosen);
    sheet.close();
  };
  return (
    <Selector
      text={languages.length ? t(`${texts}.title`, { amount: languages.length }) : t(`${texts}.placeHolder`)}
      onPress={sheet.open}
      containerStyle={styles.pill}
    >
      <ModalBottom
        isVisible={sheet.isVisible}
        onClose={sheet.close}
        titleText={t(`${texts}.modalTitle`)}
        modalHeight={600}
        foot={<ButtonsBottom safe title={t(`${texts}.button`)} disabled={equal(chosen, languages)} onPress={save} />}
      >
        <View role="group" aria-label={t(`${texts}.modalTitle`)} style={styles.list}>
          {LANGUAGES.map(language => (
            <SelectorItem
              key={language}
              role="checkbox"
              isSelected={chosen.includes(language)}
              handleSelect={() => toggle(language)}
            >
              <Tick isOn={chosen.includes(language)} />
              <LanguageLabel code={language} />
            </SelectorItem>
          ))}
        </View>
      </ModalBottom>
    </Selector>
  );
}

const styles = StyleSheet.create({
  pill: { alignSelf: 'flex-start' },
  list: { gap: verticalScale(12) },
});
