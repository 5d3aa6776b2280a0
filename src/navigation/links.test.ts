import type { getStateFromPath, NavigationState } from '@react-navigation/native';
import { getDeeplinkReferralsInvite, linking, ReferralsInviteLink } from './links';

jest.mock('expo-constants', () => ({
  ...jest.requireActual<object>('expo-constants'),
  expoConfig: { scheme: 'zolvane', extra: { websiteUrl: 'https://zolvane.example' } },
  executionEnvironment: 'standalone',
}));

type State = ReturnType<typeof getStateFromPath>;

/** Where an address leads: "Main.Play". */
function opens(path: string) {
  const way: unknown[] = [];
  let state = linking.getStateFromPath!(path, linking.config as never) as State;
  while (state) {
    const { name, params, state: inner } = state.routes.at(-1)!;
    way.push(name, ...(params ? [params] : []));
    state = inner as State;
  }
  return way;
}

test.each([
  ['/download/verify/XYZ', ['SocializeToEarnVerifyUser', { petId: 'XYZ' }]],
  ['/download/r/ABC', ['Main', 'Referrals', 'ReferralsInvites', { refId: 'ABC' }]],
  ['/download/mystery-boxes', ['Main', 'Collection', 'MysteryBoxMain']],
  ['/Marketplace/MarketPlaceActiveOrders', ['Main', 'Marketplace', 'MarketPlaceActiveOrders']],
  ['/u/trade', ['WalletTradeMain']],
  ['/anything', ['Main', 'Play']],
  ['/anything/else', ['Main', 'Play']],
  // A reload: a main tab comes back, everything else starts where its player starts.
  ['/CollectionMain', ['Main', 'Collection', 'CollectionMain']],
  ['/WalletSettingsBackup', []],
  ['/', []],
])('%s', (path, way) => expect(opens(path)).toEqual(way));

test('no parameter of a screen gets into the address', () => {
  const state = {
    routes: [{ name: 'Main' }, { name: 'CollectionDetailedPet', params: { pet: { id: '1' } } }],
    index: 1,
  };
  expect(linking.getPathFromState!(state as NavigationState, undefined)).toBe('/CollectionDetailedPet');
});

test('an invitation is shared in upper case and shown in short', () => {
  const link = getDeeplinkReferralsInvite('abc123');
  expect(link).toMatch(/\/download\/r\/ABC123$/);
  expect(ReferralsInviteLink(link)).toBe('https://...abc123');
});
