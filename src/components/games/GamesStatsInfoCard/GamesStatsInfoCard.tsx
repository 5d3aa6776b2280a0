import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = {
  title: string;
  /** As the player reads it. */
  amount: string;
  icon: ReactNode;
  usd?: string;
  /** For a plain page; without it, the card stands on a game's colour. */
  onLight?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** One figure of a game. */
export function GamesStatsInfoCard({ title, amount, icon, usd, onLight = false, containerStyle }: Props) {
  const styles = useThemedStyles(createStyles);
  const detail = [styles.detail, onLight && styles.detailOnLight];
  return (
    <View style={[styles.card, onLight && styles.cardOnLight, containerStyle]}>
      {icon}
      <Text style={[styles.amount, onLight && styles.amountOnLight]}>{amount}</Text>
      {usd ? <Text style={detail}>{`≈ ${usd} $`}</Text> : null}
      <Text style={detail}>{title}</Text>
    </View>
  );
}

type RowProps = { cards: Omit<Props, 'containerStyle' | 'onLight'>[] } & Pick<Props, 'onLight' | 'containerStyle'>;

/** Two of them side by side, equally wide and high. */
export function GamesStatsRow({ cards, onLight, containerStyle }: RowProps) {
  return (
    <View style={[row, containerStyle]}>
      {cards.map(card => (
        <GamesStatsInfoCard key={card.title} {...card} onLight={onLight} containerStyle={half} />
      ))}
    </View>
  );
}

const row: ViewStyle = { flexDirection: 'row', gap: scale(12) };
const half: ViewStyle = { flex: 1 };

const createStyles = (theme: ThemeName) => {
  const { backgroundPrimaryMinimal, border, text } = themePalettes[theme];
  return StyleSheet.create({
    card: {
      alignItems: 'center',
      gap: 4,
      paddingHorizontal: scale(8),
      paddingVertical: verticalScale(16),
      borderWidth: 1,
      borderRadius: moderateScale(12),
      borderColor: 'transparent',
      backgroundColor: backgroundPrimaryMinimal,
    },
    cardOnLight: { borderColor: border.primary, backgroundColor: 'transparent' },
    amount: { ...font({ size: 16, height: 24, weight: '700' }), color: text.onLight, textAlign: 'center' },
    amountOnLight: { color: text.primary },
    detail: { ...font({ size: 13, height: 18, weight: '400' }), color: text.onLight, textAlign: 'center' },
    detailOnLight: { color: text.secondary },
  });
};
