import { getChat, getRecommendedChat } from './links';

test.each([
  ['pt-BR', 'pt'],
  ['be-BY', 'ru'],
  ['sr-Latn-RS', 'ru'],
  ['zh-Hans-CN', 'cn'],
  ['ko-KR', 'kr'],
  ['ru-UA', 'ru'],
  ['uk-RU', 'uk'],
  ['de-DE', 'en'],
  ['ar-EG', 'en'],
  ['', 'en'],
])('%s is recommended the chat %s', (locale, id) => expect(getRecommendedChat(locale).id).toBe(id));

test('an unknown chat is the official channel', () => {
  expect([getChat('en').id, getChat('xx').id]).toEqual(['en', 'main']);
});
