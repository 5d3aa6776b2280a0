import { GET_TOKENTELLER_PARTICIPANTS } from '@/api/documents/rounds';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { GameRow } from '@/components/games/GameRow/GameRow';
import { ParticipantsPage } from '@/components/games/ParticipantsStats/ParticipantsPage';
import { ParticipantsStats } from '@/components/games/ParticipantsStats/ParticipantsStats';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { useRecord } from '@/providers/loaders/useRecord';
import { verticalScale } from '@/theme/scaling';
import type { Direction } from './positions';

/** What everybody has staked in a round, and on what. */
export function TokenTellerAllParticipantsScreen({ route }: ScreenProps<typeof ROUTES.TOKEN_TELLER_ALL_PARTICIPANTS>) {
  const { t } = useTexts();
  const { data, ...loader } = useRecord(GET_TOKENTELLER_PARTICIPANTS, { gameId: route.params.id });
  const round = data?.tokentellerGameParticipants;
  return (
    <ParticipantsPage
      source={loader}
      items={round && (round.participants ?? [])}
      stats={round && <ParticipantsStats poolWei={round.zlvAmountWei} count={String(round.userCount)} />}
      renderItem={({ item }) => (
        <GameRow
          player={{ name: item.username, imageUrl: item.avatarUrl }}
          text={
            <TypoText type="SUBHEAD_LITTLE_SEMIBOLD">
              {t('HomeScreen.Tokenteller.priceDirection')}:{' '}
              <TypoText type="SUBHEAD_LITTLE_BOLD">
                {t(`HomeScreen.Tokenteller.${item.direction as Direction}`)}
              </TypoText>
            </TypoText>
          }
          amountWei={item.zlvAmountWei}
          containerStyle={{ marginTop: verticalScale(12) }}
        />
      )}
    />
  );
}
