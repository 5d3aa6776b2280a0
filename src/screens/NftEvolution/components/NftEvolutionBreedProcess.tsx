import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { MYSTERY_GAMES } from '@/api/enums';
import { FadingScrollView } from '@/components/controls/FadingScrollView/FadingScrollView';
import { Page } from '@/components/frame/Page/Page';
import { EmptyStateTextAnimated } from '@/components/games/GameLoading/EmptyStateTextAnimated';
import { useVibration } from '@/hooks/useHaptic';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { gameOf } from '@/providers/MysteryGamesProvider/games';
import { scale, verticalScale } from '@/theme/scaling';
import { usePair } from '../usePair';
import { BreedingAnimatedCards } from './BreedingAnimatedCards';
import { BreedingStages, STAGES } from './BreedingStages';

const { color } = gameOf(MYSTERY_GAMES.nftEvolution);

/** Covers the checkout while the server breeds. The last stage runs on until there is something to show. */
export function NftEvolutionBreedProcess({ bredId }: { bredId: string | undefined }) {
  const { t } = useTexts();
  const { replace, isFocused } = useNavigation();
  const { vibrate } = useVibration();
  const { first, second } = usePair();
  const [step, setStep] = useState(0);
  const isLast = step >= STAGES.length - 1;

  const goOn = useEffectEvent(() => {
    setStep(step + 1);
    if (!isLast || !bredId || !isFocused()) return;
    vibrate();
    replace(ROUTES.NFT_EVOLUTION_SUCCESS, { id: bredId, isNew: true });
  });
  useEffect(() => {
    const timer = setTimeout(() => goOn(), STAGES[Math.min(step, STAGES.length - 1)]);
    return () => clearTimeout(timer);
  }, [step]);

  return (
    <Page style={{ backgroundColor: color }}>
      <FadingScrollView contentContainerStyle={styles.content}>
        <EmptyStateTextAnimated
          isLoading
          emptyStateIcon={<BreedingAnimatedCards parents={[first, second]} isSwinging />}
          staticTitle={t('HomeScreen.NftEvolution.NftEvolutionCheckout.loading.title')}
          loadingTitle="..."
          text={t('HomeScreen.NftEvolution.NftEvolutionCheckout.loading.text')}
          backgroundColor={color}
        />
        <BreedingStages step={step} />
      </FadingScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: verticalScale(32),
    paddingHorizontal: scale(20),
    paddingVertical: verticalScale(32),
  },
});
