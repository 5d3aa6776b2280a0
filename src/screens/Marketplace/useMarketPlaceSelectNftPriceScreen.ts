import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  GET_MARKETPLACE_PROFILE,
  MARKETPLACE_CREATE_ORDER,
  MARKETPLACE_ORDER_DATA_TO_SIGN,
} from '@/api/documents/market';
import { fetchRecord, mutate } from '@/api/requests';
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
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { useWallet } from '@/providers/WalletProvider/WalletProvider';
import { commissionOf, numberFormatter, valueFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { wait } from '@/utils/delays';
import { isSessionOver } from '@/utils/graphqlErrors';
import { toStringUSD } from './totals';

/** The server sees an approval a little later than the chain. */
const APPROVAL_REST = 5000;

const SEARCH = 15_000;
const PAUSE = 2000;

/** Asks until there is an answer: what has lost one may lose the next. */
async function ask<Answer>(question: () => Promise<Answer>): Promise<Answer | undefined> {
  const end = performance.now() + SEARCH;
  while (performance.now() < end) {
    const answer = await question().catch((failure: unknown) => {
      if (isSessionOver(failure)) throw failure;
      Console.log('[Marketplace] No answer', failure);
    });
    if (answer !== undefined) return answer;
    await wait(PAUSE);
  }
  return undefined;
}

/** The price of a pet, and the way to its offer. */
export function useMarketPlaceSelectNftPriceScreen(pet: PetSummary) {
  const { t } = useTexts();
  const { navigate, popToTop } = useNavigation();
  const client = useApolloClient();
  const { config } = useConfig();
  const { pets, refetchPets } = usePlay();
  const { walletData, fee, priceInUsd, isNFTApprovedForMarketplace, approvalNftsForMarketplace, signOrder } =
    useWallet();
  const { handleBlockchainErrors, renderBlockchainErrorsModal } = useBlockchainErrorsHandler();
  const confirmation = useVisibleHook();
  const [isApproved, setIsApproved] = useState(false);
  const [isChecking, setIsChecking] = useState(false);
  const [isListing, setIsListing] = useState(false);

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
  const commissionWei = commissionOf(amount.wei, config?.marketplaceTransactionFeePercentage);
  const commission = numberFormatter(valueFromWei(commissionWei), 18);
  const total = numberFormatter(valueFromWei(amount.wei - commissionWei), 18);

  /** Nothing when nobody can tell. */
  async function checkApproval() {
    setIsChecking(true);
    const answer = await isNFTApprovedForMarketplace().catch((failure: unknown) => errorsHandler(failure, true));
    setIsChecking(false);
    if (answer) setIsApproved(true);
    return answer;
  }
  const checkAtFirst = useEffectEvent(checkApproval);
  const hasChecked = useRef(false);
  useEffect(() => {
    if (!walletData || hasChecked.current) return;
    hasChecked.current = true;
    void checkAtFirst();
  }, [walletData]);

  /** Whether the pet stands among the player's offers, for this price. */
  async function isListed() {
    const variables = { walletAddress: walletData?.wallet.address ?? '' };
    const { marketplaceProfile } = await fetchRecord(client, GET_MARKETPLACE_PROFILE, variables);
    return marketplaceProfile.listedOrders.some(
      order => order.pet.id === pet.id && order.priceZlvAmountWei === String(amount.wei),
    );
  }

  async function offer() {
    const zlvPriceWei = String(amount.wei);
    const { marketplaceOrderDataToSign: order } = await mutate(client, MARKETPLACE_ORDER_DATA_TO_SIGN, {
      petId: pet.id,
      zlvPriceWei,
    });
    const isThis = ({ id }: { id: string }) => id === pet.id;
    const { tokenId } = pets?.find(isThis) ?? (await refetchPets(true))?.pets.find(isThis) ?? {};
    const signature = await signOrder(order, { tokenId: String(tokenId), priceWei: zlvPriceWei });
    const signedData = { signature, valuesStringified: order.valuesStringified };
    try {
      await mutate(client, MARKETPLACE_CREATE_ORDER, { petId: pet.id, signedData });
    } catch (failure) {
      // The answer may be lost, and the offer stand.
      if (!(await ask(isListed))) throw failure;
    }
  }

  return {
    amount,
    commission,
    total,
    worth: toStringUSD(priceInUsd(Coin.zlv, amount.text || '0')),
    /** Of the approval, in BNB. */
    fee: isApproved ? undefined : fee?.executeTransaction.ZLV,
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
            t('MarketPlace.MarketPlaceSelectNftPriceScreen.approval'),
          );
          setIsApproved(true);
          await wait(APPROVAL_REST);
        }
        await offer();
        popToTop();
        navigate(ROUTES.MARKETPLACE_CREATE_ORDER_SUCCESS, { pet, price: total, commission, transactionResult });
      } catch (failure) {
        if (!handleBlockchainErrors(failure)) errorsHandler(failure, true);
      }
      setIsListing(false);
    },
  };
}
