import type { ApolloClient } from '@apollo/client';
import { CREATE_PET } from '@/api/documents/pets';
import { mutate } from '@/api/requests';
import type { TransactionResult } from '@/contracts/transactionResult';
import type { PlayContextValue } from '@/providers/PlayProvider/PlayProvider';
import { reloadPets } from '@/providers/PlayProvider/reloadPets';
import type { useStorePurchase } from '@/providers/StorePurchaseProvider/StorePurchaseProvider';
import type { useStoreDelivery } from '@/providers/StorePurchaseProvider/useStoreDelivery';
import type { WalletContextValue } from '@/providers/WalletProvider/types';
import { type PaymentOption, STORE } from '@/utils/prices';

export type PetOrder = {
  /** Its picture: no two pets have the same. */
  fileId: string;
  name: string;
  rankId: string;
  option: PaymentOption;
  /** What the player was told. */
  isFree: boolean;
  title: string;
};

type Store = ReturnType<typeof useStorePurchase>;
export type MintTools = Pick<WalletContextValue, 'executeTransaction'> &
  Pick<PlayContextValue, 'refetchPets'> &
  Pick<Store, 'setLoading' | 'stopLoading' | 'reconfigureStoreWithItemId' | 'purchasePet'> & {
    client: ApolloClient;
    buyAndWait: ReturnType<typeof useStoreDelivery>;
  };

export type MintedPet = { transactionResult: TransactionResult | null; isFree: boolean };

/**
 * Mints a pet, and pays for it once, whatever is lost on the way. It fails only when nothing is known to have been
 * paid, and answers nothing when the phone's store, which tells the player itself, has sold nothing.
 */
export async function mintPet(order: PetOrder, tools: MintTools): Promise<MintedPet | undefined> {
  const { fileId, name, rankId, option, title } = order;
  /** Unknown while the pets can't be loaded. */
  const isMinted = async () => (await reloadPets(tools))?.pets.some(({ image }) => image.id === fileId);

  async function createPet() {
    if ((await isMinted()) !== false) throw new Error(`Minted already, or nobody knows: ${fileId}`);
    const createPetInput = { token: option.token, fileId, name: name.trim(), rank: rankId };
    return (await mutate(tools.client, CREATE_PET, { createPetInput })).createPet;
  }

  async function payFromWallet(): Promise<MintedPet> {
    const { answer, transactionResult } = await tools.executeTransaction({
      id: `mint ${fileId}`,
      title,
      confirmed: { token: option.token, amountWei: (!order.isFree && option.amountWei) || '0', isConverted: true },
      prepare: createPet,
    });
    return { transactionResult, isFree: !transactionResult && (order.isFree || !Number(answer.payment.amountWei)) };
  }

  async function buyInStore(): Promise<MintedPet | undefined> {
    let isFree = false;
    const buy = async () => {
      tools.setLoading('PURCHASE');
      const { petId, payment } = await createPet();
      if (!petId) throw new Error('The server has named no pet');
      isFree = !payment.productId;
      if (!payment.productId) return petId;
      const isBought =
        (await tools.reconfigureStoreWithItemId(petId)) && (await tools.purchasePet(payment.productId, petId));
      return isBought ? petId : undefined;
    };
    const isListed = async (petId: string) =>
      (await tools.refetchPets(true))?.pets.some(({ id }) => id === petId) ?? false;
    const isThere = await tools.buyAndWait(fileId, buy, isListed);
    return isThere ? { transactionResult: null, isFree } : undefined;
  }

  try {
    return await (option.token === STORE ? buyInStore() : payFromWallet());
  } catch (failure) {
    if (option.token === STORE) tools.stopLoading();
    // The answer may have been lost after the server had settled everything.
    if (await isMinted()) return { transactionResult: null, isFree: order.isFree };
    throw failure;
  }
}
