import { createHash } from 'node:crypto';
import { moveTaskDoneParameters, playTaskDoneParameters } from './taskDone';

const mockDigest = (text: string) => createHash('sha256').update(text).digest('hex');
jest.mock('@/platform/digest', () => ({ sha256: async (text: string) => mockDigest(text) }));

test('the end of a task is signed with what it reports', async () => {
  expect(await playTaskDoneParameters({ id: 'player-a' }, { id: 'task-b' }, 1200, 3, 15)).toEqual({
    taskId: 'task-b',
    gainedPoints: 1200,
    livesCount: 3,
    fruitsCount: 15,
    signature: mockDigest('player-atask-b1200315'),
  });
  expect(await moveTaskDoneParameters('player-a', 125.4, { id: 'walk-c', maxTimeSeconds: 900 }, 1.23456)).toEqual({
    taskId: 'walk-c',
    elapsedTimeSeconds: 774,
    traveledDistanceMeters: 1234,
    signature: mockDigest('player-awalk-c7741234'),
  });
});
