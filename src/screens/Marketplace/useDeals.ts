import { useApolloClient } from '@apollo/client/react';
import {
  GET_MARKETPLACE_NFT_DETAILS,
  GET_MARKETPLACE_PROFILE,
  MARKETPLACE_CREATE_ORDER,
  MARKETPLACE_ORDER_DATA_TO_SIGN,
} from '@/api/documents/market';
import { fetchRecord, mutate } from '@/api/requests';
import type { MarketplaceNftDetails } from '@/api/types';
import { useCharge } from '@/hooks/useCharge';
import { useTexts } from '@/i18n/useTexts';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { defineHoldings, type LookTools } from '@/providers/WalletProvider/charges/holdings';
import { WalletError } from '@/providers/WalletProvider/WalletError';
import { useKeys, useOperations } from '@/providers/WalletProvider/WalletProvider';
import { Coin } from '@/utils/coins';
import { wait } from '@/utils/delays';
import { isSessionOver } from '@/utils/graphqlErrors';
import { useIsOwnWallet } from './useIsOwnWallet';

type Pet = { id: string; name: string };

/** Somebody was faster: the pet has another owner, or its offer is gone. */
export class DealOverError extends Error {}

/** How long the server may be at work on an offer, and how late it hears of what the chain has done. */
const WORK = 20_000;
const LAG = 6000;
const PAUSE = 1000;

type OwnTools = Pick<LookTools, 'client'> & { wallet: Pick<LookTools['wallet'], 'walletData'> };

/** There is one at most. */
async function fetchOwnOffers({ client, wallet: { walletData } }: OwnTools, petId: string) {
  if (!walletData) throw new Error('The wallet is not there yet');
  const variables = { walletAddress: walletData.wallet.address };
  const { marketplaceProfile } = await fetchRecord(client, GET_MARKETPLACE_PROFILE, variables);
  return marketplaceProfile.listedOrders.filter(({ pet }) => pet.id === petId);
}
const ownOffers = defineHoldings('offers of pet', fetchOwnOffers);

const isOf = (address: string, { owner }: MarketplaceNftDetails) =>
  owner.profile.walletAddress.toLowerCase() === address.toLowerCase();

const isRefused = (failure: unknown) =>
  failure instanceof WalletError && ['UNPREDICTABLE_GAS_LIMIT', 'TRANSACTION_FAILED'].includes(failure.code);

/**
 * Offers, withdraws and buys pets. Before a failure is told, it looks whose the pet is and which offer stands: a deal may
 * have been made although its answer was lost, or somebody else may have been faster.
 */
export function useDeals() {
  const { t } = useTexts();
  const client = useApolloClient();
  const charge = useCharge();
  const isOwnWallet = useIsOwnWallet();
  const { pets, refetchPets } = usePlay();
  const wallet = useKeys();
  const { signOrder, buyFromMarketPlace, delistFromMarketPlace } = useOperations();

  const fetchDetails = async (petId: string) =>
    (await fetchRecord(client, GET_MARKETPLACE_NFT_DETAILS, { petId })).marketplaceNftDetails;

  /** What the contract has refused; thrown as it is when the pet and its offer are still as they were. */
  async function findOut(failure: unknown, petId: string, isOver: (now: MarketplaceNftDetails) => boolean) {
    const end = performance.now() + LAG;
    while (isRefused(failure) && performance.now() < end) {
      const now = await fetchDetails(petId).catch((problem: unknown) => {
        if (isSessionOver(problem)) throw problem;
      });
      if (now && isOver(now)) return now;
      await wait(PAUSE);
    }
    throw failure;
  }

  /** Another player's offer as it is now. */
  async function fetchOffer(petId: string, seller: string) {
    const now = await fetchDetails(petId);
    if (!now.order || !isOf(seller, now)) throw new DealOverError('It was sold or withdrawn');
    return now.order;
  }

  async function signOffer(petId: string, zlvPriceWei: string) {
    const isThis = ({ id }: { id: string }) => id === petId;
    const { tokenId } = pets?.find(isThis) ?? (await refetchPets(true))?.pets.find(isThis) ?? {};
    const data = await mutate(client, MARKETPLACE_ORDER_DATA_TO_SIGN, { petId, zlvPriceWei });
    const order = data.marketplaceOrderDataToSign;
    const signature = await signOrder(order, { tokenId: String(tokenId), priceWei: zlvPriceWei });
    return { signature, valuesStringified: order.valuesStringified };
  }

  return {
    fetchOffer,

    /** Answers the offer that stands: an earlier one may have another price. */
    async offer({ id, name }: Pet, priceWei: string) {
      const [standing] = await fetchOwnOffers({ client, wallet }, id);
      if (standing) return standing;
      const signedData = await signOffer(id, priceWei);
      return charge({
        holdings: ownOffers(id),
        title: `${t('MarketPlace.MarketPlaceSelectNftPriceScreen.screenTitle')}: "${name}"`,
        since: [],
        price: null,
        send: async () =>
          (await mutate(client, MARKETPLACE_CREATE_ORDER, { petId: id, signedData })).marketplaceCreateOrder,
        answerWith: offer => offer,
        workMs: WORK,
        isPatient: true,
      });
    },

    /** Null when it had been withdrawn before. */
    async withdraw({ id, name }: Pet, cancelTransactionValuesStringified: string) {
      const title = `${t('general.BUTTONS.delistNft')} "${name}"`;
      try {
        return await delistFromMarketPlace(cancelTransactionValuesStringified, title);
      } catch (failure) {
        const { owner } = await findOut(
          failure,
          id,
          now => !now.order || !isOwnWallet(now.owner.profile.walletAddress),
        );
        if (isOwnWallet(owner.profile.walletAddress)) return null;
        throw new DealOverError('It was sold');
      }
    },

    /** Asks for the offer as it is right before it's paid. */
    async buy({ id, name }: Pet, seller: string, amountWei: string) {
      try {
        return await buyFromMarketPlace({
          id: `buy pet ${id}`,
          title: `${t('checkout.fields.nft')} "${name}"`,
          confirmed: { token: Coin.zlv, amountWei },
          prepare: () => fetchOffer(id, seller),
        });
      } catch (failure) {
        await findOut(failure, id, now => !now.order || !isOf(seller, now));
        throw new DealOverError('It was sold or withdrawn');
      }
    },
  };
}
