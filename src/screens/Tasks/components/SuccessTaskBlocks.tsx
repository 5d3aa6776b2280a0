import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/components/controls/Icon/Icon';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { PlayEnergy } from '@/components/players/PlayEnergy/PlayEnergy';
import { useOnOpen } from '@/hooks/useOnOpen';
import { useTexts } from '@/i18n/useTexts';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { statisticsFormatter } from '@/utils/numbers';

/** What a task gave, and the player's energy with it. */
export function SuccessTaskEnergyBlock({ earnedEnergy, maxEnergy }: { earnedEnergy: number; maxEnergy: number }) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { user, reloadUser } = useUser();
  useOnOpen(() => void reloadUser());
  const energy = { earnedEnergy: statisticsFormatter(earnedEnergy), maxEnergy };
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <Text style={styles.label}>{t('successTaskEnergyBlock.text')}</Text>
        <View style={styles.pill}>
          <Text style={styles.amount}>{t('successTaskEnergyBlock.collectedEnergy', energy)}</Text>
        </View>
      </View>
      <PlayEnergy energy={user?.energy ?? 0} />
    </View>
  );
}

/** What the pets learned; the pill leads to them. */
export function SuccessTaskPetsExp({ collectedExp, onPress }: { collectedExp: number; onPress: () => void }) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  return (
    <View style={[styles.box, styles.row]}>
      <Text style={styles.label}>{t('successTaskPetsExp.text')}</Text>
      <Touchable role="button" onPress={onPress} hitSlop={8} style={styles.pill}>
        <Text style={styles.amount}>{t('successTaskPetsExp.collectedExp', { collectedExp })}</Text>
        <Icon name="arrowRightSecondary" size={16} color={styles.amount.color} />
      </Touchable>
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { backgroundEnergy, text } = themePalettes[theme];
  return StyleSheet.create({
    box: { ...stylesContainerWithBorderDefault(theme), gap: verticalScale(16) },
    row: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: scale(8),
    },
    label: { ...font({ size: 16, height: 24, weight: '700' }), color: text.primary },
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: scale(4),
      paddingHorizontal: scale(12),
      paddingVertical: verticalScale(6),
      borderRadius: 50,
      backgroundColor: backgroundEnergy,
    },
    amount: { ...font({ size: 13, height: 18, weight: '700' }), color: text.warning },
  });
};
