import { sha256 } from '@/platform/digest';
import type { MARK_MOVE_TASK_DONE, MARK_PLAY_TASK_DONE } from './documents/tasks';
import type { VariablesOf } from './graphql';
import type { MoveTask, PlayTask } from './types';

/** What ends a walk: the seconds left of it, and the kilometres walked. */
export async function moveTaskDoneParameters(
  playerId: string,
  secondsLeft: number,
  task: Pick<MoveTask, 'id' | 'maxTimeSeconds'>,
  kilometres: number,
): Promise<VariablesOf<typeof MARK_MOVE_TASK_DONE>> {
  const elapsedTimeSeconds = Math.floor((task.maxTimeSeconds || 0) - secondsLeft);
  const traveledDistanceMeters = Math.floor(kilometres * 1000);
  const signature = await sha256(`${playerId}${task.id}${elapsedTimeSeconds}${traveledDistanceMeters}`);
  return { taskId: task.id, elapsedTimeSeconds, traveledDistanceMeters, signature };
}

/** What ends a run of the runner game. */
export async function playTaskDoneParameters(
  player: { id: string },
  task: Pick<PlayTask, 'id'>,
  gainedPoints: number,
  livesCount: number,
  fruitsCount: number,
): Promise<VariablesOf<typeof MARK_PLAY_TASK_DONE>> {
  const signature = await sha256(`${player.id}${task.id}${gainedPoints}${livesCount}${fruitsCount}`);
  return { taskId: task.id, signature, gainedPoints, livesCount, fruitsCount };
}
