import { runnerGameSender } from '@/utils/env';

/** What the page tells. */
export type GameMessage = { message: string; messageBody?: Record<string, unknown> };

/** What the app tells the page. */
export const messageTypes = {
  getLaunchData: 'getLaunchData',
  setGameStatus: 'setGameStatus',
  play: 'play',
  pause: 'pause',
  restart: 'restart',
} as const;
export type AppMessage = { message: keyof typeof messageTypes; messageBody?: object };

/** Reads JSON, or takes an object as it is; nothing for all else. */
function read(content: unknown): Record<string, unknown> | undefined {
  try {
    const value: unknown = typeof content === 'string' ? JSON.parse(content) : content;
    return typeof value === 'object' && value !== null ? (value as Record<string, unknown>) : undefined;
  } catch {
    return undefined;
  }
}

/** Nothing for what isn't meant for the app. */
export function readGameMessage(raw: unknown): GameMessage | undefined {
  const { sender, title, data } = read(raw) ?? {};
  if (sender !== runnerGameSender) return;
  return { message: String(title), messageBody: read(data) };
}

/** The page expects these keys in this order. */
export const writeAppMessage = ({ message, messageBody }: AppMessage): string =>
  JSON.stringify({ sender: runnerGameSender, message, data: messageBody });
