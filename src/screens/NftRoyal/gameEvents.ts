import type { NFT_ROYAL_GAME_EVENT, ValueOf } from '@/api/enums';
import type { NftRoyaleGame } from '@/api/types';
import { encipher } from '@/platform/cipher';
import { sha512 } from '@/platform/digest';

export type RunEvent = ValueOf<typeof NFT_ROYAL_GAME_EVENT>;

/** The server derives both as well: they are characters of the digest, not what these stand for. */
export const getEncryptionKey = async (text: string) => (await sha512(text)).slice(0, 32);
export const getEncryptionIV = async (text: string) => (await sha512(text)).slice(0, 16);

/** What the server takes for an event. */
export const getSignature = async (key: string, iv: string, text: string) => btoa(await encipher(key, iv, text));

const NOTHING = { distanceMeters: 0, speedMetersPerSecond: 0, fruitsCollected: 0 };

/** The server reads the fields in this order: the page's data stands in the middle, as the page has told it. */
export const eventData = (type: RunEvent, data?: unknown) =>
  JSON.stringify({ type, ...(data || NOTHING), date: new Date().toISOString() });

/** What the page of the game is launched with; it spells some names in its own way. */
export const serializeGameConfig = (config: NftRoyaleGame['gameplayConfig']) => ({
  enableAudio: false,
  sandbox: false,
  hideMaxScore: true,
  showPause: false,
  showStats: false,
  scorePerFruit: config.scorePerFruit,
  scorePerMeter: config.scorePerMeter,
  lives: config.maxLives,
  difficult: config.difficulty,
  petData: {
    acceleration: config.petAcceleration,
    jumpHeight: config.petJumpHeight,
    jumpDuration: config.petJumpDuration,
    moveSpeedAtMaxDifficult: config.petMoveSpeedAtMaxDifficult,
    moveSpeedAtMinDifficult: config.petMoveSpeedAtMinDifficult,
    invulnerabilityDuration: config.petInvulnerabilityDuration,
    viewOrgin: { x: 0, y: 0 },
    viewUniformScale: 1.35,
  },
  lineDatas: [
    {
      key: 'Obstacles',
      orgin: { x: 20, y: 0 },
      gapAtMinDifficult: {
        minGapDistance: config.obstacleMinGapDistanceAtMinDifficult,
        maxGapDistance: config.obstacleMaxGapDistanceAtMinDifficult,
      },
      gapAtMaxDifficult: {
        minGapDistance: config.obstacleMinGapDistanceAtMaxDifficult,
        maxGapDistance: config.obstacleMaxGapDistanceAtMaxDifficult,
      },
    },
    {
      key: 'Fruits',
      orgin: { x: 12, y: 3 },
      gapAtMinDifficult: {
        minGapDistance: config.fruitMinGapDistanceAtMinDifficult,
        maxGapDistance: config.fruitMaxGapDistanceAtMinDifficult,
      },
      gapAtMaxDifficult: {
        minGapDistance: config.fruitMinGapDistanceAtMaxDifficult,
        maxGapDistance: config.fruitMaxGapDistanceAtMaxDifficult,
      },
    },
  ],
});
