import Ticket from '@assets/scenes/lucky-strike-ticket.svg';
import Three from '@assets/scenes/lucky-strike-tickets-1.svg';
import Five from '@assets/scenes/lucky-strike-tickets-2.svg';
import Seven from '@assets/scenes/lucky-strike-tickets-3.svg';
import Nine from '@assets/scenes/lucky-strike-tickets-4.svg';
import Ten from '@assets/scenes/lucky-strike-tickets-5.svg';
import One from '@assets/scenes/lucky-strike-tickets-6.svg';
import { View } from 'react-native';
import { AlertCard } from '@/components/controls/AlertCard/AlertCard';
import { AmountField } from '@/components/controls/AmountField/AmountField';
import { StakeHeader } from '@/components/games/Stake/StakeHeader';
import { StakeSheet } from '@/components/games/Stake/StakeSheet';
import { exactAmount } from '@/components/games/Stake/useGameStake';
import { GamingWalletChangeFeature } from '@/components/payment/PvpBonus/GamingWalletChangeFeature';
import { useTexts } from '@/i18n/useTexts';
import { type LuckyStrikeTab, ROUTES } from '@/navigation/routes';
import type { LuckyStrikeRound } from '@/providers/MysteryGamesProvider/rounds';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useTheme } from '@/theme/ThemeProvider';
import { Coin } from '@/utils/coins';
import { priceString } from '@/utils/prices';
import { useLuckyStrikeConfig } from '../useLuckyStrikeConfig';
import { usePurchase } from '../usePurchase';
import { HashSecuritySystem, LuckyStrikeParticipants, LuckyStrikePricePool } from './InfoCards';

const QUICK = [
  [1, One],
  [3, Three],
  [5, Five],
  [7, Seven],
  [9, Nine],
  [10, Ten],
] as const;

/** Where the player grabs tickets of a round. */
export function LuckyStrikePurchaseModal({ round, tab }: { round: LuckyStrikeRound; tab: LuckyStrikeTab }) {
  const { t } = useTexts();
  const { theme } = useTheme();
  const { playersOf } = useLuckyStrikeConfig();
  const { stake, amount, timeText, maxTicketAmount, left, canBuy } = usePurchase(round, tab);
  const title = t('HomeScreen.LuckyStrike.LuckyStrikePurchaseModal.title', { type: round.texts.title });
  const showPlayers = () => void stake.leaveFor(ROUTES.LUCKY_STRIKE_ALL_PARTICIPANTS, { id: round.id });
  return (
    <StakeSheet
      stake={stake}
      label={title}
      button={
        canBuy
          ? t('general.BUTTONS.purchaseFor', { amount: priceString(exactAmount(stake.priceWei), Coin.vzlv) })
          : undefined
      }
      isButtonDisabled={!amount.isReady}
    >
      <StakeHeader
        picture={<Ticket />}
        timeText={timeText}
        title={title}
        text={t('HomeScreen.LuckyStrike.LuckyStrikePurchaseModal.text')}
      />
      <View style={stylesContainerWithBorderDefault(theme)}>
        <AmountField
          amount={amount}
          icon={<Ticket width={46} height={32} />}
          placeholder="0"
          available={{
            label: `${t('HomeScreen.LuckyStrike.ticketsGrabbed')}:`,
            value: `${round.boughtTickets} / ${maxTicketAmount}`,
          }}
          max={String(left)}
          quickAmounts={QUICK.map(([count, Picture]) => ({
            amount: String(count),
            title: String(count),
            picture: <Picture width={32} height={32} />,
            disabled: count > left,
            debounceTime: 0,
          }))}
        />
      </View>
      {maxTicketAmount > 0 && (
        <AlertCard text={t('HomeScreen.LuckyStrike.LuckyStrikePurchaseModal.alert', { maxTickets: maxTicketAmount })} />
      )}
      <HashSecuritySystem />
      <LuckyStrikePricePool amount={round.zlvAmountWei} />
      <LuckyStrikeParticipants text={playersOf(round).text} onViewAll={round.userCount ? showPlayers : undefined} />
      <GamingWalletChangeFeature />
    </StakeSheet>
  );
}
