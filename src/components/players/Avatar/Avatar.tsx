/*
 * Draws a player's round avatar, whose face and colour follow from the id alone, so nothing has to
 * be stored. The type then decides between a flat circle and a raised one.
 */
import Blue from '@assets/avatars/blue.svg';
import Green from '@assets/avatars/green.svg';
import Orange from '@assets/avatars/orange.svg';
import Purple from '@assets/avatars/purple.svg';
import Yellow from '@assets/avatars/yellow.svg';
import { View, type ViewStyle } from 'react-native';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { themePalettes } from '@/theme/palettes';
import { useTheme } from '@/theme/ThemeProvider';

const drawings = { orange: Orange, green: Green, yellow: Yellow, blue: Blue, purple: Purple };

/** The same player has the same face everywhere: it follows from the digits of the id. */
export function avatarOf(userId = ''): keyof typeof drawings {
  // 'a1-b2-c3' gives 6. An id without digits gives 0, which 5 divides, so its face is orange.
  const sum = userId
    .replace(/\D/g, '')
    .split('')
    .reduce((total, digit) => total + Number(digit), 0);
  // The order of the checks matters: 15 is orange, though 3 divides it too. Changing it would give
  // players other faces.
  if (sum % 5 === 0) return 'orange';
  if (sum % 4 === 0) return 'green';
  if (sum % 3 === 0) return 'yellow';
  return sum % 2 === 0 ? 'blue' : 'purple';
}

type Props = {
  size?: number;
  /** A white one stands raised on its shadow; a transparent one has the colour of its face. */
  type?: 'transparent' | 'white';
  /** The signed-in player, when there is none. */
  userId?: string;
  /**
   * Counts only for the white type; the transparent one keeps the theme's colours.
   */
  isOneColor?: boolean;
};

export function Avatar({ size = 32, type = 'transparent', userId, isOneColor = false }: Props) {
  const { theme } = useTheme();
  const { user } = useUser();
  const kind = avatarOf(userId || user?.id);
  const Drawing = drawings[kind];
  const palette = themePalettes[theme];
  const { alwaysOneColor } = palette;
  const circle: ViewStyle = {
    width: size,
    height: size,
    borderRadius: size / 2,
    alignItems: 'center',
    justifyContent: 'center',
  };
  // Leaves 4 on each side: a size of 32 has a face of 24.
  const face = <Drawing width={size - 8} height={size - 8} />;

  if (type === 'transparent') {
    return <View style={[circle, { backgroundColor: palette.avatarBackground[kind] }]}>{face}</View>;
  }
  const colors = isOneColor
    ? { backgroundColor: alwaysOneColor.background, borderColor: alwaysOneColor.border }
    : { backgroundColor: palette.background, borderColor: palette.border.primary };
  // The shadow lies 3 lower and is absolute, so it adds nothing to the height in the layout.
  const shadow = isOneColor ? alwaysOneColor.shadow : palette.buttonShadowOutline;
  return (
    <View>
      <View style={[circle, { position: 'absolute', top: 3, backgroundColor: shadow }]} />
      <View style={[circle, { borderWidth: 1 }, colors]}>{face}</View>
    </View>
  );
}
