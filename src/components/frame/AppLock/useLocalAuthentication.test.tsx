import { act, render } from '@testing-library/react-native';
import { lockVisit } from './lockVisit';
import { useLocalAuthentication } from './useLocalAuthentication';

jest.mock('@/platform/secureStore');
jest.mock('@/hooks/useNavigation', () => ({ useNavigation: () => ({}) }));
const mockFace = { isAvailable: jest.fn(), prompt: jest.fn() };
jest.mock('@/platform/biometrics', () => ({
  biometrics: { isAvailable: () => mockFace.isAvailable(), prompt: () => mockFace.prompt() },
}));
let mockSheet: { onPassed: () => void } | undefined;
jest.mock('./PassCodeCheck', () => ({
  PassCodeCheck(sheet: NonNullable<typeof mockSheet>) {
    mockSheet = sheet;
    return null;
  },
}));
const { contents, secureStore } =
  jest.requireMock<typeof import('@/platform/__mocks__/secureStore')>('@/platform/secureStore');

let lock: ReturnType<typeof useLocalAuthentication>;
function Screen() {
  lock = useLocalAuthentication();
  return lock.renderPassCodeCheck();
}

const on = { Auth_Enabled: 'true', Pass_Code: '1234' };
const withFace = { ...on, Biometric_Enabled: 'true' };
const broken = new Error('out of order');
const answer = (value: unknown) => async () => {
  if (value === broken) throw broken;
  return value;
};

test.each([
  ['without a passcode', { Biometric_Enabled: 'true' }, {}, 'runs'],
  ['with a passcode', on, {}, 'is asked for'],
  ['for a known face', withFace, { prompt: true }, 'runs'],
  ['for another face', withFace, { prompt: false }, 'is asked for'],
  ['when no face is known any more', withFace, { isAvailable: false }, 'is asked for'],
  ['when the prompt is out of order', withFace, { prompt: broken }, 'is asked for'],
  ['when nobody can tell about faces', withFace, { isAvailable: broken }, 'is asked for'],
  ['when the lock can not be read', broken, {}, 'is asked for'],
])('a guarded action %s', async (_, stored, face: { isAvailable?: unknown; prompt?: unknown }, outcome) => {
  mockSheet = undefined;
  contents.clear();
  if (stored === broken) secureStore.get.mockRejectedValueOnce(broken);
  else for (const [name, text] of Object.entries(stored)) contents.set(name, text);
  mockFace.isAvailable.mockImplementation(answer(face.isAvailable ?? true));
  mockFace.prompt.mockImplementation(answer(face.prompt));
  await render(<Screen />);
  lockVisit.pass();

  const action = jest.fn();
  await act(() => lock.localAuth(action));
  const isRun = outcome === 'runs';
  expect([action.mock.calls.length, lock.isAuth, lock.authLoading]).toEqual([isRun ? 1 : 0, isRun, false]);
  expect([!!mockSheet, lockVisit.isPassed()]).toEqual([!isRun, isRun]);
  if (!mockSheet) return;
  await act(async () => mockSheet!.onPassed());
  expect([action.mock.calls.length, lock.isAuth, lockVisit.isPassed()]).toEqual([1, true, true]);
});
