/*
 * Builds the configuration and answers the query for it. `createConfig` adds fixed values to those
 * that describe the chain. The query reads `state.config`, which tests may have changed since, and
 * works out the date of the next iteration on each call, from the round's end or else from the
 * state's clock.
 */
import type { Chain } from '../chain/chain';
import { chainConfig } from '../chain/config';
import { type Context, now, type State } from './state';
import type { Api, Resolvers } from './types';

export function createConfig(chain: Chain): Api<'Config'> {
  // The chain's values come first, so a fixed one of the same name would replace them. Marketplace
  // prices are wei written as text, since 10^24 is beyond what a number holds exactly; with 18
  // decimals they mean a million coins and one coin.
  return {
    ...chainConfig(chain),
    isFullMaintenance: false,
    isGameMaintenance: false,
    paymentsAvailable: true,
    version: '1.0.0',
    androidVersion: '1',
    iosVersion: '1',
    maxActiveNFTsPerUser: 10,
    mintConfirmationsCount: 2,
    blockExplorerURL: 'https://explorer.example',
    gameIterationUTCHour: 0,
    nextGameIterationDate: '',
    googleWebClientId: 'google-web',
    googleAndroidClientId: 'google-android',
    googleIosClientId: 'google-ios',
    facebookAppId: 'facebook',
    instagramClientId: 'instagram',
    intercomAppId: 'sandbox',
    supportEmail: 'support@zolvane.example',
    tokenDecimals: 18,
    estimatedGasUse: {
      bnb: { transfer: 21_000 },
      busd: { approve: 47_000, transfer: 52_000 },
      zlv: { approve: 47_000, transfer: 52_000 },
      zlvp: { transfer: 52_000 },
      nft: { execTransaction: 300_000, transferFrom: 110_000 },
    },
    userBoosts: [
      { id: 'None', minReferralsCount: 0, rewardBonusPercentage: 0 },
      { id: 'First', minReferralsCount: 5, rewardBonusPercentage: 5 },
      { id: 'Second', minReferralsCount: 20, rewardBonusPercentage: 10 },
      { id: 'Third', minReferralsCount: 50, rewardBonusPercentage: 20 },
    ],
    rewardEnergyThreshold: 50,
    zlvDisabled: false,
    zlvpDisabled: false,
    tradeSupportedTokens: ['BNB', 'BUSD', 'ZLV', 'ZLVP'],
    enabledSocialPlatforms: ['INSTAGRAM', 'TIKTOK', 'TWITTER', 'FACEBOOK'],
    petAgeReviveBasePriceDiscountPercentage: 50,
    zlvWalletWithdrawFeePercentage: 5,
    zlvWithdrawDisabled: false,
    marketplaceMaxPrice: `${10n ** 24n}`,
    marketplaceMinPrice: `${10n ** 18n}`,
    marketplaceMinimalRank: 'common',
    marketplaceTerminationDays: 7,
    marketplaceTransactionFeePercentage: 5,
  };
}

/** The next time the clock shows the hour at which the day's rewards are paid. */
function nextIteration(state: State) {
  const date = new Date(now(state));
  date.setUTCHours(state.config.gameIterationUTCHour, 0, 0, 0);
  // At the very hour it is already tomorrow's turn. With hour 0 and a clock at 15:00 on the 5th,
  // today's midnight has passed, so the 6th at 00:00 is next; the date rolls over at the end of a
  // month.
  if (date.getTime() <= now(state)) date.setUTCDate(date.getUTCDate() + 1);
  return date.toISOString();
}

export const config = {
  // A round with an end date of its own goes before the daily hour. The spread makes a copy, so
  // the stored configuration isn't touched.
  config: (_, { state }) => ({ ...state.config, nextGameIterationDate: state.round.endDate ?? nextIteration(state) }),
  userRoles: () => ['PLAYER', 'ADMIN', 'MODERATOR', 'CHARITY', 'LEADER', 'ADVANCED_LEADER'],
} satisfies Resolvers<Context>;
