import { reloadAppAsync } from 'expo';
import Constants, { ExecutionEnvironment } from 'expo-constants';
import { createURL } from 'expo-linking';
import { Platform } from 'react-native';
import { osName } from './device';

/** What the build takes from its environment, see app.config.ts. */
export type Settings = {
  serverUrl?: string;
  /** The chain, and the addresses of the game's contracts by their names in the server's configuration. */
  gameChain?: { chainId: number } & Partial<Record<`${string}ContractAddress`, string>>;
  websiteUrl?: string;
  webAppUrl?: string;
  shortLinkHost?: string;
  /** Of the game's channels and chats, by the names of components/players/LinkItem/links.ts. */
  communityLinks?: Partial<Record<string, string>>;
  whitePaperUrl?: string;
  /** By which the runner game and the app know each other's messages. */
  runnerGameSender?: string;
  runnerGameUrl?: string;
  /** Stands between the player's id and the game's in the key of a run's events. */
  royalKeySeparator?: string;
  /** The exchange behind the swap. */
  dexWebsiteUrl?: string;
  /** The page that draws the course of a coin. */
  chartUrl?: string;
  /** By which it knows the pairs of coins, each under their joined names. */
  chartSymbols?: Partial<Record<string, string>>;
  /** The service that gives a wallet its name. */
  spaceIdUrl?: string;
  spaceIdBlogUrl?: string;
  /** An exchange that sells BNB, and a video about it. */
  bnbExchangeUrl?: string;
  bnbVideoUrl?: string;
  /** Where players let Instagram tell who they are. */
  instagramAuthUrl?: string;
  /** A partner's giveaway: its Discord server, its site, and the embed address of its video. */
  linkDiscord?: string;
  linkSite?: string;
  videoId?: string;
  sentryDsn?: string;
  analyticsMeasurementId?: string;
  hasFirebase?: { android: boolean; ios: boolean };
  /** The store service's public key for iOS. */
  purchasesKey?: string;
  /** The support chat's keys for phones. */
  chatKeys?: { ios?: string; android?: string };
  /** The support chat's page in browsers, where it has a host of its own. */
  chatPageUrl?: string;
  /** Its script, without the app id at the end. */
  chatScriptUrl?: string;
  /** By which support checks its mails. */
  mailSignature?: { start: number; multiplier: number };
};

const build = Constants.expoConfig;
export const settings: Settings = build?.extra ?? {};

export const isIOS = Platform.OS === 'ios';
export const isAndroid = Platform.OS === 'android';
export const isWeb = Platform.OS === 'web';
export const isWebAndroid = isWeb && osName === 'Android';
export const isWebIos = isWeb && osName === 'iOS';
export const isDesktop = isWeb && !isWebAndroid && !isWebIos;
export const useNativeDriver = !isWeb;

const update = Constants.manifest2?.metadata as { updateGroup?: string } | undefined;
export const otaUpdateGroup = update?.updateGroup ?? '';

const buildNumber = isIOS ? build?.ios?.buildNumber : build?.android?.versionCode;
export const release = isWeb ? '' : String(buildNumber ?? 1);
export const appVersion = (build?.version ?? '1.0.0') + (release && ` (${release})`);
/** Owner and name of the project, when the build names an owner. */
export const packageName = build?.owner && `${build.owner}/${build.slug}`;
export const projectNameForProxy = `@${build?.owner ?? ''}/${build?.slug ?? ''}`;

/** The browser finds on its own address whatever the build names no address for. */
const ownAddress = isWeb ? globalThis.location?.origin : undefined;
export const serverUrl = settings.serverUrl || ownAddress || '';
export const websiteUrl = settings.websiteUrl || ownAddress || '';
export const webAppUrl = settings.webAppUrl || ownAddress || '';
export const whitePaperUrl = settings.whitePaperUrl || websiteUrl;
export const cactusGameEndpoint = settings.runnerGameUrl || `${serverUrl}/runner/`;
export const instagramAuthUrl = settings.instagramAuthUrl || 'https://api.instagram.com/oauth/authorize';
export const runnerGameSender = settings.runnerGameSender || 'runnergamebridge';
export const royalKeySeparator = settings.royalKeySeparator || '-';
export const chatPageUrl = settings.chatPageUrl || '/support.html';
export const chatScriptUrl = settings.chatScriptUrl || 'https://widget.intercom.io/widget/';
export const chartSymbols: NonNullable<Settings['chartSymbols']> = settings.chartSymbols ?? {
  ZLVPBUSD: 'ZLVPBUSD_8F2007',
  ZLVPBNB: 'ZLVPBUSD_8F2007',
  BNBBUSD: 'BNBBUSD',
};
export const mailSignature = settings.mailSignature ?? { start: 17, multiplier: 31 };
export const downloadUrl = `${websiteUrl}/download`;
export const downloadShortUrl = `${settings.shortLinkHost || websiteUrl.replace(/^https?:\/\//, '')}/d`;

const scheme = build?.scheme;
export const appScheme = Array.isArray(scheme) ? scheme[0] : scheme;

/** The bundle runs inside the general-purpose host app, which lacks our native modules. */
export const isRunningInDevClient = Constants.executionEnvironment === ExecutionEnvironment.StoreClient;
export const hasFirebase = !isRunningInDevClient && Boolean(settings.hasFirebase?.[isIOS ? 'ios' : 'android']);
/** Whether Home announces this release to players. */
export const SHOW_UPDATE = true;
export const isProduction = true;
export const isDevelopment = !isProduction;
export const environmentMismatch = false;

export const getApkUrl = () => `${websiteUrl}/downloads/android-app.apk`;

export function getAppStoreUrl(inBrowser = false): string {
  const url = build?.ios?.appStoreUrl ?? '';
  return inBrowser ? url : url.replace('https://', 'itms-apps://');
}

export const getPlayStoreUrl = (inBrowser = false): string =>
  inBrowser ? (build?.android?.playStoreUrl ?? '') : `market://details?id=${build?.android?.package}`;

export const getLinkingPrefixes = (withWebsite = false): string[] =>
  [createURL('/'), appScheme || [], (withWebsite && websiteUrl) || []].flat();

export const reloadApp = (): Promise<void> => reloadAppAsync();
