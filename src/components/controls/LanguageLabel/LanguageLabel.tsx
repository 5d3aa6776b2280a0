import { StyleSheet, View } from 'react-native';
import { FlagIcons } from '@/components/controls/FlagIcons/FlagIcons';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import type { Language } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import { scale } from '@/theme/scaling';

/** A language by its flag and name. */
export function LanguageLabel({ code }: { code: Language }) {
  const { t } = useTexts();
  return (
    <View style={styles.label}>
      <FlagIcons slug={code} />
      <TypoText type="SUBHEAD_BIG_BOLD">{t(`profile.languageSettings.options.${code}.name`)}</TypoText>
    </View>
  );
}

const styles = StyleSheet.create({ label: { flexDirection: 'row', alignItems: 'center', gap: scale(8) } });
