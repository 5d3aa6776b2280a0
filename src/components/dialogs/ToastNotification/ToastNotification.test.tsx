import { act, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { FeetContext, newFoot, type TellEdges } from '@/hooks/useFoot';
import { toastBannerMysteryBox, toastError, toastHide } from '@/providers/errors/toasts';
import { ToastNotification } from './ToastNotification';

const mockRoot = { tell: () => {} };
jest.mock('@/navigation/core', () => ({
  root: {
    addListener(_: string, listener: () => void) {
      mockRoot.tell = listener;
      return () => {};
    },
  },
}));
jest.mock('@/providers/DimensionsProvider/DimensionsProvider', () => ({
  useDimensions: () => ({ dimensions: { window: { height: 800 } } }),
}));

test('a toast stands above the bars of its screen, above higher ones of the next, and above a button over them', async () => {
  jest.useFakeTimers();
  let top = 740;
  let button = 300;
  const bar: TellEdges = tell => tell(top, 800);
  const buttonAbove: TellEdges = tell => tell(button, button + 50);
  await render(
    <FeetContext value={new Set([buttonAbove, bar])}>
      <ToastNotification />
    </FeetContext>,
  );
  const place = () => screen.root!.children[0] as typeof screen.root;
  const bottom = () => StyleSheet.flatten(place()!.props.style).bottom;

  await act(async () => toastError());
  expect(bottom()).toBe(70);
  top = 700;
  await act(async () => mockRoot.tell());
  expect(bottom()).toBe(110);
  button = 600;
  await act(async () => newFoot.next());
  expect(bottom()).toBe(210);
  await act(async () => toastHide());

  button = 560; // the banner stands higher by itself
  await act(async () => toastBannerMysteryBox({ bottomOffset: 110 }));
  expect(bottom()).toBe(250);
  await act(async () => toastHide());
  jest.useRealTimers();
});
