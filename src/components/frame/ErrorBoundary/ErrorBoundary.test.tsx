import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ErrorReporting } from '@/platform/errorReporting';
import { reloadApp } from '@/utils/env';
import { ErrorBoundary } from './ErrorBoundary';

jest.mock('@/utils/env', () => ({ ...jest.requireActual<object>('@/utils/env'), reloadApp: jest.fn() }));
jest.mock('@/components/frame/NavigationBar/NavigationBar', () => ({ NavigationBar: () => null }));

function Broken(): never {
  throw new Error('broken');
}

test('a screen that cannot be drawn is reported once, and the app can be loaded again', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const report = jest.spyOn(ErrorReporting, 'report');
  await render(
    <ErrorBoundary>
      <Text>Menu</Text>
      <Broken />
    </ErrorBoundary>,
  );
  expect(screen.queryByText('Menu')).toBeNull();
  expect(report).toHaveBeenCalledTimes(1);
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Reload App' })));
  expect(reloadApp).toHaveBeenCalledTimes(1);
});
