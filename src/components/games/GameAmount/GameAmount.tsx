import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { font } from '@/theme/font';
import { type Palette, themePalettes } from '@/theme/palettes';
import { scale } from '@/theme/scaling';
import { useTheme } from '@/theme/ThemeProvider';
import { Coin } from '@/utils/coins';

type Look = (palette: Palette) => { ground: string; color: string };

const won: Look = ({ backgroundSurfaceStatusSuccess: ground, text }) => ({ ground, color: text.completed });
const lost: Look = ({ backgroundSurfaceStatusCritical: ground, text }) => ({ ground, color: text.critical });
const waiting: Look = ({ surfaceDecorativeYellowMedium: ground, text }) => ({ ground, color: text.warning });
const neutral: Look = ({ surfaceDecorativeGrayMinimal: ground, text }) => ({ ground, color: text.gray });

const looks: Record<string, Look> = {
  Won: won,
  Lost: lost,
  WaitingForMyself: waiting,
  WaitingForResults: waiting,
  WaitingForOpponent: waiting,
};

type Props = {
  /** As the player reads it. */
  amount: string;
  /** How the game stands for the player, as the server names it. */
  status?: string;
  backgroundStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Keeps the light theme's colours in the dark theme too. */
  oneTheme?: boolean;
};

/** What was staked or won, on a pill in the colours of the outcome. */
export function GameAmount({ amount, status = '', backgroundStyle, textStyle, oneTheme = false }: Props) {
  const { theme } = useTheme();
  const { ground, color } = (looks[status] ?? neutral)(themePalettes[oneTheme ? 'light' : theme]);
  return (
    <View style={[styles.pill, { backgroundColor: ground }, backgroundStyle]}>
      <Text style={[styles.amount, { color }, textStyle]}>{amount}</Text>
      <CoinIcon slug={Coin.vzlv} size={20} />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(4),
    paddingVertical: 4,
    paddingLeft: scale(10),
    paddingRight: scale(6),
    borderRadius: 100,
  },
  amount: font({ size: 14, height: 20, weight: '700' }),
});
