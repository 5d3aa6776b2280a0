/*
 * Tests the funds arithmetic down to single wei, then drives the whole checkout screen through
 * presses and reads what it renders. The hooks around the screen are replaced, and three shared
 * objects stand for the wallet, the store and the toasts. A test sets their fields before it
 * renders or rerenders, since the mocked hooks hand them out anew on each render. The outcome of a
 * purchase is decided by the promise that `onPurchase` returns.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { refusal } from '@/api/testing';
import { PendingChargeError, WalletError } from '@/providers/WalletProvider/WalletError';
import { balanceFromWei, valueToWei } from '@/utils/amounts';
import type { CoinBalance } from '@/utils/coins';
import { SessionOverError } from '@/utils/graphqlErrors';
import type { PaymentOption } from '@/utils/prices';
import { CheckoutScreen } from './CheckoutScreen';
import { checkFunds } from './funds';

const wei = valueToWei;
/**
 * Value and displayed text come from the same wei, so a balance one wei short stays one wei short.
 * The cast is there because only the fields that the checkout reads are filled in.
 */
const coin = (name: string, amount: string) => {
  const { value, valueLong } = balanceFromWei(wei(amount));
  return { name, value, presentationValueLong: valueLong } as CoinBalance;
};
/**
 * BNB for one transaction. `checkFunds` takes the `BNB` entry when BNB itself pays and the `ZLV`
 * entry for everything else.
 */
const fee = { executeTransaction: { BNB: '0.0003', ZLV: '0.0001' } } as never;
const rewards = (total: string) => ({ total: wei(total), available: '0', locked: '0' });

const zlv = { token: 'ZLV', tokenAddress: '0x1', amountWei: wei('10') };
/**
 * What matters in an address is that there is one: '0x0' is a non-empty string, so this option is
 * paid on chain like `zlv`.
 */
const bnb = { token: 'BNB', tokenAddress: '0x0', amountWei: wei('0.5') };
/**
 * Without an address it's paid from `rewards.total`, and no fee is asked for.
 */
const held = { token: 'VZLVP', amountWei: wei('10') };
/**
 * The amount is far above all balances used here, so it can only pass if the store is exempt from
 * the comparison.
 */
const store = { token: 'STORE', productId: 'pet', priceString: '$4.99', amountWei: wei('1000000') };

describe('funds', () => {
  // Without `total` the rewards count as not loaded; without `count` the default of one
  // transaction applies.
  const check = (payment: PaymentOption, bnbAmount: string, zlvAmount = '10', total?: string, count?: number) => {
    const coins = [coin('BNB', bnbAmount), coin('ZLV', zlvAmount)];
    return checkFunds(payment, { coins, rewards: total ? rewards(total) : undefined, fee }, count);
  };

  // The rows are computed while the table is built, not inside the tests. BNB has to cover price
  // and fee together: 0.5 + 0.0003 = 0.5003 passes, one wei less fails. Three transactions at
  // 0.0001 need 0.0003, so 0.0002 BNB is too little.
  test.each([
    ['a coin with its price and the fee', check(zlv, '0.0001'), { isEnough: true, estimatedFee: '0.0001' }],
    ['a coin that lacks one wei', check(zlv, '1', '9.999999999999999999'), { isEnough: false, isBNBEnough: true }],
    ['a coin without BNB for the fee', check(zlv, '0.00009'), { isEnough: false, isBNBEnough: false }],
    ['several transactions', check(zlv, '0.0002', '10', '1', 3), { isBNBEnough: false, estimatedFee: '0.0003' }],
    ['BNB with its price and the fee', check(bnb, '0.5003'), { isEnough: true, estimatedFee: '0.0003' }],
    ['BNB with its price only', check(bnb, '0.500299999999999999'), { isEnough: false, isBNBEnough: false }],
    ['rewards that are not loaded', check(held, '0'), { isKnown: false, isEnough: true }],
    ['rewards that suffice, without any BNB', check(held, '0', '0', '10'), { isKnown: true, isEnough: true }],
    ['rewards that lack one wei', check(held, '1', '1', '9.999999999999999999'), { isEnough: false }],
    ['the store, whatever the balances', check(store, '0', '0', '1'), { isKnown: true, isEnough: true }],
  ])('%s', (_, funds, expected) => {
    expect(funds).toMatchObject(expected);
  });
});

/**
 * One object answers for all wallet hooks. Jest lifts `jest.mock` above the imports and lets a
 * factory refer to outer variables only if their names begin with `mock`.
 */
const mockWallet = {
  getCoinBalances: () => [coin('BNB', '1'), coin('ZLV', '100')],
  fee,
  userBalance: { userBalance: rewards('100') },
  getUserBalance: jest.fn(),
  reloadBalance: jest.fn(async () => {}),
  acknowledgePayment: jest.fn(),
  endedCharge: undefined as { id: string } | undefined,
  balanceReloading: false,
  walletData: null,
};
const mockStore = { inAppPurchasesAvailable: false, isStoreLoading: false };
const mockToasts = { toastError: jest.fn(), toastErrorUnknown: jest.fn() };
// The object is read inside the hooks and not in the factory itself, which runs before
// `mockWallet` has its value.
jest.mock('@/providers/WalletProvider/WalletProvider', () => ({
  useBalances: () => mockWallet,
  useKeys: () => mockWallet,
  useOperations: () => mockWallet,
  usePurchases: () => mockWallet,
  useRates: () => mockWallet,
}));
jest.mock('@/providers/StorePurchaseProvider/StorePurchaseProvider', () => ({ useStorePurchase: () => mockStore }));
jest.mock('@/providers/errors/toasts', () => ({
  ...jest.requireActual<object>('@/providers/errors/toasts'),
  // The wrapper looks up `mockToasts` when a toast is shown; a direct reference would be read too
  // early.
  toastError: (...texts: unknown[]) => mockToasts.toastError(...texts),
  toastErrorUnknown: () => mockToasts.toastErrorUnknown(),
}));
jest.mock('@/hooks/usePressGuard', () => ({ usePressGuard: () => () => true })); // every press counts
jest.mock('@/hooks/useNavigation', () => ({ useNavigation: () => ({ navigate: jest.fn() }) }));
// The real `useIsFocused` needs a navigator around it, and these tests render the screen alone.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: () => true,
}));

/**
 * The async `act` lets promises that settle at once run on after the press, so the next line sees
 * their result. `index` picks among buttons of the same name.
 */
const press = async (name: string | RegExp, index = 0) => {
  await act(async () => fireEvent.press(screen.getAllByRole('button', { name })[index]!));
};
const buy = () => press('Confirm and Purchase');
const isBusy = () => screen.queryByText(/Finalizing transaction/) !== null;

// `clearAllMocks` forgets calls but keeps implementations, and it doesn't touch plain fields;
// those that a test changes are put back by hand.
beforeEach(() => {
  jest.clearAllMocks();
  mockStore.inAppPurchasesAvailable = false;
  mockWallet.fee = fee;
  mockWallet.endedCharge = undefined;
});

test('the option that was pressed pays, also beside another one of the same coin', async () => {
  // Same token and address as `zlv`: a choice remembered by coin alone would pay 10 in place of 5.
  const cheap = { ...zlv, amountWei: wei('5') };
  const onPurchase = jest.fn();
  await render(<CheckoutScreen payments={[store, zlv, cheap]} onPurchase={onPurchase} />);
  await press('ZLV Wallet');
  const options = screen.getAllByRole('radio');
  expect(options).toHaveLength(2); // no store here
  await act(async () => fireEvent.press(options[1]!));
  await buy();
  expect(onPurchase).toHaveBeenCalledWith(cheap);
});

test('a purchase starts after it was confirmed, and nothing ends its busy dialog but its end', async () => {
  // Set once `onPurchase` is called; until `end` runs, the purchase hangs and its busy dialog can
  // be looked at.
  let end: () => void = () => {};
  const onPurchase = jest.fn(() => new Promise<void>(resolve => (end = resolve)));
  await render(<CheckoutScreen payments={[zlv]} withConfirmation="Restore Rex" onPurchase={onPurchase} />);
  await buy();
  expect(screen.getByText('Restore Rex')).toBeOnTheScreen();
  // Cancelling has to release the confirmed deal, or the button would stay disabled and the second
  // `buy` would do nothing.
  await press('Cancel');
  expect(onPurchase).not.toHaveBeenCalled();
  await buy();
  await press('Confirm');
  expect([onPurchase.mock.calls.length, isBusy()]).toEqual([1, true]);
  await act(async () => end());
  expect(isBusy()).toBe(false);
});

test('a price that has risen is shown before it is paid, in the coin that was chosen', async () => {
  // Only the first call fails; the next returns undefined, which counts as a success.
  const onPurchase = jest.fn().mockRejectedValueOnce(new WalletError('PRICE_RISEN'));
  const priced = (amount: string) => [zlv, { ...held, amountWei: wei(amount) }];
  // The first request is lost, so the new price comes with the second try, one second later.
  const latest = jest.fn().mockRejectedValueOnce(new Error('Failed to fetch')).mockResolvedValueOnce(priced('20'));
  // Keeps the prices in state as a caller does: the refetched list has to come back as `payments`,
  // because the renewed choice counts only for that offer.
  function Caller() {
    const [payments, setPayments] = useState(priced('10'));
    const refetchPayments = async () => {
      const prices = await latest();
      setPayments(prices);
      return prices;
    };
    return <CheckoutScreen payments={payments} refetchPayments={refetchPayments} onPurchase={onPurchase} />;
  }
  await render(<Caller />);
  await press('ZLV Wallet');
  await act(async () => fireEvent.press(screen.getAllByRole('radio')[1]!));
  await buy();
  // The retry is still waiting, so nothing may claim a new price yet.
  expect(screen.queryByText(/The Price Has Risen/)).toBeNull();
  expect(await screen.findByText('20 VZLVP', {}, { timeout: 3000 })).toBeOnTheScreen();
  expect(screen.getByText(/The Price Has Risen/)).toBeOnTheScreen();
  await buy();
  // Both calls are for the second option, first at 10 and then at 20, so the choice outlived the
  // change of offer.
  expect(onPurchase.mock.calls).toEqual([[priced('10')[1]], [priced('20')[1]]]);
  expect(screen.queryByText(/The Price Has Risen/)).toBeNull();
});

test('who cannot be shown a new price is not asked to check it', async () => {
  const onPurchase = jest.fn().mockRejectedValue(new WalletError('PRICE_RISEN'));
  const [gone, explain] = [new Error('It was sold'), jest.fn()];
  const refetchPayments = () => Promise.reject(gone);
  await render(<CheckoutScreen payments={[zlv]} {...{ onPurchase, refetchPayments }} onPurchaseError={explain} />);
  await buy();
  // Three tries with two pauses of a second take about two seconds. The caller hears why the
  // prices failed, not that one had risen.
  await waitFor(() => expect(explain).toHaveBeenCalledWith(gone), { timeout: 4000 });
  expect(screen.queryByText(/The Price Has Risen/)).toBeNull();
});

test('what the player reads on the sheet is paid, though offer and fee have changed behind it', async () => {
  const [onPurchase, withNewFee] = [jest.fn(), jest.fn()];
  const sheet = { withConfirmation: 'Restore Rex' };
  const { rerender } = await render(<CheckoutScreen payments={[zlv, bnb]} {...sheet} onPurchase={onPurchase} />);
  await press('ZLV Wallet');
  await act(async () => fireEvent.press(screen.getAllByRole('radio')[1]!));
  await buy();
  // A changed offer drops the choice, so without the frozen deal the sheet would fall back to ZLV.
  const changed = [{ ...zlv, amountWei: wei('11') }, bnb];
  mockWallet.fee = { executeTransaction: { BNB: '0.3', ZLV: '0.1' } } as never;
  await rerender(<CheckoutScreen payments={changed} {...sheet} onPurchase={withNewFee} />);
  // Once on the sheet and once in the summary behind it.
  expect(screen.getAllByText('0.0003 BNB')).toHaveLength(2);
  await press('Confirm');
  expect(onPurchase).toHaveBeenCalledWith(bnb);
  expect(withNewFee).not.toHaveBeenCalled();
});

test('every failure is told: by the dialog, a toast of its own, the caller or the general toast', async () => {
  let failure: unknown;
  // Reads `failure` at the moment of the press, so each assignment below decides the next
  // purchase.
  const onPurchase = () => Promise.reject(failure);
  const { rerender } = await render(<CheckoutScreen payments={[zlv]} onPurchase={onPurchase} />);

  failure = new WalletError('INSUFFICIENT_FUNDS');
  await buy();
  expect(screen.getByText('Not Enough Funds')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Confirm and Purchase' })).toBeDisabled();
  // Closing the dialog releases the deal; the following `buy` depends on it.
  await press('Try Again');

  failure = refusal('VIRTUAL_WALLET_INSUFFICIENT_FUNDS');
  await buy();
  expect(mockToasts.toastError).toHaveBeenCalledWith('Error', 'Insufficient funds on your virtual balance');

  failure = new SessionOverError(); // nobody is there to be told
  await buy();
  expect(mockToasts.toastErrorUnknown).not.toHaveBeenCalled();

  failure = new Error('Failed to fetch');
  await buy();
  expect(mockToasts.toastErrorUnknown).toHaveBeenCalledTimes(1);
  const onPurchaseError = jest.fn();
  await rerender(<CheckoutScreen payments={[zlv]} onPurchase={onPurchase} onPurchaseError={onPurchaseError} />);
  await buy();
  expect(onPurchaseError).toHaveBeenCalledWith(failure);
  // Still one: a caller's handler takes the place of the general toast.
  expect(mockToasts.toastErrorUnknown).toHaveBeenCalledTimes(1);
});

test('what is pending says so until its own notice shows', async () => {
  // Builds a new element each time, as React may skip a rerender with the identical one.
  const checkout = () => (
    <CheckoutScreen payments={[held]} onPurchase={() => Promise.reject(new PendingChargeError('pet 7'))} />
  );
  const { rerender } = await render(checkout());
  await buy();
  const isTold = async (id: string) => {
    mockWallet.endedCharge = { id };
    await rerender(checkout());
    return screen.queryByText('Payment Is Pending') === null;
  };
  // The order counts: another charge's end must leave the dialog open before the matching one
  // closes it.
  expect([await isTold('pet 8'), await isTold('pet 7')]).toEqual([false, true]);
  expect(screen.getByRole('button', { name: 'Confirm and Purchase' })).toBeEnabled();
});

test('the store shows its own progress and failures', async () => {
  mockStore.inAppPurchasesAvailable = true;
  const onPurchase = jest.fn(() => Promise.reject(new Error('Cancelled')));
  await render(<CheckoutScreen payments={[store, zlv]} onPurchase={onPurchase} />);
  expect(screen.getByText('$4.99')).toBeOnTheScreen();
  await buy();
  // The purchase was tried once, without the busy dialog, and its failure raised no general toast.
  expect([onPurchase.mock.calls.length, isBusy(), mockToasts.toastErrorUnknown.mock.calls.length]).toEqual([
    1,
    false,
    0,
  ]);
});
