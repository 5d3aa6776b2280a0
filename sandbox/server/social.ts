import { moderator } from './admin';
import { record } from './records';
import { refusal } from './refusal';
import { type Context, type Player, signedIn, type State, timestamp } from './state';
import type { Api, Resolvers } from './types';

export const networks = ['instagram', 'facebook', 'tiktok', 'twitter'] as const;
type Network = (typeof networks)[number];

export const networkOf = (platform: string) => platform.toLowerCase() as Network;

const holder = (state: State, network: Network, username: string) =>
  [...state.players.values()].find(player => player[network]?.username === username);

function link(network: Network, username: string, context: Context) {
  const player = signedIn(context);
  const linked = holder(context.state, network, username);
  if (linked && linked !== player) throw refusal(`${network.toUpperCase()}_ALREADY_LINKED`);
  return (player[network] = { ...record(timestamp(context.state)), username, isVerified: true });
}

function unlink(network: Network, player: Player) {
  delete player[network];
  return true;
}

type Username = { username: string };

/** Every account exists and is verified at once. */
export const social = {
  linkInstagram: ({ authCode }: { authCode: string }, context) => link('instagram', authCode, context),
  linkInstagramUsername: ({ username }: Username, context) => ({
    ...link('instagram', username, context),
    instagramId: username,
  }),
  linkFacebook: ({ username }: Username, context) => link('facebook', username, context),
  linkTiktokUsername: ({ username }: Username, context) => link('tiktok', username, context),
  linkTwitterUsername: ({ username }: Username, context) => link('twitter', username, context),
  unlinkInstagram: (_, context) => unlink('instagram', signedIn(context)),
  unlinkFacebook: (_, context) => unlink('facebook', signedIn(context)),
  unlinkTiktok: (_, context) => unlink('tiktok', signedIn(context)),
  unlinkTwitter: (_, context) => unlink('twitter', signedIn(context)),
  /** The account has to be verified anew. */
  revokeUserSocialPlatform({ platform, username }: Username & { platform: Api<'SocialPlatform'> }, context) {
    moderator(context);
    const network = networkOf(platform);
    const account = holder(context.state, network, username)?.[network];
    if (!account) throw refusal('NOT_FOUND');
    account.isVerified = false;
    return true;
  },
} satisfies Resolvers<Context>;
