import { goesFirst, inTurn } from './inTurn';

/** Until nothing is at work any more. */
const settle = () => jest.advanceTimersByTimeAsync(50);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('one thing is fetched after the other, none during a wish, and none waits for ever', async () => {
  const begun: string[] = [];
  const ends: Record<string, () => void> = {};
  const fetch = (name: string) =>
    inTurn(() => {
      begun.push(name);
      return new Promise<void>((resolve, reject) => {
        ends[name] = name === 'lost' ? () => reject(new Error('lost')) : resolve;
      });
    });
  const lost = fetch('lost');
  for (const name of ['tab', 'silent', 'report']) void fetch(name);
  await settle();
  expect(begun).toEqual(['lost']);

  let arrive = () => {};
  goesFirst(new Promise<void>(resolve => (arrive = resolve)));
  ends.lost!();
  await expect(lost).rejects.toThrow('lost');
  await settle();
  expect(begun).toEqual(['lost']);

  arrive();
  await settle();
  expect(begun).toEqual(['lost', 'tab']);
  ends.tab!();
  await settle();
  expect(begun).toEqual(['lost', 'tab', 'silent']);
  jest.advanceTimersByTime(10_000);
  await settle();
  expect(begun).toEqual(['lost', 'tab', 'silent', 'report']);
});
