import { EmptyList } from '@/components/controls/EmptyList/EmptyList';
import { ModalPage } from '@/components/frame/ModalPage/ModalPage';
import { List } from '@/components/lists/List/List';
import { useNavigationListeners } from '@/hooks/useNavigationListeners';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { scale, verticalScale } from '@/theme/scaling';
import { LuckyStrikeParticipantItem, RoundStats, useParticipants } from './components/Participants';

/** Everybody who plays in a round. */
export function LuckyStrikeAllParticipantsScreen({ route }: ScreenProps<typeof ROUTES.LUCKY_STRIKE_ALL_PARTICIPANTS>) {
  const { t } = useTexts();
  const { round, ...participants } = useParticipants(route.params.id);
  useNavigationListeners();
  return (
    <ModalPage title={t('HomeScreen.LuckyStrike.keys.participants')}>
      <List
        source={participants}
        canRefresh={false}
        HeaderComponent={round ? <RoundStats round={round} /> : null}
        renderItem={({ item }) => <LuckyStrikeParticipantItem item={item} prize={round?.zlvAmountWei ?? '0'} />}
        EmptyComponent={
          <EmptyList
            withAnimation="cry"
            emptyTitle={t('general.errors.emptyErrorScreen.title')}
            emptyText={t('general.errors.emptyErrorScreen.text')}
          />
        }
        contentContainerStyle={{ paddingHorizontal: scale(20), paddingBottom: verticalScale(24) }}
      />
    </ModalPage>
  );
}
