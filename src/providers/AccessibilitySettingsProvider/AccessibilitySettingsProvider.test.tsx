import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, render } from '@testing-library/react-native';
import { AccessibilitySettingsProvider, useAccessibilitySettings } from './AccessibilitySettingsProvider';

const KEY = 'userAccessibilitySettings';
let seen: ReturnType<typeof useAccessibilitySettings>;
function Screen() {
  seen = useAccessibilitySettings();
  return null;
}
const open = () =>
  render(
    <AccessibilitySettingsProvider>
      <Screen />
    </AccessibilitySettingsProvider>,
  );

test.each([
  [null, true],
  ['no list', true],
  ['{}', true],
  ['[{"id":"shake","enabled":true},{"id":"vibration","enabled":false}]', false],
])('%s stored: vibration is on: %p', async (stored, vibrates) => {
  await AsyncStorage.clear();
  if (stored) await AsyncStorage.setItem(KEY, stored);
  await open();
  expect([seen.loading, seen.isHapticDisabled, seen.getStatusById('vibration')]).toEqual([false, !vibrates, vibrates]);
});

test('a switch moves at once, and two moved together are both stored', async () => {
  await AsyncStorage.clear();
  await open();
  await act(async () => {
    const both = [seen.updateAccessibilitySettings('vibration'), seen.updateAccessibilitySettings('shake')];
    await Promise.all(both);
  });
  expect([seen.isHapticDisabled, seen.isFeedbackDisabled]).toEqual([true, true]);
  expect(await AsyncStorage.getItem(KEY)).toBe('[{"id":"shake","enabled":false},{"id":"vibration","enabled":false}]');
});
