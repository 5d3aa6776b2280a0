import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { GamingWalletChangeFeature } from '@/components/payment/PvpBonus/GamingWalletChangeFeature';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { themePalettes } from '@/theme/palettes';
import { verticalScale } from '@/theme/scaling';
import { useTheme } from '@/theme/ThemeProvider';
import { Coin } from '@/utils/coins';
import { priceString } from '@/utils/prices';
import { StakeSheet } from './StakeSheet';
import { exactAmount } from './useGameStake';

type Props = Pick<ComponentProps<typeof StakeSheet>, 'stake' | 'notice' | 'button'> & {
  children?: ReactNode;
  picture: ReactNode;
  /** What the price completes: "Stake " becomes "Stake 10 VZLV?". */
  title: string;
  text: string;
};

/** The sheet of a game whose price the player can't choose any more. */
export function StakeQuestion({ picture, title, text, children, ...sheet }: Props) {
  const { theme } = useTheme();
  const { isVeryLowWindow } = useDimensions();
  const price = priceString(exactAmount(sheet.stake.priceWei), Coin.vzlv);
  return (
    <StakeSheet {...sheet} label={`${title}${price}?`}>
      <View style={styles.content}>
        <View>
          <BlockHeader
            type="emptyState"
            emptyStateIcon={isVeryLowWindow ? undefined : picture}
            titleComponent={
              <>
                {title}
                <Text style={{ color: themePalettes[theme].text.accent }}>{price}</Text>?
              </>
            }
            text={text}
          />
        </View>
        {children}
        <GamingWalletChangeFeature />
      </View>
    </StakeSheet>
  );
}

const styles = StyleSheet.create({ content: { gap: verticalScale(12), paddingVertical: verticalScale(32) } });
