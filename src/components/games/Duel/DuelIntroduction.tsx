import { GameExplainer, GameWelcome } from '@/components/games/GameExplainer/GameExplainer';
import { useTexts } from '@/i18n/useTexts';
import { verticalScale } from '@/theme/scaling';
import type { Duel } from './duel';
import { GamesFeatures } from './GamesFeatures';
import { useDuelRules } from './useDuelRules';

const names = ['stepOne', 'stepTwo', 'stepThree'] as const;

function useIntroduction(duel: Duel) {
  const { t } = useTexts();
  const { rules } = useDuelRules(duel);
  const { pictures, text } = duel.steps;
  return {
    type: duel.id,
    steps: names.map((name, index) => ({
      Picture: pictures[index]!,
      title: t(`${text}.${name}.title`),
      text: t(`${text}.${name}.text`, { gamesAmount: rules?.roundsCount }),
    })),
    children: <GamesFeatures rules={rules} customStyle={{ marginTop: verticalScale(20) }} />,
  };
}

export const DuelWelcome = ({ duel }: { duel: Duel }) => <GameWelcome {...useIntroduction(duel)} />;
export const DuelExplainer = ({ duel }: { duel: Duel }) => <GameExplainer {...useIntroduction(duel)} />;
