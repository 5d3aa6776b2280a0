import type { StyleProp, ViewStyle } from 'react-native';
import { CardFeatureInfo } from '@/components/controls/CardFeatureInfo/CardFeatureInfo';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { useTexts } from '@/i18n/useTexts';
import { useRates } from '@/providers/WalletProvider/WalletProvider';
import { Coin } from '@/utils/coins';

/** One coin of the wallet is one of the gaming balance, and this is what it's worth. */
export function GamingWalletChangeFeature({ customStyles }: { customStyles?: StyleProp<ViewStyle> }) {
  const { t } = useTexts();
  const { priceInUsd } = useRates();
  return (
    <CardFeatureInfo
      title={`1 ${Coin.zlv} = 1 ${Coin.vzlv} ≈ ${priceInUsd(Coin.zlv, '1')}$`}
      text={t('wallet.gaming.gamingWalletChangeFeatureText')}
      icon={<CoinIcon slug={Coin.vzlv} size={48} />}
      containerStyle={customStyles}
    />
  );
}
