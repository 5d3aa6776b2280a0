import Rooms from '@assets/scenes/games-vacant-rooms.svg';
import type { StyleProp, ViewStyle } from 'react-native';
import { GamesStatsRow } from '@/components/games/GamesStatsInfoCard/GamesStatsInfoCard';
import { usePool } from '@/components/games/GamesStatsInfoCard/usePool';
import { useTexts } from '@/i18n/useTexts';
import { statisticsFormatter } from '@/utils/numbers';
import type { DuelRules } from './duel';

type Props = {
  rules: DuelRules | null;
  /** For a plain page. */
  onLight?: boolean;
  customStyle?: StyleProp<ViewStyle>;
};

/** How many players wait for an opponent, and what they have staked. */
export function GamesFeatures({ rules, onLight, customStyle }: Props) {
  const { t } = useTexts();
  const pool = usePool(rules?.totalPricePoolZlvAmountWei);
  return (
    <GamesStatsRow
      onLight={onLight}
      containerStyle={customStyle}
      cards={[
        {
          title: t('HomeScreen.GamesFeatures.orders'),
          icon: <Rooms />,
          amount: statisticsFormatter(rules?.activeGamesCount ?? 0),
        },
        { title: t('HomeScreen.GamesFeatures.prizePool'), ...pool },
      ]}
    />
  );
}
