/*
 * Turns one history entry from the route's parameters into the props of TransactionDetails.
 * describeEntry supplies status, amount, colour and texts, readCommission the fee, and the
 * provider says which balance is meant. Rewards that unlock bit by bit get a title, an info icon
 * and an amount of their own.
 */
import { InfoIcon } from '@/components/controls/InfoIcon/InfoIcon';
import { ButtonKnowledgeBase } from '@/components/frame/ButtonKnowledgeBase/ButtonKnowledgeBase';
import { useFeeInfo } from '@/components/payment/FeeInfo/useFeeInfo';
import { TransactionDetails } from '@/components/payment/TransactionDetails/TransactionDetails';
import { useNavigation } from '@/hooks/useNavigation';
import { textKey } from '@/i18n/i18n';
import { useDates } from '@/i18n/useDates';
import { useTexts } from '@/i18n/useTexts';
import { Links } from '@/navigation/links';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { useHeldBalance } from '@/providers/HeldBalanceProvider/HeldBalanceProvider';
import { themePalettes } from '@/theme/palettes';
import { useTheme } from '@/theme/ThemeProvider';
import { balanceFromWei, feeWithCurrency, toFixedDecimals, valueFromWei } from '@/utils/amounts';
import { describeEntry, readCommission } from './describeEntry';

/** What rewards have paid for. */
const PAYMENT = /^Pet.+Payment$/;

type Props = ScreenProps<
  typeof ROUTES.GAMING_WALLET_TRANSACTION_DETAILS | typeof ROUTES.WALLET_REWARDS_TRANSACTION_DETAILS
>;

/** What moved a balance that the server holds. */
export function BalanceEntryDetailsScreen({ route }: Props) {
  const { t } = useTexts();
  const { dateFormatter } = useDates();
  const { theme } = useTheme();
  const { navigate } = useNavigation();
  const { config } = useConfig();
  // Has to be the balance that the entry belongs to: coin, texts and commission wording all follow
  // from it, and the entry itself doesn't name it.
  const { kind } = useHeldBalance();
  // There is no sheet to close here, so the icon is rendered with `true` below and navigates at
  // once, without the hook's wait and return.
  const { renderFeeInfoIcon } = useFeeInfo(undefined, undefined, ROUTES.HOW_COMMISSION_FEE);
  // Both are as they were at the press on the row. Nothing here looks them up again, so a payout
  // that finishes meanwhile still shows as pending.
  const { entry, isPending } = route.params;
  // The default only serves the sums below. describeEntry gets the entry itself and tells a
  // missing unlockedWei (CONFIRMED) from '0' (UNLOCK).
  const { type, amountWei, unlockedWei = '0' } = entry;
  const { status, exactValue, tone, coin, title, text } = describeEntry(kind, entry, isPending);
  const isUnlocking = status === 'UNLOCK';

  const commission = readCommission(entry, config?.zlvWalletWithdrawFeePercentage);
  // Subtracted as BigInt, so no wei is lost before the conversion. Of 30 coins with 12 unlocked,
  // the title names 18 as locked and the amount shows 12; with nothing unlocked yet, the amount
  // shows the full 30.
  const lockedRest = toFixedDecimals(valueFromWei(BigInt(amountWei) - BigInt(unlockedWei)), 2);

  function findWay() {
    if (kind === 'gaming') {
      const key = t(type === 'Deposit' ? 'wallet.toAddress' : 'wallet.fromAddress');
      return { key, value: t('checkout.fields.gamingWallet') };
    }
    // A donation reaches neither wallet, so it gets no address row.
    if (type === 'CharityDonation') return undefined;
    // A reward entry named like PetHealUpPayment comes from the rewards wallet, a Claim goes to
    // the main wallet, and the other types go to the rewards wallet.
    return {
      key: t(PAYMENT.test(type) ? 'wallet.fromAddress' : 'wallet.toAddress'),
      value: t(type === 'Claim' ? 'wallet.rewards.mainWallet' : 'wallet.rewards.rewardsWallet'),
    };
  }

  return (
    <TransactionDetails
      status={status}
      title={
        isUnlocking
          ? t('wallet.transactions.reward.UNLOCK.locked', { amount: lockedRest, coin })
          : t(`wallet.transactions.reward.${status}.title`)
      }
      info={
        isUnlocking && (
          <InfoIcon
            iconColor={themePalettes[theme].statutes.pending.text}
            onPress={() => navigate(ROUTES.HOW_TO_AVAILABLE_REWARDS)}
          />
        )
      }
      amount={`${isUnlocking && unlockedWei !== '0' ? balanceFromWei(unlockedWei).valueLong : exactValue} ${coin}`}
      amountColor={themePalettes[theme].text[tone]}
      text={
        isPending && kind === 'gaming'
          ? t('wallet.payoutWaiting.text', {
              amount: `${balanceFromWei(amountWei.replace('-', '')).valueLong} ${coin}`,
            })
          : t((kind === 'rewards' && textKey(`wallet.transactions.reward.${status}.text`)) || text)
      }
      link={<ButtonKnowledgeBase url={Links.rewardFormula} customStyles={{ marginTop: 0 }} />}
      rows={[
        { key: t('wallet.type'), value: t(title) },
        { key: t('wallet.date'), value: dateFormatter(entry.createdAt) },
        commission && {
          key: t('checkout.fields.commissionFee'),
          value: feeWithCurrency(commission, coin),
          icon: renderFeeInfoIcon(true),
        },
        findWay(),
      ]}
    />
  );
}
