import Down from '@assets/scenes/token-teller-down.svg';
import Up from '@assets/scenes/token-teller-up.svg';
import { StyleSheet, View } from 'react-native';
import { Animation } from '@/components/controls/Animation/Animation';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { Button } from '@/components/controls/Button/Button';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { ThemedSpinner } from '@/components/controls/ThemedSpinner/ThemedSpinner';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { PageScroll } from '@/components/frame/PageScroll/PageScroll';
import { RoundTimer } from '@/components/games/RoundTimer/RoundTimer';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { useNavigation } from '@/hooks/useNavigation';
import { useTimer } from '@/hooks/useTimer';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { FigureCards } from './components/Figures';
import { PriceCard } from './components/PriceCard';
import { usePositionText } from './positions';
import { useWaitingForResult } from './useWaitingForResult';

const colors = { Pending: '#8099FF', Closed: '#F08975' };
/** So long before the end of a phase the player is kept, and nobody stakes any more. */
const LAST_SECONDS = 5;

/** Here a player sees a round start, and end. */
export function TokenTellerWaitingForResultScreen({
  route,
}: ScreenProps<typeof ROUTES.TOKEN_TELLER_WAITING_FOR_RESULT>) {
  const { id } = route.params;
  const { t } = useTexts();
  const { navigate, push } = useNavigation();
  const positionText = usePositionText();
  const { round, isOver, isFailed, retry, ended, endPhase } = useWaitingForResult(id);
  const { secondsLeft } = useTimer({ endOfTime: round?.endDate });
  const text = 'HomeScreen.Tokenteller';
  if (!round) {
    return (
      <Page>
        <NavigationBar backIcon="close" filled={false} />
        {isFailed ? (
          <LoadFailed fullPage onRetry={retry} />
        ) : (
          <ThemedSpinner loading size="large" containerStyle={styles.busy} />
        )}
      </Page>
    );
  }
  const { status, endDate, predictedDirection } = round;
  const isPending = status === 'Pending';
  const isEnding = secondsLeft <= LAST_SECONDS;
  const canAdd = isPending && !isEnding;
  const position = positionText(round);
  const isUp = predictedDirection === 'Up';
  const Picture = isUp ? Up : Down;
  return (
    <Page style={{ backgroundColor: isPending ? colors.Pending : colors.Closed }}>
      <NavigationBar backIcon="close" filled={false} isOneColor isBackDisabled={isEnding && ended.date !== endDate} />
      <PageScroll hasFoot={canAdd} contentContainerStyle={styles.content}>
        <View>
          <BlockHeader
            type="emptyState"
            emptyStateIcon={<Animation animation="TokenTellerRoundComing" isBusy={isOver} style={styles.animation} />}
            componentBetweenImageAndText={
              position && (
                <Button
                  type="outline"
                  size="md"
                  isOneColor
                  disabledWithoutChangeStyles
                  icon={<Picture width={24} height={24} />}
                  title={position}
                  textStyles={{ color: isUp ? accent : critical }}
                  containerStyle={styles.position}
                />
              )
            }
            title={round.title}
            text={round.text}
            isOnlyWhite
            isBig
          />
        </View>
        <RoundTimer
          key={`${endDate} ${ended.turn}`}
          title={
            status === 'Pending' || status === 'Closed' ? t(`${text}.TokenTellerTimerBlock.${status}.title`) : undefined
          }
          date={endDate}
          onEndOfTime={() => endPhase(endDate)}
        />
        <PriceCard isOnColor round={round} />
        <FigureCards isOnColor round={round} onViewAll={() => push(ROUTES.TOKEN_TELLER_ALL_PARTICIPANTS, { id })} />
      </PageScroll>
      {canAdd && (
        <ButtonsBottom
          safe
          isOneColor
          buttonType="outline"
          title={t(`${text}.addMoreTokens`)}
          onPress={() => navigate(ROUTES.TOKEN_TELLER_MAIN, { game: id })}
          containerStyle={{ backgroundColor: 'transparent' }}
        />
      )}
    </Page>
  );
}

const { accent, critical } = themePalettes.light.text;

const styles = StyleSheet.create({
  content: { gap: verticalScale(16), paddingHorizontal: scale(20) },
  animation: { width: 250 },
  position: { alignSelf: 'center', marginBottom: verticalScale(24) },
  busy: { flex: 1, justifyContent: 'center' },
});
