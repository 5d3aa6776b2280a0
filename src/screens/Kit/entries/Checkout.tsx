/*
 * Shows the checkout screen with its parts: payment sources in their error states, summaries, and
 * wallet addresses. Three payments defined at the top are reused across the samples, and the
 * balance comes from the wallet context around the entry. The whole is wrapped in a navigation
 * context, as this page sets up no navigator of its own.
 */
import { NavigationContext } from '@react-navigation/native';
import type { ContextType } from 'react';
import { View } from 'react-native';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { CheckoutScreen } from '@/components/payment/Checkout/CheckoutScreen';
import { CheckoutSummary } from '@/components/payment/Checkout/CheckoutSummary';
import { PurchasingFromInput } from '@/components/payment/Checkout/PurchasingFromInput';
import { ExplorerLink } from '@/components/payment/ExplorerLink/ExplorerLink';
import { WalletAddress } from '@/components/payment/WalletAddress/WalletAddress';
import { useTexts } from '@/i18n/useTexts';
import { useBalances } from '@/providers/WalletProvider/WalletProvider';
import { valueToWei } from '@/utils/amounts';
import { wait } from '@/utils/delays';
import { Sample } from '../Sample';

const address = '0x70997970C51812dc3A010C7d01b50e0d17dc79C8';
/**
 * Amounts are in wei and go through valueToWei; a bare 12.5 would be in the wrong unit.
 */
const zlv = { token: 'ZLV', tokenAddress: '0x1', amountWei: valueToWei(12.5) };
const bnb = { token: 'BNB', tokenAddress: '0x0', amountWei: valueToWei(0.01) };
/**
 * Unlike the other two, this payment has no token address.
 */
const rewards = { token: 'VZLVP', amountWei: valueToWei(500) };

/** A screen that always has the focus. */
const SCREEN = { isFocused: () => true, addListener: () => () => {} } as unknown as ContextType<
  typeof NavigationContext
>;

export default function Checkouts() {
  const { t } = useTexts();
  // The balance is nested, so userBalance.userBalance is the object with total, available and
  // locked; the optional access below covers a balance that isn't there.
  const { userBalance } = useBalances();
  // SCREEN has just isFocused and addListener, and its cast hides that from the compiler, so a
  // control calling another navigation method would fail when it runs. The checkout gets a fixed
  // height because the scroll view around it gives it none to fill. onPurchase merely calls
  // wait(), so confirming sends no payment from here. The isError flags are set by hand, not
  // derived from the amounts.
  return (
    <NavigationContext value={SCREEN}>
      <Sample name="a checkout">
        <View style={{ height: 620 }}>
          <CheckoutScreen
            payments={[zlv, bnb, rewards]}
            TransactionDetailsComponent={<TypoText>{t('general.KEYS.details')}</TypoText>}
            withConfirmation={t('detailedPet.health.checkoutHealUp.transaction', { name: 'Biscuit' })}
            onPurchase={() => wait()}
          />
        </View>
      </Sample>
      <Sample name="sources that don't suffice">
        <PurchasingFromInput payment={zlv} isError withDropDown />
        <PurchasingFromInput payment={zlv} isError isBNBEnough={false} />
        <PurchasingFromInput payment={rewards} userBalance={userBalance?.userBalance} isError disabled />
      </Sample>
      <Sample name="summaries">
        <CheckoutSummary payment={zlv} estimatedTransactionFee="0.000123456789" />
        <CheckoutSummary payment={rewards} />
        <CheckoutSummary isFree />
      </Sample>
      <Sample name="addresses" row>
        <WalletAddress address={address} />
        <WalletAddress address={address} shouldUseUsername userName="Biscuit" onInfoIcon={() => {}} />
        <ExplorerLink walletAddress={address} />
      </Sample>
    </NavigationContext>
  );
}
