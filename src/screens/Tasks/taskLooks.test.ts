import type { MoveTaskConfig, PlayTaskConfig, SocialTaskConfig, VerificationTaskConfig } from '@/api/types';
import { moveLook, playLook, shareLook, type TaskLook, verifyLook } from './taskLooks';

type Task = { status: string; energyRewarded?: number };

/** What the card shows, in the order of its parts. */
const shownBy = (look: TaskLook | undefined) =>
  look &&
  [
    look.status ?? `${look.energyRewarded} / ${look.maxEnergyReward}`,
    look.isEnergyCollected && 'collected',
    look.button?.split('.').at(-1),
  ].filter(Boolean);

const config = (canStart: boolean, task?: Task) => ({
  canStart,
  maxEnergyReward: 25,
  currentTask: task,
  latestTask: task,
});
const share = (isConnected: boolean, ...state: Parameters<typeof config>) =>
  shownBy(shareLook(config(...state) as unknown as SocialTaskConfig, isConnected));
const move = (...state: Parameters<typeof config>) => shownBy(moveLook(config(...state) as unknown as MoveTaskConfig));
const play = (...state: Parameters<typeof config>) => shownBy(playLook(config(...state) as unknown as PlayTaskConfig));
const verify = (status: string, ...state: Parameters<typeof config>) =>
  shownBy(verifyLook({ ...config(...state), status } as unknown as VerificationTaskConfig));

test.each([
  ['a share without an account', share(false, true), ['0 / 25', 'addSocialAccount']],
  ['a share anew', share(true, true, { status: 'FAILED', energyRewarded: 9 }), ['0 / 25', 'SHARE_button']],
  ['a share under way', share(false, false, { status: 'CREATED' }), ['0 / 25', 'SHARE_button']],
  ['a shared post', share(true, false, { status: 'AWAITS_VERIFICATION' }), ['AWAITS_VERIFICATION', 'SHARE_button']],
  ['a rejected post', share(true, false, { status: 'FAILED' }), ['FAILED', 'collected']],

  ['a check to make', verify('CREATED', true), ['0 / 25', 'VERIFY_button2']],
  ['a further check', verify('COMPLETED', true), ['COMPLETED', 'VERIFY_button2']],
  ['a check under way', verify('CREATED', false, { status: 'CREATED' }), ['0 / 25', 'VERIFY_button1']],
  ['no check left', verify('COMPLETED', false), ['COMPLETED', 'collected']],
  ['no check at all', verify('CREATED', false), undefined],

  ['a walk to take', move(true), ['0 / 25', 'MOVE_button']],
  ['a walk under way', move(false, { status: 'CREATED' }), ['0 / 25', 'MOVE_button']],
  ['a walk taken', move(false, { status: 'COMPLETED', energyRewarded: 12 }), ['COMPLETED', 'collected']],

  ['a game to play', play(true), ['0 / 25', 'PLAY_button']],
  ['a game never reported', play(false, { status: 'CREATED' }), ['FAILED', 'collected', 'PLAY_button']],
  ['a game played', play(false, { status: 'COMPLETED' }), ['COMPLETED', 'collected', 'PLAY_button']],
])('%s', (_, shown, expected) => expect(shown).toEqual(expected));
