/*
 * Runs the real `usePayments` on a fake chain with fake timers and checks when `PaymentNotice`
 * speaks up. `App` stores the hook's result in `mockWallet`, from which the mocked providers serve
 * the notice. A test starts a payment with `pay`, settles it with `mine`, moves the clock with
 * `pass` and reads the screen with `isShown`. The chain and the charge are shared by the tests and
 * reset before each one, and each `pay` takes a new player.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Fragment, useState } from 'react';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { OuterScreen } from '@/navigation/OuterScreen';
import type { EndedCharge } from '@/providers/WalletProvider/charges/news';
import type { Wallet } from '@/providers/WalletProvider/types';
import type { Connection } from '@/providers/WalletProvider/useConnection';
import { usePayments } from '@/providers/WalletProvider/usePayments';
import { waitFor } from '@/providers/WalletProvider/waiting';
import type { WalletError } from '@/providers/WalletProvider/WalletError';
import { wait } from '@/utils/delays';
import { PaymentNotice } from './PaymentNotice';

jest.mock('@/platform/secureStore');
jest.mock('@/utils/env', () => ({ ...jest.requireActual<object>('@/utils/env'), isWeb: true }));
/**
 * Jest lets a mock factory refer to an outer variable only if its name begins with `mock`. `App`
 * assigns it while rendering, before its children call the mocked hooks.
 */
let mockWallet: ReturnType<typeof usePayments> &
  Record<'acknowledgeCharge' | 'reloadBalance' | 'getUserBalance', () => void>;
jest.mock('@/providers/WalletProvider/WalletProvider', () => ({
  useBalances: () => mockWallet,
  usePurchases: () => mockWallet,
}));
// The notice stays hidden until the splash animation is complete.
jest.mock('@/providers/AppLoadingProvider/AppLoadingProvider', () => ({
  useAppLoading: () => ({ isSplashAnimationComplete: true }),
}));
jest.mock('@/providers/PlayProvider/PlayProvider', () => ({ usePlay: () => ({ refetchPets: jest.fn() }) }));
jest.mock('@/providers/UserProvider/UserProvider', () => ({ useUser: () => ({ reloadUser: jest.fn() }) }));

/** A chain that mines when it's told to. */
const mined = { head: 1, usedNonces: 0, receipts: [null] as (object | null)[] };
/**
 * One used nonce covers nonce 0, which `sign` gives out, and the receipt bears the hash of that
 * attempt. Its block 1 is also the head, which suffices for the single confirmation that `request`
 * asks for.
 */
const mine = (isReverted: boolean) => {
  mined.usedNonces = 1;
  mined.receipts = [{ hash: '0x1', blockNumber: 1, isReverted, feeWei: '1' }];
};
/**
 * `lookElsewhere` finds nothing, so the outcome depends on `mined` alone.
 */
const chain = {
  look: async () => mined,
  lookElsewhere: async () => undefined,
  sign: async () => ({ nonce: 0, attempts: [{ raw: '0x', hash: '0x1' }] }),
  send: async () => {},
  isRisen: async () => false,
};
const wallet = { address: '0xA' } as Wallet;
const connection = { library: { openChain: () => chain }, game: {}, openGate: () => ({}) } as unknown as Connection;

/** What a balance has paid for. */
const charge: { endedCharge?: EndedCharge } = {};
const acknowledgeCharge = jest.fn();

let players = 0;
const lastMade = { current: {} };
/** Pays, and shows the busy dialog until then, as any screen does that waits for a payment. */
function App({ player }: { player: string }) {
  // `charge` is spread in at render time, so a change to it shows only with the next render of
  // `App`.
  mockWallet = {
    ...usePayments(player, wallet, connection, lastMade),
    ...charge,
    acknowledgeCharge,
    reloadBalance: jest.fn(),
    getUserBalance: jest.fn(),
  };
  return (
    <>
      <OuterScreen value="checkout">
        <Checkout />
      </OuterScreen>
      <OuterScreen value="login">
        <ModalLoader isVisible text="Elsewhere" />
      </OuterScreen>
      <PaymentNotice />
    </>
  );
}
function Checkout() {
  const [isBusy, setIsBusy] = useState(false);
  // Gives the tests the setter, so they can open and close the dialog from outside; `busy` can be
  // called only after a render.
  busy = setIsBusy;
  return <ModalLoader isVisible={isBusy} text="Busy" />;
}
let busy: (isBusy: boolean) => void;

/**
 * Gives one boolean per text. Each is matched at the start only, so "Feed Miso" is also found when
 * the reasons of a failure follow it.
 */
const isShown = (...texts: string[]) => texts.map(text => screen.queryByText(new RegExp(`^${text}`)) !== null);
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

const request = (title: string) => ({
  id: title,
  title,
  confirmations: 1,
  confirmed: { token: 'BNB', amountWei: '0' },
  confirmedFee: { wei: '1', gasPrice: '1' },
  prepare: async () => ({ answer: null, calls: [{ to: '0xB', data: '0x', value: '0' }] }),
});

/**
 * With `isLeft` the busy dialog stays closed, as if the player had gone elsewhere. Otherwise it
 * closes 30 seconds after the payment ends, whether it succeeded or failed.
 */
async function pay(isLeft = false) {
  const player = String(++players);
  const { rerender } = await render(<App player={player} />);
  await pass(100);
  await act(async () => {
    busy(!isLeft);
    const { payments } = mockWallet.opened!;
    void payments
      .pay(request('Feed Miso'), 'checkout')
      .catch(() => {})
      .then(() => wait(30_000)) // for what the success screen needs
      .then(() => busy(false));
  });
  // Unmounts everything and mounts it again for the same player, so a payment must be taken up
  // from what outlived the components. The new `Checkout` starts without its busy dialog.
  return async function restart() {
    await rerender(<Fragment />);
    await pass(1000);
    await rerender(<App player={player} />);
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  delete charge.endedCharge;
  mined.usedNonces = 0;
  mined.receipts = [null];
});
afterEach(() => jest.useRealTimers());

// Mined at 50 seconds, the payment still has its busy dialog at 75 because of the 30 seconds in
// `pay`. At 135 that has closed, and no notice may have followed.
test('a running payment can’t be cancelled, and one whose end was seen isn’t announced again', async () => {
  await pay();
  await pass(50_000);
  const cancels = screen.getAllByText('Cancel');
  expect(isShown('Busy', 'Elsewhere')).toEqual([true, true]);
  expect(cancels).toHaveLength(1); // of the dialog that waits for something else
  mine(false);
  await pass(25_000);
  expect(isShown('Busy', 'Feed Miso')).toEqual([true, false]);
  await pass(60_000);
  expect(isShown('Busy', 'Feed Miso')).toEqual([false, false]);
});

describe('a payment whose screen was left', () => {
  /** What becomes of another one. */
  const buyBox = () =>
    act(async () => {
      const { payments } = mockWallet.opened!;
      return payments.pay(request('Buy a box'), 'shop').catch((failure: WalletError) => failure);
    });

  // The refusal is acknowledged after the first payment was mined, which mustn't count as having
  // told of that one.
  test('is announced also when it ends as another one is refused', async () => {
    await pay(true);
    const refusal = await buyBox();
    expect(refusal).toMatchObject({ code: 'PAYMENT_PENDING' });
    mine(false);
    await pass(3000);
    await act(() => mockWallet.acknowledgePayment(refusal)); // its dialog opens
    await pass(10_000);
    expect(isShown('Feed Miso')).toEqual([true]);
  });

  test('is announced before the next one is made', async () => {
    await pay(true);
    await buyBox();
    mine(false);
    await pass(3000);
    // The first payment is mined by now, yet the next is still refused, with another code, until
    // that end has been told.
    expect(await buyBox()).toMatchObject({ code: 'CHARGE_TOLD' });
    expect(isShown('Feed Miso')).toEqual([true]);
  });
});

// The first Escape puts the charge's notice in the place of the payment's at once. The second
// comes within the 1000 ms of the press guard and must be ignored; the third, a second later,
// counts. The restart then shows that the acknowledgement lasts.
test('Escape closes the notice that the player reads for good, and not the next one with it', async () => {
  const restart = await pay(true);
  mine(false);
  await pass(20_000);
  charge.endedCharge = { id: 'tickets', title: 'Three tickets', isBought: true };
  const escape = () => fireEvent(screen.getByLabelText('Success'), 'accessibilityEscape');
  await escape();
  expect(isShown('Feed Miso', 'Three tickets')).toEqual([false, true]);
  await escape();
  expect(acknowledgeCharge).not.toHaveBeenCalled();
  await pass(1000);
  await escape();
  expect(acknowledgeCharge).toHaveBeenCalledTimes(1);
  delete charge.endedCharge;
  await restart();
  await pass(20_000);
  expect(isShown('Feed Miso')).toEqual([false]);
});

// An ended payment normally goes before a charge, but not once the charge's notice is on show.
test('what ends while the player reads of something else takes no place under their finger', async () => {
  charge.endedCharge = { id: 'tickets', title: 'Three tickets', isBought: true };
  await pay(true);
  mine(false);
  await pass(20_000);
  expect(isShown('Three tickets', 'Feed Miso')).toEqual([true, false]);
});

test.each([
  ['a payment', false, 'Success'],
  ['a failed payment', true, 'Transaction failed'],
])('%s that ends after a restart is announced as what it is', async (_, isReverted, title) => {
  const restart = await pay();
  await pass(5000);
  await restart();
  mine(isReverted);
  await pass(5000);
  await pass(60_000);
  expect(isShown('Feed Miso', title)).toEqual([true, true]);
});

test('a payment that ends behind the busy dialog of another purchase is announced when that has closed', async () => {
  const restart = await pay();
  await pass(5000);
  await restart();
  // Replaced by the promise's `resolve`, so the test decides when the other purchase ends.
  let end = () => {};
  await act(async () => {
    busy(true);
    void waitFor(new Promise<void>(resolve => (end = resolve)), 'checkout').then(() => busy(false));
  });
  mine(false);
  await pass(15_000);
  expect(isShown('Busy', 'Feed Miso')).toEqual([true, false]);
  await act(async () => end());
  await pass(10_000);
  expect(isShown('Busy', 'Feed Miso')).toEqual([false, true]);
});
