import { eventData, getEncryptionIV, getEncryptionKey, getSignature, serializeGameConfig } from './gameEvents';

jest.mock('react-native-quick-crypto', () => jest.requireActual('node:crypto'));
jest.mock('expo-crypto', () => ({
  CryptoDigestAlgorithm: { SHA512: 'sha512' },
  digestStringAsync: async (algorithm: string, text: string) =>
    jest.requireActual('node:crypto').createHash(algorithm).update(text).digest('hex'),
}));

const date = '2026-12-24T12:00:00.000Z';
beforeEach(() => jest.useFakeTimers({ now: new Date(date) }));
afterEach(() => jest.useRealTimers());

test.each([
  ['no data', undefined, `"distanceMeters":0,"speedMetersPerSecond":0,"fruitsCollected":0,"date":"${date}"`],
  ['an empty record', {}, `"date":"${date}"`],
  ["the page's own fields", { b: 1, a: { c: [2] } }, `"b":1,"a":{"c":[2]},"date":"${date}"`],
  ['a date of the page', { date: 'then', b: 1 }, `"date":"${date}","b":1`],
])('an event with %s keeps its form', (_, data, fields) => {
  expect(eventData('start', data)).toBe(`{"type":"start",${fields}}`);
});

test('an event is enciphered as the server reads it', async () => {
  const key = await getEncryptionKey('ann-game');
  const iv = await getEncryptionIV('game');
  expect([key, iv]).toEqual(['d8b5b76940982f89c26b2d349b8eebcf', '6ba2b9df31680dcd']);
  expect(await getSignature(key, iv, '{"type":"start"}')).toBe(
    'OTIxZGVkZTFkZWM4NGViNDk0MWJlNDYwNDcyZWUzYTQzOGY4OWFkOGMwNGIzYWI2Yzc2NzI4NzZiMzE5NWNmNA==',
  );
});

test('the page is launched with what the server says, in its own words', () => {
  const config = {
    scorePerFruit: 1,
    scorePerMeter: 2,
    maxLives: 3,
    difficulty: 4,
    petAcceleration: 5,
    petJumpHeight: 6,
    petJumpDuration: 7,
    petMoveSpeedAtMinDifficult: 8,
    petMoveSpeedAtMaxDifficult: 9,
    petInvulnerabilityDuration: 10,
    obstacleMinGapDistanceAtMinDifficult: 11,
    obstacleMaxGapDistanceAtMinDifficult: 12,
    obstacleMinGapDistanceAtMaxDifficult: 13,
    obstacleMaxGapDistanceAtMaxDifficult: 14,
    fruitMinGapDistanceAtMinDifficult: 15,
    fruitMaxGapDistanceAtMinDifficult: 16,
    fruitMinGapDistanceAtMaxDifficult: 17,
    fruitMaxGapDistanceAtMaxDifficult: 18,
  };
  expect(JSON.stringify(serializeGameConfig(config))).toBe(
    '{"enableAudio":false,"sandbox":false,"hideMaxScore":true,"showPause":false,"showStats":false,' +
      '"scorePerFruit":1,"scorePerMeter":2,"lives":3,"difficult":4,' +
      '"petData":{"acceleration":5,"jumpHeight":6,"jumpDuration":7,"moveSpeedAtMaxDifficult":9,' +
      '"moveSpeedAtMinDifficult":8,"invulnerabilityDuration":10,"viewOrgin":{"x":0,"y":0},"viewUniformScale":1.35},' +
      '"lineDatas":[{"key":"Obstacles","orgin":{"x":20,"y":0},' +
      '"gapAtMinDifficult":{"minGapDistance":11,"maxGapDistance":12},' +
      '"gapAtMaxDifficult":{"minGapDistance":13,"maxGapDistance":14}},' +
      '{"key":"Fruits","orgin":{"x":12,"y":3},' +
      '"gapAtMinDifficult":{"minGapDistance":15,"maxGapDistance":16},' +
      '"gapAtMaxDifficult":{"minGapDistance":17,"maxGapDistance":18}}]}',
  );
});
