import BoostBonus from '@assets/icons/transaction-boostBonus.svg';
import Breeding from '@assets/icons/transaction-breeding.svg';
import CharityDonation from '@assets/icons/transaction-charityDonation.svg';
import Claim from '@assets/icons/transaction-claim.svg';
import Deposit from '@assets/icons/transaction-deposit.svg';
import DepositBonus from '@assets/icons/transaction-depositBonus.svg';
import GamesTurnoverReward from '@assets/icons/transaction-gamesTurnoverReward.svg';
import LuckyStrikePayment from '@assets/icons/transaction-luckyStrikePayment.svg';
import LuckyStrikeWin from '@assets/icons/transaction-luckyStrikeWin.svg';
import Mint from '@assets/icons/transaction-mint.svg';
import MintBonus from '@assets/icons/transaction-mintBonus.svg';
import MysteryLikesDraw from '@assets/icons/transaction-mysteryLikesDraw.svg';
import MysteryLikesFee from '@assets/icons/transaction-mysteryLikesFee.svg';
import MysteryLikesPayment from '@assets/icons/transaction-mysteryLikesPayment.svg';
import MysteryLikesReferralBonus from '@assets/icons/transaction-mysteryLikesReferralBonus.svg';
import MysteryLikesRefund from '@assets/icons/transaction-mysteryLikesRefund.svg';
import MysteryLikesWin from '@assets/icons/transaction-mysteryLikesWin.svg';
import NftRoyaleDraw from '@assets/icons/transaction-nftRoyaleDraw.svg';
import NftRoyaleFee from '@assets/icons/transaction-nftRoyaleFee.svg';
import NftRoyalePayment from '@assets/icons/transaction-nftRoyalePayment.svg';
import NftRoyaleWin from '@assets/icons/transaction-nftRoyaleWin.svg';
import Other from '@assets/icons/transaction-other.svg';
import PetPayment from '@assets/icons/transaction-petPayment.svg';
import QuantumSpin from '@assets/icons/transaction-quantumSpin.svg';
import QuantumSpinReward from '@assets/icons/transaction-quantumSpinReward.svg';
import ReferralReward from '@assets/icons/transaction-referralReward.svg';
import Swap from '@assets/icons/transaction-swap.svg';
import TasksReward from '@assets/icons/transaction-tasksReward.svg';
import TokentellerFee from '@assets/icons/transaction-tokentellerFee.svg';
import TokentellerPredict from '@assets/icons/transaction-tokentellerPredict.svg';
import TokentellerRefund from '@assets/icons/transaction-tokentellerRefund.svg';
import TokentellerWin from '@assets/icons/transaction-tokentellerWin.svg';
import Withdraw from '@assets/icons/transaction-withdraw.svg';
import type { FC } from 'react';
import type { GamingEntry } from '@/api/enums';

type Picture = FC<{ width: number; height: number }>;

/** By the type that the server names. */
const pictures: Partial<Record<string, Picture>> & Record<GamingEntry, Picture> = {
  DEPOSIT: Deposit,
  Deposit: Deposit,
  WITHDRAW: Withdraw,
  Withdraw: Withdraw,
  RevertWithdraw: Withdraw,
  NFT_PAYMENT: PetPayment,
  PetLevelUpPayment: PetPayment,
  PetRankUpPayment: PetPayment,
  PetRevivePayment: PetPayment,
  PetHealUpPayment: PetPayment,
  MINT: Mint,
  SWAP: Swap,
  CLAIM: Claim,
  Claim: Claim,
  GameIterationReward: TasksReward,
  GameIterationRewardSubtransaction: TasksReward,
  ReferralReward: ReferralReward,
  MintBonus: MintBonus,
  CharityDonation: CharityDonation,
  GameRewardStakeBonus: BoostBonus,
  GameRewardStakeBonusSubtransaction: BoostBonus,
  DepositBonus: DepositBonus,
  DirectReferralDepositBonus: DepositBonus,
  IndirectReferralDepositBonus: DepositBonus,
  MysteryLikesGamePayment: MysteryLikesPayment,
  MysteryLikesGameWin: MysteryLikesWin,
  MysteryLikesGameDraw: MysteryLikesDraw,
  MysteryLikesGameRefund: MysteryLikesRefund,
  MysteryLikesGameFee: MysteryLikesFee,
  MysteryLikesGameDirectReferralBonus: MysteryLikesReferralBonus,
  MysteryLikesGameIndirectReferralBonus: MysteryLikesReferralBonus,
  Breeding: Breeding,
  GamesTurnoverReward: GamesTurnoverReward,
  NftRoyaleGamePayment: NftRoyalePayment,
  NftRoyaleGameWin: NftRoyaleWin,
  NftRoyaleGameDraw: NftRoyaleDraw,
  NftRoyaleGameFee: NftRoyaleFee,
  NftRoyaleGameRefund: NftRoyaleFee,
  LuckyStrikeGamePayment: LuckyStrikePayment,
  LuckyStrikeGameWin: LuckyStrikeWin,
  QuantumSpin: QuantumSpin,
  QuantumSpinReward: QuantumSpinReward,
  TokentellerGamePredict: TokentellerPredict,
  TokentellerGamePredictWin: TokentellerWin,
  TokentellerGamePredictFee: TokentellerFee,
  TokentellerGamePredictRefund: TokentellerRefund,
};

/** What a transaction was for. */
export function TransactionTypeIcon({ type, size = 40 }: { type?: string | null; size?: number }) {
  const Picture = pictures[type ?? ''] ?? Other;
  return <Picture width={size} height={size} />;
}
