import Clock from '@assets/icons/tag-time.svg';
import Participants from '@assets/scenes/games-participants.svg';
import { StyleSheet, View } from 'react-native';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { DecorativeTag } from '@/components/games/DecorativeTag/DecorativeTag';
import { RoundCard } from '@/components/games/RoundCard/RoundCard';
import type { RoundChoice } from '@/components/games/RoundsPage/useRoundChoice';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { useNavigation } from '@/hooks/useNavigation';
import { useTimer } from '@/hooks/useTimer';
import { useTexts } from '@/i18n/useTexts';
import { type LuckyStrikeTab, ROUTES } from '@/navigation/routes';
import type { LuckyStrikeRound } from '@/providers/MysteryGamesProvider/rounds';
import { themePalettes } from '@/theme/palettes';
import { verticalScale } from '@/theme/scaling';
import { balanceFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { useLuckyStrikeConfig } from '../useLuckyStrikeConfig';

type Props = {
  choice: RoundChoice<LuckyStrikeRound>;
  /** The tab that shows them. */
  tab: LuckyStrikeTab;
  /** They stand in the sheet of that tab. */
  isInSheet?: boolean;
  /** Called a second after a round has ended. */
  onEndTime?: () => void;
};

/** The open rounds, one under the other. */
export function LuckyStrikeSlots({ choice, ...slot }: Props) {
  const { rules } = useLuckyStrikeConfig();
  // Without them every round would look full.
  if (!rules.data) return rules.isFailed ? <LoadFailed isSmall onRetry={rules.reload} /> : <LoadingComponent />;
  return (
    <View style={styles.list}>
      {choice.items?.map(round => (
        <LuckyStrikeSlot key={round.id} round={round} choice={choice} {...slot} />
      ))}
    </View>
  );
}

function LuckyStrikeSlot({ round, choice, tab, isInSheet, onEndTime }: Props & { round: LuckyStrikeRound }) {
  const { t } = useTexts();
  const { push } = useNavigation();
  const { timeText } = useTimer({ endOfTime: round.endDate, onEndTime });
  const { maxTicketAmount, playersOf } = useLuckyStrikeConfig();
  const { isReloading, choose, sheet } = choice;
  const { id, boughtTickets, texts, styles: look } = round;
  const players = playersOf(round);
  const canBuyMore = boughtTickets < maxTicketAmount;
  const isSoldOut = players.isFull && !boughtTickets;

  const title = () => {
    if (boughtTickets) return t('general.BUTTONS.purchaseMore');
    return t(isSoldOut ? 'HomeScreen.LuckyStrike.soldOut' : 'HomeScreen.LuckyStrike.purchaseTicket');
  };
  const showPlayers = () => (isInSheet ? sheet.leaveFor : push)(ROUTES.LUCKY_STRIKE_ALL_PARTICIPANTS, { id });
  return (
    <RoundCard
      title={texts.title}
      text={texts.text}
      backgroundColor={look.backgroundColor}
      imageUrl={look.imageUrl}
      tags={
        <>
          <DecorativeTag icon={<Clock width={20} height={20} color={WHITE} />} title={timeText} />
          <DecorativeTag
            icon={<CoinIcon slug={Coin.vzlv} size={20} />}
            title={balanceFromWei(round.zlvAmountWei).valueShort}
          />
          <DecorativeTag
            icon={<Participants width={20} height={20} />}
            title={players.text}
            filled={players.isFull}
            onPress={round.userCount ? () => void showPlayers() : undefined}
          />
        </>
      }
      loading={isReloading}
      stake={canBuyMore ? { title: title(), disabled: isSoldOut, onPress: () => choose(round) } : undefined}
      view={
        boughtTickets
          ? {
              title: canBuyMore
                ? t('general.BUTTONS.view')
                : `${boughtTickets} / ${maxTicketAmount} ${t('HomeScreen.LuckyStrike.ticketsGrabbed')}`,
              onPress() {
                sheet.close();
                push(ROUTES.LUCKY_STRIKE_WAITING_FOR_RESULT, { id, routeBack: tab });
              },
            }
          : undefined
      }
    />
  );
}

const WHITE = themePalettes.light.text.onLight;

const styles = StyleSheet.create({ list: { gap: verticalScale(16) } });
