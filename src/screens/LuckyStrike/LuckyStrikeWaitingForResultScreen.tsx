import { StyleSheet, View } from 'react-native';
import { MYSTERY_GAMES } from '@/api/enums';
import { Animation } from '@/components/controls/Animation/Animation';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { ThemedSpinner } from '@/components/controls/ThemedSpinner/ThemedSpinner';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { PageScroll } from '@/components/frame/PageScroll/PageScroll';
import { RoundTimer } from '@/components/games/RoundTimer/RoundTimer';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { useHasPassed } from '@/hooks/useCountdown';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { gameOf } from '@/providers/MysteryGamesProvider/games';
import { scale, verticalScale } from '@/theme/scaling';
import { LuckyStrikeParticipants, LuckyStrikePricePool, LuckyStrikeTickets } from './components/InfoCards';
import { TicketsButton } from './components/TicketsButton';
import { useLuckyStrikeConfig } from './useLuckyStrikeConfig';
import { useWaitingForResult } from './useWaitingForResult';

const { color } = gameOf(MYSTERY_GAMES.luckyStrike);

/** Here a player with tickets sees a round come to its end. */
export function LuckyStrikeWaitingForResultScreen({
  route,
}: ScreenProps<typeof ROUTES.LUCKY_STRIKE_WAITING_FOR_RESULT>) {
  const { id, routeBack } = route.params;
  const { t } = useTexts();
  const { navigate, push } = useNavigation();
  const { maxTicketAmount, playersOf } = useLuckyStrikeConfig();
  const { round, numbers, isFailed, retry, end } = useWaitingForResult(id);
  const isOver = useHasPassed(round?.endDate);
  const count = numbers?.length ?? 0;
  const canAdd = !isOver && count > 0 && count < maxTicketAmount;
  return (
    <Page style={!isFailed && { backgroundColor: color }}>
      <NavigationBar backIcon="close" filled={false} isOneColor />
      {round && numbers ? (
        <>
          <PageScroll hasFoot={canAdd} contentContainerStyle={styles.content}>
            <View>
              <BlockHeader
                type="emptyState"
                emptyStateIcon={
                  <Animation animation="WaitingForOpponentLuckyStrike" isBusy={isOver} style={styles.animation} />
                }
                componentBetweenImageAndText={
                  <TicketsButton
                    numbers={numbers}
                    title={`${count}/${maxTicketAmount} ${t('general.KEYS.tickets')}`}
                    color={color}
                    onPress={() => push(ROUTES.LUCKY_STRIKE_USER_TICKETS_WAIT, { id, endDate: round.endDate })}
                  />
                }
                title={t('HomeScreen.LuckyStrike.LuckyStrikeWaitingForResult.title')}
                text={t('HomeScreen.LuckyStrike.LuckyStrikeWaitingForResult.text')}
                isOnlyWhite
                isBig
              />
            </View>
            <RoundTimer
              title={t('HomeScreen.LuckyStrike.LuckyStrikeTimerBlock.title')}
              text={t('HomeScreen.LuckyStrike.LuckyStrikeTimerBlock.text')}
              date={round.endDate}
              onEndOfTime={end}
            />
            <LuckyStrikePricePool type="opacity" amount={round.zlvAmountWei} />
            <LuckyStrikeParticipants
              type="opacity"
              text={playersOf(round).text}
              onViewAll={() => push(ROUTES.LUCKY_STRIKE_ALL_PARTICIPANTS, { id })}
            />
            {count > 0 && <LuckyStrikeTickets type="opacity" count={count} max={maxTicketAmount} />}
          </PageScroll>
          {canAdd && (
            <ButtonsBottom
              safe
              isOneColor
              buttonType="outline"
              title={t('general.BUTTONS.purchaseMore')}
              onPress={() => navigate(routeBack, { game: id })}
              containerStyle={{ backgroundColor: 'transparent' }}
            />
          )}
        </>
      ) : isFailed ? (
        <LoadFailed fullPage onRetry={retry} />
      ) : (
        <ThemedSpinner loading size="large" color="white" containerStyle={styles.busy} />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: verticalScale(16), paddingHorizontal: scale(20) },
  animation: { width: 230 },
  busy: { flex: 1, justifyContent: 'center' },
});
