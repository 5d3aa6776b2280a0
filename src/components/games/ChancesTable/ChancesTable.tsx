import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useTexts } from '@/i18n/useTexts';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Row = {
  picture: ReactNode;
  text?: string;
  /** In percent. */
  chance: number | null | undefined;
};

type Props = {
  title?: string;
  text?: string;
  /** What the rows are: ranks, prizes. */
  heading: string;
  rows: readonly Row[];
  /** "opacity" is for coloured backgrounds. */
  type?: 'default' | 'opacity';
  containerStyle?: StyleProp<ViewStyle>;
};

/** What a game can bring, each with its chance, in the order of the rows. */
export function ChancesTable({ title, text, heading, rows, type = 'default', containerStyle }: Props) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const isTinted = type === 'opacity';
  return (
    <View style={[styles.table, isTinted && styles.tinted, containerStyle]}>
      {title && (
        <View>
          <TypoText role="heading" type="HEADING_H6" textAlign="center">
            {title}
          </TypoText>
          <TypoText type="BODY_SMALL" textAlign="center">
            {text}
          </TypoText>
        </View>
      )}
      <View style={styles.row}>
        {[heading, t('general.KEYS.chance')].map(key => (
          <TypoText key={key} type="BODY_SMALL" colorType={isTinted ? 'ON_DARK' : 'SECONDARY'} numberOfLines={1}>
            {key}
          </TypoText>
        ))}
      </View>
      {rows.map((row, index) => (
        <View key={index} style={styles.row}>
          <View style={styles.prize}>
            {row.picture}
            {row.text && (
              <TypoText
                type="SUBHEAD_MEDIUM_BOLD"
                colorType={isTinted ? 'ON_DARK' : 'PRIMARY'}
                numberOfLines={1}
                additionalStyles={styles.text}
              >
                {row.text}
              </TypoText>
            )}
          </View>
          <View style={[styles.chance, isTinted && styles.tintedChance]}>
            <TypoText type="SUBHEAD_SMALL_BOLD" colorType="GRAY" oneTheme={isTinted} numberOfLines={1}>
              {row.chance || 0}%
            </TypoText>
          </View>
        </View>
      ))}
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { alwaysOneColor, fillPrimaryMinimal, surfaceDecorativeGrayMinimal } = themePalettes[theme];
  return StyleSheet.create({
    table: { ...stylesContainerWithBorderDefault(theme), gap: verticalScale(12) },
    tinted: { borderColor: 'transparent', backgroundColor: fillPrimaryMinimal },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scale(12) },
    prize: { flexDirection: 'row', alignItems: 'center', flex: 1, gap: scale(8) },
    text: { flexShrink: 1, textAlign: 'left' },
    chance: {
      maxWidth: 100,
      paddingHorizontal: scale(12),
      paddingVertical: verticalScale(4),
      borderRadius: moderateScale(100),
      backgroundColor: surfaceDecorativeGrayMinimal,
    },
    tintedChance: { backgroundColor: alwaysOneColor.background },
  });
};
