import type { UserAchievement } from '@/api/types';
import { summarizeTasks } from './dailyTasks';
import { gameCards } from './games';
import { latestAchievements } from './latestAchievements';
import { splitReward } from './prompts/splitReward';
import { sumUpNews } from './prompts/useDailyRewards';

test.each([
  ['the recent ones come first, each kind once', ['c', 'a'], ['a', 'b', 'c', 'd'], ['c', 'a', 'b']],
  ['without recent ones, the first three of all', [], ['a', 'b', 'c', 'd'], ['a', 'b', 'c']],
  ['without any at all, none', ['a'], [], []],
])('of the achievements, %s', (_, recent, all, shown) => {
  const achievements = (types: string[]) => types.map(type => ({ type }) as UserAchievement);
  expect(latestAchievements(achievements(recent), achievements(all)).map(({ type }) => type)).toEqual(shown);
});

test("a post of an earlier day doesn't count for today, and a task that wasn't begun has brought nothing", () => {
  const tasks = (canStart: boolean) =>
    summarizeTasks({
      socialTaskConfig: { canStart, maxEnergyReward: 25, latestTask: { energyRewarded: 20 } },
      verificationTaskConfig: { totalEnergyRewarded: 5, maxEnergyReward: 25 },
      playTaskConfig: { maxEnergyReward: 20, currentTask: null },
      moveTaskConfig: { maxEnergyReward: 30, currentTask: { energyRewarded: 30 } },
    } as never);
  expect(tasks(true)).toEqual({
    SocialTask: { collectedEnergy: 0, maxEnergy: 25 },
    VerificationTask: { collectedEnergy: 5, maxEnergy: 25 },
    PlayTask: { collectedEnergy: 0, maxEnergy: 20 },
    MoveTask: { collectedEnergy: 30, maxEnergy: 30 },
  });
  expect(tasks(false).SocialTask.collectedEnergy).toBe(20);
});

test.each([
  ['with the limit of its short round', [{ type: 'FiveMinute', maxUsers: 10 }], '7 / 10'],
  ['without a short round', [{ type: 'Hourly', maxUsers: 10 }], '7 / 0'],
  ['before its rules are known', undefined, '7 / 0'],
])('Lucky Strike tells its players %s', (_, gameTypes, text) => {
  const games = [{ type: 'LuckyStrike', playersCount: 7 }];
  const count = (arcade: object) => gameCards.LuckyStrike!.countPlayers!(arcade as never);
  expect(count({ games, strike: gameTypes && { gameTypes } })).toBe(text);
  expect(count({ games: [] })).toBeUndefined();
});

describe('the news of the day', () => {
  const DAY = 86_400_000;
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  const credit = (age: number) => ({ id: '1', createdAt: new Date(Date.now() - age).toISOString() }) as never;

  test.each([
    ['Both', 3 * DAY, 0],
    ['Daily', 0, 3 * DAY + 1],
    ['Bonus', undefined, 3 * DAY],
    ['Unknown', 3 * DAY + 1, undefined],
  ])('are %s when the reward is %p ms old and the bonus %p', (status, reward, bonus) => {
    const given = [reward, bonus].map(age => (age === undefined ? undefined : credit(age)));
    expect(sumUpNews(given[0], given[1]).status).toBe(status);
  });
});

test.each([
  [
    'a part can be spent',
    [
      { locked: true, zlvpAmountWei: '45' },
      { locked: false, zlvpAmountWei: '15' },
    ],
    ['15', '60', '45'],
  ],
  ['nothing can be spent yet', [{ locked: true, zlvpAmountWei: '60' }], ['0', '60', '60']],
  ['it came without parts', null, ['60', '60', '0']],
  ['the list of parts is empty', [], ['60', '60', '0']],
])('of a reward of which %s', (_, parts, amounts) => {
  const coins = (part: object) => ({
    ...part,
    zlvpAmountWei: `${(part as { zlvpAmountWei: string }).zlvpAmountWei}${'0'.repeat(18)}`,
  });
  const reward = { ...coins({ zlvpAmountWei: '60' }), locked: false, childTransactions: parts?.map(coins) };
  expect(Object.values(splitReward(reward as never))).toEqual(amounts);
});
