import AsyncStorage from '@react-native-async-storage/async-storage';
import { storeReview } from '@/platform/storeReview';
import { wait } from '@/utils/delays';

const PAUSE = 5000;

/** Asks once a player on a device; by then another screen is open. */
export async function askForReview(playerId: string): Promise<void> {
  const mark = `useShowReview.showReviewModal.${playerId}`;
  try {
    if (!(await storeReview.canAsk()) || (await AsyncStorage.getItem(mark))) return;
    await wait(PAUSE);
    await AsyncStorage.setItem(mark, 'true');
    await storeReview.ask();
  } catch (failure) {
    Console.error("[StoreReview] Can't open the StoreReview modal", failure);
  }
}
