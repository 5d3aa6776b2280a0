/*
 * Shows the pieces that explain a game: a two-step tooltip, an animated loading text and a
 * step-by-step explainer. The tooltip is the only part with state; the other two are built from
 * constants, translations and a game's colour.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { GameExplainer } from '@/components/games/GameExplainer/GameExplainer';
import { EmptyStateTextAnimated } from '@/components/games/GameLoading/EmptyStateTextAnimated';
import { GuideTooltipContent, TooltipOnBoarding } from '@/components/games/Onboarding/TooltipOnBoarding';
import { useTexts } from '@/i18n/useTexts';
import { gameOf } from '@/providers/MysteryGamesProvider/games';
import { Sample } from '../Sample';

/**
 * Each name is put into two translation keys, so stepOne yields a title from stepOne.title and a
 * text from stepOne.text. The order here is the order of the steps.
 */
const STEPS = ['stepOne', 'stepTwo', 'stepThree'] as const;
/**
 * Defined outside the screen so that it stays the same component between renders; created inside,
 * it would be a new type each time and React would remount the picture.
 */
const Picture = () => <ImageZolvard type="happy" size="big" />;

export default function GameExplainers() {
  const { t } = useTexts();
  // 0 means closed, 1 and 2 are the hints. The button sets 1, the first hint's action sets 2, and
  // closing returns to 0. At 2 the action is undefined, so there is no step past maxHints.
  const [tip, setTip] = useState(0);
  // One colour goes to both the wrapping view and the animated text, so the two backgrounds match.
  const { color } = gameOf('MysteriousLikes');
  return (
    <>
      <Sample name="tips">
        <TooltipOnBoarding
          isVisible={tip > 0}
          onClose={() => setTip(0)}
          placement="bottom"
          content={
            <GuideTooltipContent
              text={t(`HomeScreen.MysteryLikes.MysteryLikesSelectRange.${tip === 2 ? 'tooltip2' : 'tooltip1'}`)}
              hint={tip}
              maxHints={2}
              action={tip === 1 ? () => setTip(2) : undefined}
            />
          }
        >
          <Button size="md" type="outline" title={t('general.howItWorks')} onPress={() => setTip(1)} />
        </TooltipOnBoarding>
      </Sample>
      <Sample name="before a game">
        <View style={{ marginHorizontal: -20, padding: 20, backgroundColor: color }}>
          <EmptyStateTextAnimated
            isLoading
            animationName="joinGame"
            staticTitle={t('HomeScreen.MysteryLikes.MysteryLikesLoadingScreen.prepare.title')}
            text={t('HomeScreen.MysteryLikes.MysteryLikesLoadingScreen.prepare.text')}
            backgroundColor={color}
          />
        </View>
      </Sample>
      <Sample name="how a game works">
        <View style={{ height: 700, marginHorizontal: -20 }}>
          <GameExplainer
            type="LuckyStrike"
            steps={STEPS.map(step => ({
              Picture,
              title: t(`HomeScreen.LuckyStrike.LuckyStrikeHowItWorks.${step}.title`),
              text: t(`HomeScreen.LuckyStrike.LuckyStrikeHowItWorks.${step}.text`),
            }))}
          />
        </View>
      </Sample>
    </>
  );
}
