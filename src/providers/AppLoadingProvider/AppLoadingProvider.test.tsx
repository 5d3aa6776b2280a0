import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { AppLoadingProvider, useAppLoading } from './AppLoadingProvider';

const mockFonts = jest.fn();
const mockUseKeys = jest.fn();
jest.mock('@/theme/fonts', () => ({ loadFonts: () => mockFonts() }));
jest.mock('@/platform/errorReporting', () => ({ ErrorReporting: { report: jest.fn(), afterStart: jest.fn() } }));
jest.mock('@/providers/ConfigProvider/ConfigProvider', () => ({ useConfig: () => ({ isLoaded: true }) }));
jest.mock('@/providers/UserProvider/UserProvider', () => ({ useUser: () => ({ isLoaded: true, user: {} }) }));
jest.mock('@/providers/WalletProvider/WalletProvider', () => ({ useKeys: () => mockUseKeys() }));
jest.mock('expo-splash-screen', () => ({
  preventAutoHideAsync: async () => {},
  hideAsync: async () => Promise.reject(new Error('No native splash screen')),
}));

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

function Page() {
  return <Text>{useAppLoading().isSplashAnimationComplete ? 'clear' : 'covered'}</Text>;
}

async function start(fonts: Promise<unknown>) {
  mockFonts.mockReturnValue(fonts);
  await render(
    <AppLoadingProvider>
      <Page />
    </AppLoadingProvider>,
  );
}

beforeEach(() => {
  jest.useFakeTimers();
  mockUseKeys.mockReturnValue({ isLoaded: false });
});

test.each([
  ['fails', () => Promise.reject(new Error('broken')), 0],
  ['never comes', () => new Promise(() => {}), 3000],
])('the app starts when a font %s', async (_, fonts, patience) => {
  await start(fonts());
  await pass(patience);
  expect(screen.getByText('covered')).toBeTruthy();
});

test("the splash goes once the player's wallet is there too", async () => {
  let load = (_value: boolean) => {};
  mockUseKeys.mockImplementation(() => {
    const [isLoaded, setIsLoaded] = useState(false);
    load = setIsLoaded;
    return { isLoaded };
  });
  await start(Promise.resolve());
  await pass(5000);
  expect(screen.getByText('covered')).toBeTruthy();
  expect(screen.queryByText(/Connection lost/)).toBeNull();
  await pass(5000);
  screen.getByText(/Connection lost/);
  await act(async () => load(true));
  await pass(500);
  expect(screen.getByText('clear')).toBeTruthy();
});
