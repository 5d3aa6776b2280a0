/*
 * Shows two prize reveals and two tables of chances. Each reveal has its own visibility hook,
 * opened by a button and closed by the reveal itself, so one does not affect the other. The tables
 * are built on the spot from short lists of ranks and prizes.
 */
import { View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { ChancesTable } from '@/components/games/ChancesTable/ChancesTable';
import { PrizeReveal } from '@/components/games/PrizeReveal/PrizeReveal';
import { RankIcon } from '@/components/pets/RankIcon/RankIcon';
import { useRankTitle } from '@/hooks/useRankTitle';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { gameOf } from '@/providers/MysteryGamesProvider/games';
import { Sample } from '../Sample';

/**
 * In the first table the index joins a rank to its chance: common 87.5, uncommon 12.5, rare 0. The
 * two lists must keep the same length and order, or a row gets undefined or another rank's chance.
 * The zero shows how a row looks with no chance at all.
 */
export default function GamePrizes() {
  const { t } = useTexts();
  const rankTitle = useRankTitle();
  const rank = useVisibleHook();
  // The coin reveal also has a details button, which calls the same close as onClose; the rank
  // reveal has no such button.
  const coin = useVisibleHook();
  return (
    <>
      <Sample name="prizes" row>
        <Button size="md" title={rankTitle('rare')} onPress={rank.open} />
        <Button size="md" title="100 VZLV" onPress={coin.open} />
        <PrizeReveal isVisible={rank.isVisible} onClose={rank.close} label={rankTitle('rare')}>
          <RankIcon slug="rare" size={150} />
        </PrizeReveal>
        <PrizeReveal
          isVisible={coin.isVisible}
          onClose={coin.close}
          label="100 VZLV"
          button={{ title: t('general.BUTTONS.viewDetails'), onPress: coin.close }}
        >
          <CoinIcon slug="VZLV" size={150} />
        </PrizeReveal>
      </Sample>
      <Sample name="chances">
        <ChancesTable
          title={t('HomeScreen.NftEvolution.NftEvolutionCheckout.title')}
          text={t('HomeScreen.NftEvolution.NftEvolutionCheckout.text')}
          heading={t('general.KEYS.ranks')}
          rows={['common', 'uncommon', 'rare'].map((slug, index) => ({
            picture: <RankIcon slug={slug} size={32} />,
            text: rankTitle(slug),
            chance: [87.5, 12.5, 0][index],
          }))}
        />
        <View style={{ padding: 12, backgroundColor: gameOf('QuantumSpin').color }}>
          <ChancesTable
            type="opacity"
            heading={t('general.KEYS.prizes')}
            rows={['100 VZLV', '1.5K VZLV'].map(text => ({
              picture: <CoinIcon slug="VZLV" size={32} />,
              text,
              chance: 50,
            }))}
          />
        </View>
      </Sample>
    </>
  );
}
