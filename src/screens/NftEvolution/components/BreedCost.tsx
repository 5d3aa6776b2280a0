import { CardFeatureInfo } from '@/components/controls/CardFeatureInfo/CardFeatureInfo';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { useTexts } from '@/i18n/useTexts';
import { Coin } from '@/utils/coins';

/** What breeding costs; the price itself once the pair is known. */
export function BreedCost({ price }: { price?: string }) {
  const { t } = useTexts();
  return (
    <CardFeatureInfo
      icon={<CoinIcon slug={Coin.vzlv} size={48} />}
      title={t('HomeScreen.NftEvolution.breedCost.title', { amount: price ? ` = ${price}` : '' })}
      text={t('HomeScreen.NftEvolution.breedCost.text')}
      warningText={t('HomeScreen.NftEvolution.breedCost.alert')}
    />
  );
}
