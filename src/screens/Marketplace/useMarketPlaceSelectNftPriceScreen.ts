/*
 * Runs the screen where a player prices a pet and lists it. The typed amount is checked against
 * the configured limits and split into commission and proceeds. `submit` makes sure the approval
 * state is known and opens the confirmation; `confirm` then pays for an approval if one is
 * missing, makes the offer and shows the result. `isApproved` links the steps, because it decides
 * both the fee shown and whether an approval is sent.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { PetSummary } from '@/api/types';
import { useBlockchainErrorsHandler } from '@/components/payment/BlockchainErrors/useBlockchainErrorsHandler';
import type { TransactionResult } from '@/contracts/transactionResult';
import { useAmount } from '@/hooks/useAmount';
import { useNavigation } from '@/hooks/useNavigation';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { useKeys, useOperations, useRates } from '@/providers/WalletProvider/WalletProvider';
import { commissionOf, numberFormatter, valueFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { wait } from '@/utils/delays';
import { toStringUSD } from './totals';
import { useDeals } from './useDeals';

/** The server sees an approval a little later than the chain. */
const APPROVAL_REST = 5000;

/** The price of a pet, and the way to its offer. */
export function useMarketPlaceSelectNftPriceScreen(pet: PetSummary) {
  const { t } = useTexts();
  const { navigate, popToTop } = useNavigation();
  const { config } = useConfig();
  const { walletData } = useKeys();
  const { fee, isNFTApprovedForMarketplace, approvalNftsForMarketplace } = useOperations();
  const { priceInUsd } = useRates();
  const { offer } = useDeals();
  const { handleBlockchainErrors, renderBlockchainErrorsModal } = useBlockchainErrorsHandler();
  const confirmation = useVisibleHook();
  const [isApproved, setIsApproved] = useState(false);
  const [isChecking, setIsChecking] = useState(false);
  const [isListing, setIsListing] = useState(false);

  // Until the config is there both limits are zero, so any price above zero breaks the max rule.
  const min = BigInt(config?.marketplaceMinPrice || 0);
  const max = BigInt(config?.marketplaceMaxPrice || 0);
  const sayLimit = (key: 'min' | 'max', wei: bigint) =>
    t(`wallet.gaming.TopUpGamingWalletScreen.inputSection.errors.${key}`, { limit: valueFromWei(wei), coin: Coin.zlv });
  const amount = useAmount({
    missing: t('withdrawScreen.errors.amountRequired'),
    unfinished: t('wallet.gaming.TopUpGamingWalletScreen.inputSection.errors.digits'),
    rules: [
      { isBroken: wei => wei > max, error: sayLimit('max', max) },
      { isBroken: wei => wei < min, error: sayLimit('min', min) },
    ],
  });
  /** What the marketplace keeps of a price, and what the seller gets. */
  function share(wei: bigint) {
    // The seller's part is the remainder, so both parts add up to the price exactly: of 1000 wei
    // with a commission of 50, the seller gets 950.
    const commissionWei = commissionOf(wei, config?.marketplaceTransactionFeePercentage);
    const [commission, total] = [commissionWei, wei - commissionWei].map(part =>
      numberFormatter(valueFromWei(part), 18),
    );
    return { commission: commission!, total: total! };
  }

  /** Nothing when nobody can tell. */
  async function checkApproval() {
    setIsChecking(true);
    // Three outcomes matter: true, false, and undefined when the check failed. The failure is
    // reported here and doesn't reach the caller.
    const answer = await isNFTApprovedForMarketplace().catch((failure: unknown) => errorsHandler(failure, true));
    setIsChecking(false);
    if (answer) setIsApproved(true);
    return answer;
  }
  const checkAtFirst = useEffectEvent(checkApproval);
  // Keeps the first check to a single run even if `walletData` is replaced later. The effect waits
  // for the wallet without setting this, so a late wallet is still checked.
  const hasChecked = useRef(false);
  useEffect(() => {
    if (!walletData || hasChecked.current) return;
    hasChecked.current = true;
    void checkAtFirst();
  }, [walletData]);

  function showOffer(wei: bigint, transactionResult: TransactionResult | null) {
    const { commission, total } = share(wei);
    // The offer that stands may be an earlier one with another price. If 10 was typed but 8
    // already stands, the commission and total are worked out from 8, and 8 is passed on as
    // `earlierPrice`; when the two agree it stays undefined.
    const earlierPrice = wei === amount.wei ? undefined : numberFormatter(valueFromWei(wei), 18);
    // Leaves the pricing steps before the success screen opens, so going back doesn't lead into a
    // form that is done with.
    popToTop();
    navigate(ROUTES.MARKETPLACE_CREATE_ORDER_SUCCESS, {
      pet,
      price: total,
      commission,
      transactionResult,
      earlierPrice,
    });
  }

  return {
    amount,
    ...share(amount.wei),
    worth: toStringUSD(priceInUsd(Coin.zlv, amount.text || '0')),
    /** Of the approval, in BNB. */
    fee: isApproved ? undefined : fee?.executeTransaction.BNB,
    isApproved,
    isChecking,
    isListing,
    confirmation,
    renderBlockchainErrorsModal,
    async submit() {
      // Nobody pays for an approval that exists.
      if (isApproved || (await checkApproval()) !== undefined) confirmation.open();
    },
    async confirm() {
      setIsListing(true);
      let transactionResult: TransactionResult | null = null;
      try {
        if (!isApproved) {
          transactionResult = await approvalNftsForMarketplace(
            t('MarketPlace.MarketPlaceSelectNftPriceScreen.approval', { name: pet.name }),
          );
          // Recorded before the offer is tried: if the offer fails, the next attempt skips the
          // approval and doesn't pay for it twice.
          setIsApproved(true);
          await wait(APPROVAL_REST);
        }
        const { priceZlvAmountWei } = await offer(pet, String(amount.wei));
        // Uses the price the offer came back with, not the one typed. `transactionResult` is still
        // null here when no approval was needed.
        showOffer(BigInt(priceZlvAmountWei), transactionResult);
      } catch (failure) {
        // Blockchain errors go to their own modal first; what that handler doesn't take is
        // reported in the general way.
        if (!handleBlockchainErrors(failure)) errorsHandler(failure, true);
      }
      // Reached after success and after a handled failure alike, so the screen can be used again.
      setIsListing(false);
    },
  };
}
