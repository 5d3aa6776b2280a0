/*
 * Tests the sheet that chooses how much health a pet gets, with the checkout hook and the
 * navigation replaced by mocks. The table presses the step buttons and compares the amount and the
 * notice that follow. The last test holds back the price by hand, to see that an answer for an
 * earlier opening of the sheet leads nowhere while one for the present opening reaches the
 * checkout. Fake timers let it run through the waits between closing and navigating.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { Pet } from '@/api/types';
import type { PaymentOption } from '@/utils/prices';
import { ModalChooseAmountOfHealUp } from './ModalChooseAmountOfHealUp';

/**
 * The `mock` prefix lets the hoisted jest.mock factory refer to it, and it is read only once the
 * hook is called, when it already has its value.
 */
const mockCheckout = { fetchPayments: jest.fn(), openCheckout: jest.fn(), explain: jest.fn() };
jest.mock('./useCareCheckout', () => ({ useCareCheckout: () => mockCheckout }));
jest.mock('@/hooks/useNavigation', () => ({ useNavigation: () => ({ isFocused: () => true }) }));

const pet = (health: number) => ({ id: '1', name: 'Miso', image: {}, health }) as Pet;
const sheet = (health: number, isVisible = true) => (
  <ModalChooseAmountOfHealUp pet={pet(health)} isVisible={isVisible} closeModal={closeModal} />
);
const closeModal = jest.fn();
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

// Steps are ten wide. From +65 five presses of minus lead to +15; the sixth would leave 5, below
// the minimum of 10, so the amount stays and the notice appears. A refused plus at +65 also leaves
// a notice, which the next accepted step clears. At 95 health only 5 are missing, so even the
// first minus is refused.
test.each([
  [35, '+65', ['−', '−'], '+45', 'Select the appropriate number'],
  [35, '+65', ['−', '−', '−', '−', '−', '−'], '+15', 'Minimum available to restore 10 health'],
  [35, '+65', ['+'], '+65', 'Maximum available to restore 65 health'],
  [35, '+65', ['+', '−', '+'], '+65', 'Select the appropriate number'],
  [37.5, '+63', ['−'], '+53', 'Select the appropriate number'],
  [95, '+5', ['−'], '+5', 'Minimum available to restore 10 health'],
])('a pet at %s health starts with %s; after %j it gets %s', async (health, all, steps, amount, notice) => {
  await render(sheet(health));
  screen.getByText(all);
  for (const step of steps) await press(step);
  screen.getByText(amount);
  screen.getByText(notice);
});

test('the price leads to the checkout, unless the sheet was dismissed meanwhile', async () => {
  const payments: PaymentOption[] = [{ token: 'ZLV' }];
  let answer = (_: PaymentOption[]) => {};
  // Keeps the resolver of the latest request, so that the test decides when the price arrives.
  mockCheckout.fetchPayments.mockImplementation(() => new Promise(resolve => (answer = resolve)));
  const { rerender } = await render(sheet(35));

  await press('−');
  await press('Checkout');
  await rerender(sheet(35, false));
  await rerender(sheet(35));
  // This price was asked for before the sheet closed and opened again, so it belongs to an opening
  // that is over.
  await act(async () => answer(payments));
  // Runs through the waits before navigation; without it the next check would pass merely because
  // it came too early.
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(mockCheckout.openCheckout).not.toHaveBeenCalled();
  screen.getByText('+65');

  await press('−');
  await press('Checkout');
  await act(async () => answer(payments));
  // Counted over the whole test: the outdated answer must not have closed the sheet either.
  expect(closeModal).toHaveBeenCalledTimes(1);
  await act(() => jest.advanceTimersByTimeAsync(2000));
  // One minus from 65 gives the 55 that has to reach the checkout together with the payments.
  expect(mockCheckout.openCheckout).toHaveBeenCalledWith(payments, 55);
});
