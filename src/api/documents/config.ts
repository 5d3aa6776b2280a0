import { graphql } from '@/api/graphql';
import { USER } from '@/api/selections';

export const GET_CONFIG = graphql(`
  query Config {
    config {
      isFullMaintenance
      isGameMaintenance
      paymentsAvailable
      version
      androidVersion
      iosVersion
      newIosThemeVersion
      maxActiveNFTsPerUser
      rpcPublicProviders
      chainId
      mintConfirmationsCount
      nftZolvaneContractAddress
      zlvTokenContractAddress
      zlvpContractAddress
      boosterContractAddress
      blockExplorerURL
      gameIterationUTCHour
      nextGameIterationDate
      googleWebClientId
      googleAndroidClientId
      googleIosClientId
      facebookAppId
      instagramClientId
      twitterClientId
      intercomAppId
      privacyPolicyUrl
      termsOfUseUrl
      knowledgeBaseUrl
      supportEmail
      swapRouterContractAddress
      busdContractAddress
      wbnbContractAddress
      tokenDecimals
      lootboxContractAddress
      estimatedGasUse {
        bnb {
          transfer
        }
        busd {
          approve
          transfer
        }
        zlv {
          approve
          transfer
        }
        zlvp {
          transfer
        }
        nft {
          execTransaction
          transferFrom
        }
      }
      userBoosts {
        id
        minReferralsCount
        rewardBonusPercentage
      }
      rewardEnergyThreshold
      zlvDisabled
      zlvpDisabled
      tradeSupportedTokens
      enabledSocialPlatforms
      petIdType
      priceIncrease {
        amount
        startsAt
      }
      petAgeReviveBasePriceDiscountPercentage
      listing {
        exchange
        startsAt
        url
      }
      zlvWalletContractAddress
      zlvWalletWithdrawFeePercentage
      zlvWithdrawDisabled
      zlvDepositBonus {
        endsAt
        bonusPercentage
      }
      marketplaceContractAddress
      marketplaceMaxPrice
      marketplaceMinPrice
      marketplaceMinimalRank
      marketplaceTerminationDays
      marketplaceTransactionFeePercentage
    }
  }
`);

export const ME = graphql(
  `
    query Me {
      petsCount
      me {
        ...User
        username
        instagram {
          id
          username
          updatedAt
          createdAt
          isVerified
        }
        twitter {
          id
          updatedAt
          createdAt
          username
          isVerified
        }
        facebook {
          id
          username
          isVerified
          updatedAt
          createdAt
        }
        referralUsageAvailable
      }
    }
  `,
  [USER],
);

export const GET_GAME_MAINTENANCE_INFO = graphql(`
  query GameMaintenance {
    config {
      isGameMaintenance
    }
  }
`);

export const GET_FULL_MAINTENANCE_INFO = graphql(`
  query FullMaintenance {
    config {
      isFullMaintenance
    }
  }
`);

export const GET_CURRENT_GAME_ITERATION = graphql(`
  query CurrentGameIteration {
    currentGameIteration {
      status
    }
  }
`);

export const GET_USER_ROLES = graphql(`
  query Query {
    userRoles
  }
`);
