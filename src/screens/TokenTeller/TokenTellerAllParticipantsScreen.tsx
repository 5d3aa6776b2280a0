import { GET_TOKENTELLER_PARTICIPANTS } from '@/api/documents/rounds';
import { EmptyList } from '@/components/controls/EmptyList/EmptyList';
import { ModalPage } from '@/components/frame/ModalPage/ModalPage';
import { GameRow } from '@/components/games/GameRow/GameRow';
import { ParticipantsStats } from '@/components/games/ParticipantsStats/ParticipantsStats';
import { List } from '@/components/lists/List/List';
import { useNavigationListeners } from '@/hooks/useNavigationListeners';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { useRecord } from '@/providers/loaders/useRecord';
import { scale, verticalScale } from '@/theme/scaling';
import type { Direction } from './positions';

/** What everybody has staked in a round, and on what. */
export function TokenTellerAllParticipantsScreen({ route }: ScreenProps<typeof ROUTES.TOKEN_TELLER_ALL_PARTICIPANTS>) {
  const { t } = useTexts();
  const { data, ...loader } = useRecord(GET_TOKENTELLER_PARTICIPANTS, { gameId: route.params.id });
  const round = data?.tokentellerGameParticipants;
  useNavigationListeners();
  return (
    <ModalPage title={t('HomeScreen.LuckyStrike.keys.participants')}>
      <List
        source={loader}
        items={round && (round.participants ?? [])}
        canRefresh={false}
        HeaderComponent={
          round ? <ParticipantsStats poolWei={round.zlvAmountWei} count={String(round.userCount)} /> : null
        }
        renderItem={({ item }) => (
          <GameRow
            player={{ name: item.username, imageUrl: item.avatarUrl }}
            text={`${t('HomeScreen.Tokenteller.priceDirection')}: ${t(`HomeScreen.Tokenteller.${item.direction as Direction}`)}`}
            amountWei={item.zlvAmountWei}
            containerStyle={{ marginTop: verticalScale(12) }}
          />
        )}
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
