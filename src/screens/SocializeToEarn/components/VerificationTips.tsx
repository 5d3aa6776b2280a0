import Allowed from '@assets/scenes/tips-mark-correct.svg';
import Forbidden from '@assets/scenes/tips-mark-wrong.svg';
import { StyleSheet, View } from 'react-native';
import { AlertCard } from '@/components/controls/AlertCard/AlertCard';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useTexts } from '@/i18n/useTexts';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useTheme } from '@/theme/ThemeProvider';

const rules = [
  ['post', Allowed],
  ['picture', Allowed],
  ['changes', Allowed],
  ['cropping', Forbidden],
  ['overlaying', Forbidden],
] as const;

/** What counts as a shared pet. */
export function VerificationTips() {
  const { t } = useTexts();
  const { theme } = useTheme();
  return (
    <View style={[stylesContainerWithBorderDefault(theme), styles.box]}>
      <TypoText role="heading" type="SUBHEAD_BIG_BOLD">
        {t('socializeToEarn.verifyUser.tips.title')}
      </TypoText>
      {rules.map(([rule, Mark]) => (
        <View key={rule} style={styles.row}>
          <Mark width={21} height={20} />
          <TypoText type="BODY_SMALL" flex>
            {t(`socializeToEarn.verifyUser.tips.${rule}`)}
          </TypoText>
        </View>
      ))}
      <AlertCard text={t('socializeToEarn.verifyUser.tips.alert')} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: verticalScale(12) },
  row: { flexDirection: 'row', gap: scale(12) },
});
