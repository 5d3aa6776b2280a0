import { getPreciseDistance } from 'geolib';
import type { MoveTaskConfig } from '@/api/types';
import type { Fix } from '@/platform/walkSensors';

/** In km/h; below it the player stands still. */
export const MIN_SPEED = 1;
export const MAX_SPEED = 20;
/** In metres: one fix adds no more than a second at the highest speed. */
export const MAX_INTERVAL_DISTANCE = MAX_SPEED / 3.6;
/** In metres. */
export const STEP_LENGTH = 0.78;

export const moveTaskCanStart = (config: MoveTaskConfig | null | undefined) => config?.canStart;

/** What a walk of so many kilometres is worth. */
export function calculateEnergy(maxEnergyReward: number, maxDistanceMeters: number, kilometres: number): number {
  const share = kilometres / (maxDistanceMeters / 1000);
  return Math.min(Math.round((maxEnergyReward / 100) * (share * 100)), maxEnergyReward);
}

export const countSteps = (kilometres: number, stepLength: number): number =>
  Math.round((kilometres * 1000) / stepLength);

export const calculateAverageSpeed = (speeds: readonly number[]): string | 0 =>
  speeds.length ? (speeds.reduce((sum, speed) => sum + speed, 0) / speeds.length).toFixed(2) : 0;

/** In kilometres. */
export const formatDistanceTraveled = (distance: number, isInMetres = false): string =>
  (isInMetres ? distance / 1000 : distance).toFixed(2);

export type WalkStatus = 'paused' | 'walking' | 'stopped' | 'tooFast';

export type Track = {
  /** In km/h, by the latest fix. */
  speed: number;
  walkStatus: WalkStatus;
  /** In kilometres. */
  distanceTraveled: number;
  speedHistory: readonly number[];
  lastPoint?: Fix;
};

function statusAt(speed: number): WalkStatus {
  if (speed < MIN_SPEED) return 'stopped';
  return speed > MAX_SPEED ? 'tooFast' : 'walking';
}

/** Adds a fix. The way to the one where the player stopped walking counts, and that from there doesn't. */
export function follow(track: Track, fix: Fix, maxDistanceMeters: number): Track {
  const speed = Math.round(fix.speed * 3.6 * 100) / 100;
  const walkStatus = statusAt(speed);
  if (track.walkStatus !== 'walking' && walkStatus !== 'walking') return { ...track, speed, walkStatus };
  const metres = track.lastPoint ? getPreciseDistance(track.lastPoint, fix, 0.001) : 0;
  const total = track.distanceTraveled + Math.min(metres, MAX_INTERVAL_DISTANCE) / 1000;
  const distanceTraveled = Math.min(total, maxDistanceMeters / 1000);
  return { speed, walkStatus, distanceTraveled, lastPoint: fix, speedHistory: [...track.speedHistory, speed] };
}
