import Participants from '@assets/scenes/games-participants.svg';
import type { StyleProp, ViewStyle } from 'react-native';
import { GamesStatsRow } from '@/components/games/GamesStatsInfoCard/GamesStatsInfoCard';
import { usePool } from '@/components/games/GamesStatsInfoCard/usePool';
import { useTexts } from '@/i18n/useTexts';

type Props = {
  poolWei: string | null | undefined;
  /** As the player reads it: "12" or "12/50". */
  count: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** What players have staked in a round, and how many they are; stands above a list of them. */
export function ParticipantsStats({ poolWei, count, containerStyle }: Props) {
  const { t } = useTexts();
  const { usd, ...pool } = usePool(poolWei);
  return (
    <GamesStatsRow
      onLight
      cards={[
        { ...pool, title: `≈ ${usd} $` },
        {
          icon: <Participants width={32} height={32} />,
          amount: count,
          title: t('HomeScreen.LuckyStrike.keys.participants'),
        },
      ]}
      containerStyle={containerStyle}
    />
  );
}
