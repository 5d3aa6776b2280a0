import { randomInt, randomUUID } from 'node:crypto';
import { verifyMessage } from 'ethers';
import { charitiesOf } from './charity';
import { recordsOf } from './records';
import { refusal } from './refusal';
import {
  type Context,
  findOwner,
  findPlayer,
  now,
  openSession,
  type Player,
  signedIn,
  type State,
  timestamp,
} from './state';
import type { Api, Resolvers } from './types';

const resendInSeconds = 60;
const codeLifetime = 10 * 60_000;

const notificationsOf = recordsOf<Player, Api<'NotificationSettings'>>(() => ({
  pushDailyReminder: true,
  pushRewardEarned: true,
  pushSocialTaskCompleted: true,
  pushPetLowHealth: true,
  pushPetDead: true,
  pushMysteryLikesGame: true,
  emailPetDead: true,
  emailSocialTaskCompleted: true,
}));

/** What the server gives to a new wallet. */
const gift = { BNB: 1, BUSD: 500, ZLV: 50_000, ZLVP: 50_000 };

function signerOf(message: string, signature: string) {
  try {
    return verifyMessage(message, signature);
  } catch {
    throw refusal('BAD_USER_INPUT');
  }
}

type Sent<Input extends `LoginWith${'Google' | 'Apple' | 'Facebook' | 'Twitter'}Input`> = Record<
  Uncapitalize<Input>,
  Api<Input>
>;

export function createPlayer(state: State, email: string): Player {
  const id = randomUUID();
  const createdAt = timestamp(state);
  const player: Player = {
    id,
    email: email.toLowerCase(),
    referralCode: id.slice(0, 8).toUpperCase(),
    role: 'PLAYER',
    energy: 0,
    charity: charitiesOf(state)[0],
    charityDonationPercentage: 5,
    petOrderedIds: [],
    updatedAt: createdAt,
    createdAt,
    isReferred: false,
    directReferralPercentage: 5,
    indirectReferralPercentage: 1,
    referralUsageAvailable: true,
    boost: 'None',
  };
  state.players.set(id, player);
  return player;
}

function enter(state: State, email: string) {
  if (state.config.isFullMaintenance) throw refusal('FULL_MAINTENANCE');
  return { access_token: openSession(state, findPlayer(state, email) ?? createPlayer(state, email)) };
}

export const account = {
  me: (_, context) => signedIn(context),

  sendOTP({ email }: { email: string }, { state }) {
    const last = [...state.codes.values()].findLast(code => code.email === email);
    if (last && now(state) - last.sentAt < resendInSeconds * 1000) throw refusal('OTP_ALREADY_SENT');
    const code = { id: randomUUID(), email, token: String(randomInt(100_000, 1_000_000)), sentAt: now(state) };
    state.codes.set(code.id, code);
    console.log(`Sign-in code for ${email}: ${code.token}`);
    return { id: code.id, email, resendInSeconds, updatedAt: timestamp(state), createdAt: timestamp(state) };
  },

  loginWithOTP({ loginWithOTPInput: { id, token } }: { loginWithOTPInput: Api<'LoginWithOTPInput'> }, { state }) {
    const code = state.codes.get(id);
    if (code?.token !== token || now(state) - code.sentAt > codeLifetime) throw refusal('OTP_LOGIN_FAILED');
    const session = enter(state, code.email);
    state.codes.delete(id);
    return session;
  },
  // Whatever token another service gave is a player of its own.
  loginWithGoogle: ({ loginWithGoogleInput: { accessToken } }: Sent<'LoginWithGoogleInput'>, { state }) =>
    enter(state, `${accessToken}@google.example`),
  loginWithApple: ({ loginWithAppleInput: { identityToken } }: Sent<'LoginWithAppleInput'>, { state }) =>
    enter(state, `${identityToken}@apple.example`),
  loginWithFacebook: ({ loginWithFacebookInput: { accessToken } }: Sent<'LoginWithFacebookInput'>, { state }) =>
    enter(state, `${accessToken}@facebook.example`),
  loginWithTwitter: ({ loginWithTwitterInput: { accessToken } }: Sent<'LoginWithTwitterInput'>, { state }) =>
    enter(state, `${accessToken}@twitter.example`),

  /** The wallet has signed the player's id. Who sends the same one again is answered as the first time. */
  async verifyWallet({ signature }: { signature: string }, context) {
    const player = signedIn(context);
    const address = signerOf(player.id, signature);
    const owner = findOwner(context.state, address);
    if (owner === player) return player;
    if (owner || player.walletAddress) throw refusal('WALLET_ALREADY_VERIFIED');
    player.walletAddress = address;
    await context.state.chain.fund(address, gift);
    return player;
  },

  deleteMe(_, context) {
    const { id } = signedIn(context);
    const { players, sessions } = context.state;
    players.delete(id);
    for (const [token, player] of sessions) if (player === id) sessions.delete(token);
    return true;
  },
  updateUserSettings({ settings }: { settings: Api<'UserSettingsInput'> }, context) {
    signedIn(context);
    return settings;
  },

  notificationSettings: (_, context) => notificationsOf(signedIn(context)),
  setNotificationSettings: ({ setting }: { setting: Api<'UserNotificationSettingsInput'> }, context) =>
    Object.assign(notificationsOf(signedIn(context)), setting),
  saveDeviceToken: (_, context) => Boolean(signedIn(context)),
  shareFeedback: (_, context) => Boolean(signedIn(context)),
} satisfies Resolvers<Context>;
