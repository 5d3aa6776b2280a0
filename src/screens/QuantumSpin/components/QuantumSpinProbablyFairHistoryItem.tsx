import Emblem from '@assets/scenes/game-quantum-spin-emblem.svg';
import { StyleSheet, View } from 'react-native';
import type { QuantumSpinGame } from '@/api/types';
import { CircleDivider } from '@/components/controls/Divider/Divider';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useDates } from '@/i18n/useDates';
import { useTexts } from '@/i18n/useTexts';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';

/** A round that somebody has played, with the hash that proves it. */
export function QuantumSpinProbablyFairHistoryItem({ item }: { item: Pick<QuantumSpinGame, 'id' | 'hash' | 'date'> }) {
  const { t } = useTexts();
  const { dateFormatterFull } = useDates();
  const styles = useThemedStyles(createStyles);
  const { isSmallLayout } = useDimensions();
  return (
    <View style={styles.row}>
      <View style={styles.badge}>
        <Emblem width={24} height={24} />
      </View>
      <View style={styles.texts}>
        <View style={!isSmallLayout && styles.line}>
          <TypoText type="SUBHEAD_MEDIUM_SEMIBOLD" numberOfLines={1} additionalStyles={styles.id}>
            #{item.id}
          </TypoText>
          {!isSmallLayout && <CircleDivider />}
          <TypoText type="SUBHEAD_LITTLE_SEMIBOLD" numberOfLines={1} additionalStyles={styles.date}>
            {dateFormatterFull(item.date)}
          </TypoText>
        </View>
        <TypoText type="BODY_SMALL" numberOfLines={1}>
          {t('general.KEYS.hash')}: {item.hash}
        </TypoText>
      </View>
    </View>
  );
}

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    row: { ...stylesContainerWithBorderDefault(theme), flexDirection: 'row', alignItems: 'center', gap: scale(12) },
    badge: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 40,
      height: 40,
      borderRadius: 20,
      backgroundColor: themePalettes[theme].surfaceDecorativeGrayMinimal,
    },
    texts: { flex: 1 },
    line: { flexDirection: 'row', alignItems: 'center' },
    /** A long one gives way to the date. */
    id: { flexShrink: 100, minWidth: 48 },
    date: { flexShrink: 1 },
  });
