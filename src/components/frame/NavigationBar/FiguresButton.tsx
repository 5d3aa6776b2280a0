import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Button, type ButtonProps } from '@/components/controls/Button/Button';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { Figure } from '@/components/controls/Figure/Figure';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Item = {
  name: string;
  renderIcon: (size: number) => ReactNode;
  value: string | number;
  valueStyle?: StyleProp<TextStyle>;
};

type Props = Pick<ButtonProps, 'aria-label' | 'disabled' | 'isOneColor' | 'onPress'> & { items: Item[] };

/** What the player has of a few things, on a button that leads there. */
export function FiguresButton({ items, isOneColor = false, ...button }: Props) {
  const styles = useThemedStyles(createStyles);
  const { isSmallLayout } = useDimensions(); // Room for the balances of a rich player.
  return (
    <Button
      {...button}
      type="outline"
      size="md"
      isOneColor={isOneColor}
      style={[styles.face, isSmallLayout && styles.smallFace]}
    >
      {items.map(({ name, renderIcon, value, valueStyle }) => (
        <View key={name} style={[styles.item, isSmallLayout && styles.smallItem]}>
          {renderIcon(isSmallLayout ? 16 : 20)}
          <Figure
            style={[styles.value, isSmallLayout && styles.smallValue, valueStyle, isOneColor && styles.oneColorValue]}
          >
            {value}
          </Figure>
        </View>
      ))}
    </Button>
  );
}

type BalancesProps = Omit<Props, 'items' | 'aria-label'> & {
  /** What a screen reader calls the place of the first one. */
  wallet: string;
  balances: { coin: string; value: string | undefined }[];
};

export const BalancesButton = ({ wallet, balances, ...button }: BalancesProps) => (
  <FiguresButton
    {...button}
    items={balances.map(({ coin, value = '-' }, index) => ({
      name: coin,
      renderIcon: size => (
        <View role="img" aria-label={index ? coin : `${wallet} ${coin}`}>
          <CoinIcon slug={coin} size={size} />
        </View>
      ),
      value,
      valueStyle: styles.balance,
    }))}
  />
);

const styles = StyleSheet.create({
  balance: { minWidth: scale(24), textAlign: 'center' }, // also before it is known
});

const createStyles = (theme: ThemeName) => {
  const { alwaysOneColor, text } = themePalettes[theme];
  return StyleSheet.create({
    face: { gap: scale(8), paddingHorizontal: scale(8) },
    item: { flexDirection: 'row', alignItems: 'center', gap: scale(4) },
    value: { ...font({ size: 12, height: 16, weight: '600' }), color: text.primary },
    smallFace: { gap: scale(4), paddingHorizontal: scale(6) },
    smallItem: { gap: scale(2) },
    smallValue: font({ size: 11, height: 16, weight: '600' }),
    oneColorValue: { color: alwaysOneColor.text },
  });
};
