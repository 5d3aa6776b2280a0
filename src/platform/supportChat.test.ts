import AsyncStorage from '@react-native-async-storage/async-storage';
import { settings } from '@/utils/env';

settings.chatKeys = { ios: 'key' };
const { supportChat } = require('./supportChat') as typeof import('./supportChat');

/** The service as the phone keeps it: one player at a time. */
const mockService = { player: '', shown: [] as string[], answer: Promise.resolve() };
jest.mock('@intercom/intercom-react-native', () => ({
  __esModule: true,
  default: {
    initialize: async () => true,
    async loginUserWithUserAttributes({ userId }: { userId: string }) {
      await mockService.answer;
      mockService.player = userId;
    },
    updateUser: async () => true,
    async logout() {
      mockService.player = '';
    },
    async present() {
      mockService.shown.push(mockService.player);
    },
  },
}));

const open = (userId: string) => supportChat.open('app', { email: '', userId, customAttributes: {} });

test('a player is signed out whom the service knows from an earlier run', async () => {
  await supportChat.signOut();
  mockService.player = 'Ann';
  await AsyncStorage.setItem('supportChat', 'app');
  await supportChat.signOut();
  expect(mockService.player).toBe('');
});

test('a sign-in that ends after its player has left shows nothing, to nobody', async () => {
  let arrive = () => {};
  mockService.answer = new Promise(resolve => {
    arrive = resolve;
  });
  const late = open('Ann');
  await new Promise(resolve => setTimeout(resolve, 10));
  await supportChat.signOut();
  const next = open('Bob');
  arrive();
  await Promise.all([late, next]);
  expect(mockService).toMatchObject({ player: 'Bob', shown: ['Bob'] });
});
