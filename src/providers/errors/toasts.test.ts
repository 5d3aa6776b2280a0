/*
 * Checks which host draws the toast and for how long, with fake timers and hosts that merely
 * record what they were last told to draw. Hosts and toast are module state shared by the tests,
 * so each test closes the hosts it opened.
 */
import {
  addToastHost,
  type Toast,
  toastBannerMysteryBox,
  toastError,
  toastErrorUnknown,
  toastHide,
  toastSuccess,
} from './toasts';

beforeEach(() => jest.useFakeTimers());
// Hiding comes first, while the fake clock that holds the toast's timer is still in place.
afterEach(() => {
  toastHide();
  jest.useRealTimers();
});

function openHost(isFocused = () => true) {
  const host = { shown: undefined as Toast | undefined, isMoving: false, close: () => {} };
  const draw = (shown?: Toast, isMoving = false) => Object.assign(host, { shown, isMoving });
  host.close = addToastHost({ draw, isFocused });
  return host;
}

test('the topmost place draws the toast, and leaves it to the next when it closes', () => {
  const app = openHost();
  const covered = openHost(() => false);
  const dialog = openHost();
  toastErrorUnknown('top');
  expect([app.shown, covered.shown]).toEqual([undefined, undefined]);
  expect(dialog.shown).toMatchObject({ title: 'Unknown error', text: 'Please try again', position: 'top' });
  dialog.close();
  expect(app.shown?.title).toBe('Unknown error');
  // Both places are told that the toast is moving, the one that loses it and the one that gets it.
  // The move leaves the timer alone.
  expect([app.isMoving, dialog.shown, dialog.isMoving]).toEqual([true, undefined, true]);
  jest.advanceTimersByTime(3000);
  expect(app.shown).toBeUndefined();
  app.close();
  covered.close();
});

// An empty position and a time of 0 fall back to 'bottom' and 3000, but an empty title is kept:
// only an undefined one gets the default.
test.each<[string, () => void, Partial<Toast>, number]>([
  [
    'an error',
    () => toastError(undefined, 'No fee', '', 0),
    { title: 'Error', text: 'No fee', position: 'bottom' },
    3000,
  ],
  ['an empty title', () => toastSuccess(''), { title: '', position: 'bottom' }, 2000],
  ['the banner', () => toastBannerMysteryBox({}), { type: 'mysteryBoxBanner', position: 'bottom' }, 10_000],
])('%s shows for its time', (_, show, toast, time) => {
  const app = openHost();
  show();
  jest.advanceTimersByTime(time - 1);
  expect(app.shown).toMatchObject(toast);
  jest.advanceTimersByTime(1);
  expect(app.shown).toBeUndefined();
  app.close();
});

test('a dialog covers the banner', () => {
  const app = openHost();
  toastBannerMysteryBox({});
  const dialog = openHost();
  expect([app.shown?.type, dialog.shown]).toEqual(['mysteryBoxBanner', undefined]);
  dialog.close();
  app.close();
});

// No host is open here: a toast is kept, replaced and told of it even when nobody draws it.
test('a toast that makes room for another is told that it is hidden', () => {
  const onHide = jest.fn();
  toastBannerMysteryBox({ onHide });
  toastSuccess();
  expect(onHide).toHaveBeenCalledTimes(1);
});
