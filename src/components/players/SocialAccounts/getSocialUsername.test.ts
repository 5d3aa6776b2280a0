import { getSocialUsername } from './getSocialUsername';

test.each([
  ['ann.b_1', 'ann.b_1'],
  ['@ann@', 'ann@'],
  ['', ''],
  ['https://www.instagram.com/ann/?hl=en', 'ann'],
  ['https://www.tiktok.com/@ann?lang=en', 'ann'],
  ['https://www.facebook.com/profile.php?id=1000123', '1000123'],
  ['facebook.com/profile.php?mibextid=ZbWKwL&id=1000123&sk=about', '1000123'],
  ['https://www.facebook.com/people/Ann-Bee/1000123/?ref=x', '1000123'],
  ['https://www.facebook.com/share/1AbCdEf/', 'before'],
  ['ann b', 'before'],
  ['https://example.org/ann', 'before'],
])('%s becomes %p', (text, name) => {
  expect(getSocialUsername(text, 'before')).toBe(name);
});
