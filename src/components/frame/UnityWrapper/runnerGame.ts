import type { ThemeName } from '@/theme/palettes';

/** The runner game of the daily task. */
export const P2E_CONFIG = {
  score: 1000,
  enableAudio: false,
  sandbox: false,
  hideMaxScore: false,
  showPause: true,
  showStats: true,
  lives: 3,
  difficult: 3,
};

export const getLaunchData = (theme: ThemeName) => ({ theme, ...P2E_CONFIG });

/** The stages of its loading, each with the progress at which it ends. */
export const loadingStatusesConfig = [
  { status: 'downloading', count: 0.2 },
  { status: 'preparing', count: 0.4 },
  { status: 'loadingGraphics', count: 0.6 },
  { status: 'spawning', count: 0.8 },
  { status: 'loading', count: 1 },
] as const;

export const P2E_STATUS = { ON_PAUSE: 'pause', LOOSE: 'loose', WIN: 'win', PLAYING: 'playing' } as const;
