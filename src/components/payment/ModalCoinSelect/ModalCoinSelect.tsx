/*
 * Lists coins in a bottom sheet as a radio group and hands the tapped one to `onPress`. The coins
 * come from `balances` if given, otherwise from the balances provider. The sheet keeps no state of
 * its own: the caller holds both the selection and the visibility, and a tap changes neither
 * unless the caller acts on it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { Icon, ICON_NAMES } from '@/components/controls/Icon/Icon';
import { SelectableCard } from '@/components/controls/SelectableCard/SelectableCard';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { useTexts } from '@/i18n/useTexts';
import { useBalances } from '@/providers/WalletProvider/WalletProvider';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import type { CoinBalance } from '@/utils/coins';

type Props = {
  isVisible: boolean;
  setIsVisible: (value: boolean) => void;
  /** The sheet stays open: the caller decides what comes next. */
  onPress: (coin: CoinBalance) => void;
  /** All coins of the wallet, if absent. */
  balances?: (CoinBalance | null | undefined)[];
  titleText?: string;
  modalHeight?: number;
  /**
   * Matched to its row by name only, so a balance object taken before the amounts changed still
   * marks the right coin.
   */
  selectedCoin?: CoinBalance;
  /** Another sheet over this one. */
  children?: ReactNode;
};

export function ModalCoinSelect({
  isVisible,
  setIsVisible,
  onPress,
  balances,
  titleText,
  modalHeight = 550,
  selectedCoin,
  children,
}: Props) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { getCoinBalances } = useBalances();
  // Only null or undefined falls back to the wallet's coins; an empty array gives an empty list.
  // Empty entries have to go before the rows read `coin.name`: `[bnb, null]` leaves one row. The
  // name is also the React key, so a coin should appear just once.
  const coins = (balances ?? getCoinBalances()).filter(coin => !!coin);
  return (
    <ModalBottom
      isVisible={isVisible}
      onClose={() => setIsVisible(false)}
      titleText={titleText ?? t('ModalCoinSelect.select')}
      modalHeight={modalHeight}
    >
      <View role="radiogroup" style={styles.list}>
        {coins.map(coin => (
          <SelectableCard
            key={coin.name}
            isSelected={coin.name === selectedCoin?.name}
            onPress={() => onPress(coin)}
            style={styles.row}
          >
            <CoinIcon slug={coin.name} size={32} />
            <Text style={styles.name}>{coin.name}</Text>
            <Text style={styles.balance}>
              {coin.presentationValueLong} {coin.name}
            </Text>
            <Icon name={ICON_NAMES.ARROW_RIGHT_SECONDARY} size={20} color="secondary" />
          </SelectableCard>
        ))}
      </View>
      {children}
    </ModalBottom>
  );
}

/**
 * The name takes the free width and so pushes the balance and the arrow to the right edge, while a
 * long balance may shrink instead of overflowing the row.
 */
const createStyles = (theme: ThemeName) => {
  const { text } = themePalettes[theme];
  return StyleSheet.create({
    list: { gap: verticalScale(16), paddingBottom: verticalScale(16) },
    row: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
    name: { ...font({ size: 15, height: 22, weight: '600' }), flex: 1, color: text.primary },
    balance: { ...font({ size: 15, height: 22, weight: '700' }), flexShrink: 1, color: text.primary },
  });
};
