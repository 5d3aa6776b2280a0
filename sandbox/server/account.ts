import { randomInt, randomUUID } from 'node:crypto';
import { recordsOf } from './records';
import { refusal } from './refusal';
import type { Context, Player, State } from './state';
import { createPlayer, findPlayer, now, openSession, signedIn, timestamp } from './state';
import type { Api, Resolvers } from './types';

const resendInSeconds = 60;
const codeLifetime = 10 * 60_000;

const notificationsOf = recordsOf((_: Player): Api<'NotificationSettings'> => ({
  pushDailyReminder: true,
  pushRewardEarned: true,
  pushSocialTaskCompleted: true,
  pushPetLowHealth: true,
  pushPetDead: true,
  pushMysteryLikesGame: true,
  emailPetDead: true,
  emailSocialTaskCompleted: true,
}));

type Sent<Input extends 'LoginWithGoogleInput' | 'LoginWithAppleInput' | 'LoginWithFacebookInput'> = Record<
  Uncapitalize<Input>,
  Api<Input>
>;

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
