import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { noteChange } from '@/api/requests';
import { FadingScrollView } from '@/components/controls/FadingScrollView/FadingScrollView';
import { Page } from '@/components/frame/Page/Page';
import { GamesHistoryButtons } from '@/components/games/GamesHistoryButtons/GamesHistoryButtons';
import { useIsInFront } from '@/hooks/useIsInFront';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { gameOf } from '@/providers/MysteryGamesProvider/games';
import { scale, verticalScale } from '@/theme/scaling';
import { type GameWithResult, type Outcome, ResultHeader } from './ResultHeader';

export const outcomeColors: Record<Outcome, string> = {
  Won: '#6BC79B',
  Lost: '#D5A881',
  Draw: '#C086EA',
  Refund: '#C086EA',
  WaitingForOpponent: '#F08975',
};

type Props = {
  type: GameWithResult;
  status: Outcome;
  prizeWei: string;
  /** Opens on the details: for who looks back at a game. */
  force?: boolean;
  /** Brings "Try Again" onto the cover, in place of the way to more games. */
  onRetry?: () => void;
  loading?: boolean;
  /** On the cover, between the animation and the title. */
  coverComponent?: ReactNode;
  /** The details. Without them, the cover stays and leads to the history. */
  children?: ReactNode;
  /** Called before the player goes on to other games. */
  onLeave?: () => void;
};

/** How a game has ended: a cover in the colour of the outcome, with the details under it. It's left by its buttons. */
export function GameResult({
  type,
  status,
  prizeWei,
  force = false,
  onRetry,
  loading = false,
  coverComponent,
  children,
  onLeave,
}: Props) {
  const { t } = useTexts();
  const { navigate, blockHardwareBack } = useNavigation();
  const { safeTop } = useDimensions();
  const [isCovered, setIsCovered] = useState(!force || !children);
  const isInFront = useIsInFront();
  const block = useEffectEvent(blockHardwareBack);
  useEffect(() => (isInFront ? block() : undefined), [isInFront]);
  // Balances, lists and histories are no longer what they were.
  useEffect(noteChange, []);

  const { main, history = main } = gameOf(type);
  const leaveFor = (route: typeof main) => () => {
    onLeave?.();
    navigate(route);
  };
  const paddingTop = verticalScale(safeTop + 32);
  return (
    <Page>
      {children && (
        // What it has to load comes while the cover shows; nothing of it can be reached or heard before.
        <View style={[styles.whole, isCovered && styles.hidden]}>
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={[styles.details, { paddingTop }]}>
            <View>
              <ResultHeader type={type} status={status} prizeWei={prizeWei} />
            </View>
            {children}
          </ScrollView>
          <GamesHistoryButtons firstButtonAction={leaveFor(main)} secondButtonAction={leaveFor(history)} />
        </View>
      )}
      {isCovered && (
        <View style={[styles.whole, { backgroundColor: outcomeColors[status] }]}>
          <FadingScrollView contentContainerStyle={[styles.cover, { paddingTop }]}>
            <ResultHeader type={type} status={status} prizeWei={prizeWei} isBig>
              {coverComponent}
            </ResultHeader>
          </FadingScrollView>
          <GamesHistoryButtons
            isOneTheme
            white
            loading={loading}
            firstButtonType="outline"
            firstButtonTitle={onRetry && t('general.BUTTONS.tryAgain')}
            firstButtonAction={onRetry ?? leaveFor(main)}
            secondButtonTitle={children ? t('general.BUTTONS.viewStatistics') : undefined}
            secondButtonAction={children ? () => setIsCovered(false) : leaveFor(history)}
          />
        </View>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  hidden: { display: 'none' },
  details: { gap: verticalScale(20), paddingHorizontal: scale(20), paddingBottom: verticalScale(20) },
  cover: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: scale(20), paddingBottom: verticalScale(20) },
});
