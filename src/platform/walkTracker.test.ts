import { AppState } from 'react-native';

const mockCalls: string[] = [];
let mockIsRunning = true; // left over by a killed app
const mockSlowly = () => new Promise(resolve => setTimeout(resolve, 1000));
jest.mock('expo-task-manager', () => ({ defineTask: () => {} }));
jest.mock('expo-location', () => ({
  Accuracy: {},
  ActivityType: {},
  hasStartedLocationUpdatesAsync: async () => mockIsRunning,
  async startLocationUpdatesAsync() {
    await mockSlowly();
    mockIsRunning = true;
    mockCalls.push('start');
  },
  async stopLocationUpdatesAsync() {
    mockIsRunning = false;
    mockCalls.push('stop');
  },
}));

test('nobody is followed after a walk, however late its tracker starts', async () => {
  jest.useFakeTimers();
  const { track } = require('./walkTracker') as typeof import('./walkTracker');
  const follower = { onPositions: jest.fn(), onError: jest.fn() };
  const pass = () => jest.advanceTimersByTimeAsync(3000);
  await pass();
  expect(mockCalls.splice(0)).toEqual(['stop']);
  const leave = track(follower, { title: '', body: '' });
  await jest.advanceTimersByTimeAsync(500);
  leave();
  await pass();
  expect(mockCalls.splice(0)).toEqual(['start', 'stop']);
  track(follower, { title: '', body: '' })();
  await pass();
  expect(mockIsRunning).toBe(false);
  expect(follower.onError).not.toHaveBeenCalled();

  // Android refuses a start that nobody sees.
  mockCalls.splice(0);
  AppState.currentState = 'background';
  track(follower, { title: '', body: '' });
  await pass();
  expect(mockCalls).toEqual([]);
  for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener('active');
  await pass();
  expect(mockCalls).toEqual(['start']);
});
