import { findFocusedRoute, getStateFromPath, type LinkingOptions } from '@react-navigation/native';
import { createURL } from 'expo-linking';
import { Linking } from 'react-native';
import { loadSessionTokenFromStorage } from '@/api/session';
import { signInReturn } from '@/platform/signInReturn';
import {
  downloadShortUrl,
  getLinkingPrefixes,
  isRunningInDevClient,
  webAppUrl,
  websiteUrl,
  whitePaperUrl,
} from '@/utils/env';
import { systemPageGone } from '@/utils/systemPage';
import { parentsOf, type RouteName, type RouteParams, ROUTES } from './routes';

const {
  MAIN,
  COLLECTION,
  MARKETPLACE,
  MARKETPLACE_ACTIVE_ORDERS,
  MYSTERY_BOX_MAIN,
  PLAY,
  REFERRALS,
  REFERRALS_INVITES,
  SOCIALIZE_TO_EARN_VERIFY_USER,
  WALLET_TRADE_MAIN,
} = ROUTES;

const TRADE_PATH = '/u/trade';

const names: readonly string[] = Object.values(ROUTES);
const isRoute = (name: string): name is RouteName => names.includes(name);

/**
 * A screen's own address is its name. The main tabs are opened by it, so that a reload stays there, and the screen that
 * the player had left for another service.
 */
function stateFromName(name: RouteName) {
  const way = [...parentsOf(name), name];
  const below = way[0] === MAIN ? [] : [{ name: MAIN }];
  if (below.length && !signInReturn.isReturnTo(`/${name}`)) return undefined;
  const [first, ...inner] = way;
  const state = inner.reduceRight<object | undefined>(
    (next, route) => ({ routes: [{ name: route, state: next }] }),
    undefined,
  );
  return { routes: [...below, { name: first, state }] };
}

export const linking: LinkingOptions<RouteParams> = {
  prefixes: getLinkingPrefixes(true),
  config: {
    initialRouteName: MAIN,
    screens: {
      [SOCIALIZE_TO_EARN_VERIFY_USER]: 'download/verify/:petId',
      [WALLET_TRADE_MAIN]: TRADE_PATH.slice(1),
      [MAIN]: {
        screens: {
          [REFERRALS]: { screens: { [REFERRALS_INVITES]: 'download/r/:refId' } },
          [COLLECTION]: { screens: { [MYSTERY_BOX_MAIN]: 'download/mystery-boxes' } },
          [MARKETPLACE]: { screens: { [MARKETPLACE_ACTIVE_ORDERS]: 'Marketplace/MarketPlaceActiveOrders' } },
          [PLAY]: '*',
        },
      },
    },
  } as LinkingOptions<RouteParams>['config'],
  subscribe(follow) {
    const links = Linking.addEventListener('url', ({ url }) => void systemPageGone().then(() => follow(url)));
    return () => links.remove();
  },
  getStateFromPath(path, options) {
    const name = path.replace(/^\/|[?#].*$/g, '');
    // Without a state, the first screen of the player's group opens.
    if (!name) return undefined;
    return isRoute(name)
      ? (stateFromName(name) as ReturnType<typeof getStateFromPath>)
      : getStateFromPath(path, options);
  },
  getPathFromState: state => `/${findFocusedRoute(state)?.name ?? ''}`,
};

const shareLink = (path: string, code = '') => {
  const full = `/download/${path}/${code.toUpperCase()}`;
  return isRunningInDevClient ? createURL(full) : websiteUrl + full;
};

export const getDeeplinkReferralsInvite = (code?: string) => shareLink('r', code);
export const getDeeplinkSocializeToEarn = (code?: string) => shareLink('verify', code);

/** The short form in which a link is shown. */
export const ReferralsInviteLink = (link: string) =>
  `${isRunningInDevClient ? link.split(':')[0] : 'https'}://...${link.split('/').at(-1)?.toLowerCase()}`;

/** Opens the web app signed in: the address carries the session, so never log or show it. None without a session. */
export async function getWebAppAuthUrl(page = ''): Promise<string | null> {
  const token = await loadSessionTokenFromStorage();
  return token && `${webAppUrl}${page}?s=${token}`;
}

export const getWebAppLinkMarketPlace = () => getWebAppAuthUrl('/Marketplace/MarketPlaceActiveOrders');
export const getWebAppLinkTrade = () => getWebAppAuthUrl(TRADE_PATH);

/** Fixed addresses; those that begin with a slash follow the configuration's `knowledgeBaseUrl`. */
export const Links = {
  webSite: downloadShortUrl,
  applyReferral: '/referrals',
  socializeToEarnRequirements: '/game-mechanics/socialize-to-earn/account-requirements',
  rewardFormula: `${whitePaperUrl}/app-overview/reward-formula`,
  availableReward: `${whitePaperUrl}/app-overview/reward-formula`,
};
