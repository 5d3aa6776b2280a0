import Picture from '@assets/scenes/nft-evolution-confirm.svg';
import { StyleSheet, View } from 'react-native';
import { MYSTERY_GAMES } from '@/api/enums';
import { AlertCard } from '@/components/controls/AlertCard/AlertCard';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { ChancesTable } from '@/components/games/ChancesTable/ChancesTable';
import { GamePage } from '@/components/games/GamePage/GamePage';
import { GamesNavigation } from '@/components/games/GamesNavigation/GamesNavigation';
import { StakeQuestion } from '@/components/games/Stake/StakeQuestion';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { PullToRefresh } from '@/components/lists/PullToRefresh/PullToRefresh';
import { ModalAiInfo } from '@/components/pets/ModalAiInfo/ModalAiInfo';
import { RankIcon } from '@/components/pets/RankIcon/RankIcon';
import { useAIInfo } from '@/hooks/useAIInfo';
import { useRankTitle } from '@/hooks/useRankTitle';
import { useTexts } from '@/i18n/useTexts';
import { scale, verticalScale } from '@/theme/scaling';
import { balanceFromWei, UNKNOWN } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { priceString } from '@/utils/prices';
import { BreedCost } from './components/BreedCost';
import { NftEvolutionBreedProcess } from './components/NftEvolutionBreedProcess';
import { NftEvolutionSelectPetsBlock } from './components/NftEvolutionSelectPetsBlock';
import { useNftEvolutionCheckoutScreen } from './useNftEvolutionCheckoutScreen';

/** What the chosen pair can bring, and for how much. */
export function NftEvolutionCheckoutScreen() {
  const { t } = useTexts();
  const rankTitle = useRankTitle();
  const aiInfo = useAIInfo();
  const { stats, chances, stake, aiOverload, bredId, isBreeding } = useNftEvolutionCheckoutScreen();
  const isPriced = stake.priceWei !== undefined;
  const price = priceString(isPriced ? balanceFromWei(stake.priceWei).valueShort : UNKNOWN, Coin.vzlv);
  return (
    <>
      <GamePage header={<GamesNavigation type={MYSTERY_GAMES.nftEvolution} />} style={isBreeding && styles.hidden}>
        <PullToRefresh
          canRefresh={false}
          renderItem={() => (
            <View style={styles.content}>
              <NftEvolutionSelectPetsBlock disabled />
              {!isPriced && !stats.isLoading && <LoadFailed isSmall onRetry={stats.reload} />}
              {chances && (
                <ChancesTable
                  title={t('HomeScreen.NftEvolution.NftEvolutionCheckout.title')}
                  text={t('HomeScreen.NftEvolution.NftEvolutionCheckout.text')}
                  heading={t('general.KEYS.ranks')}
                  rows={chances.map(({ rankId, winChance }) => ({
                    picture: <RankIcon slug={rankId} size={32} />,
                    text: rankTitle(rankId),
                    chance: winChance,
                  }))}
                />
              )}
              <BreedCost price={isPriced ? price : undefined} />
            </View>
          )}
        />
        <ButtonsBottom
          safe
          title={t('HomeScreen.NftEvolution.NftEvolutionCheckout.button', { amount: price })}
          disabled={!isPriced}
          onPress={stake.open}
        />
      </GamePage>
      <StakeQuestion
        stake={stake}
        picture={<Picture />}
        title={t('HomeScreen.NftEvolution.ConfirmBreedModal.title')}
        text={t('HomeScreen.NftEvolution.ConfirmBreedModal.text')}
        notice={<AlertCard text={t('HomeScreen.NftEvolution.breedCost.alert')} />}
        button={t('general.BUTTONS.start')}
      />
      {isBreeding && <NftEvolutionBreedProcess bredId={bredId} />}
      <ModalAiInfo {...aiInfo} isVisible={aiOverload.isVisible} onClose={aiOverload.close} />
    </>
  );
}

const styles = StyleSheet.create({
  hidden: { display: 'none' },
  content: { gap: verticalScale(16), paddingHorizontal: scale(20), paddingVertical: verticalScale(20) },
});
