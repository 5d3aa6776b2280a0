import { findLink } from './useDeferDeepLinking';

jest.mock('@/utils/env', () => ({
  ...jest.requireActual<object>('@/utils/env'),
  websiteUrl: 'https://zolvane.example',
  appScheme: 'zolvane',
}));

test.each([
  ['https://zolvane.example/download/r/ABC123', 'ABC123'],
  ['Join me: HTTPS://Zolvane.example/Download/R/abc123, see you', 'abc123'],
  ['zolvane://download/r/ABC', 'ABC'],
  ['https://zolvane.example/download/mystery-boxes', undefined],
])('%s is ours', (text, referralCode) => {
  const found = findLink(text);
  expect(text).toContain(found!.link);
  expect(found!.referralCode).toBe(referralCode);
});

test.each([
  'https://bar/secret',
  'https://zolvane.example/download/r/',
  'https://zolvaneXexample/download/r/ABC',
  'download/r/ABC',
  '',
])('"%s" is not', text => expect(findLink(text)).toBeUndefined());
