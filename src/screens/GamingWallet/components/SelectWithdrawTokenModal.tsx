import Picture from '@assets/scenes/select-withdraw-token.svg';
import { StyleSheet, View } from 'react-native';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { ClickableCard } from '@/components/controls/ClickableCard/ClickableCard';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { ExplanationSheet } from '@/components/dialogs/ExplanationSheet/ExplanationSheet';
import { GamingWalletChangeFeature } from '@/components/payment/PvpBonus/GamingWalletChangeFeature';
import { useTexts } from '@/i18n/useTexts';
import { useRates } from '@/providers/WalletProvider/WalletProvider';
import { verticalScale } from '@/theme/scaling';
import { balanceFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  /** Of the gaming balance, in wei. */
  available: string | undefined;
  onConfirm: () => void;
};

/** The coins in which a withdrawal may arrive one day; today there is one. */
export function SelectWithdrawTokenModal({ isVisible, onClose, available, onConfirm }: Props) {
  const { t } = useTexts();
  const { priceInUsd, zlvToBNB, priceInBUSD } = useRates();
  const { value, valueLong } = balanceFromWei(available);
  const inBusd = priceInBUSD(Coin.bnb, zlvToBNB(value));
  const text = 'wallet.gaming.SelectWithdrawTokenModal';
  return (
    <ExplanationSheet
      isVisible={isVisible}
      closeModal={onClose}
      modalHeight={700}
      picture={<Picture />}
      title={t(`${text}.title`)}
      text={t(`${text}.text`)}
      buttons={<ButtonsBottom safe title={t(`${text}.button`)} onPress={onConfirm} />}
    >
      <View role="radiogroup" aria-label={t(`${text}.title`)} style={styles.coins}>
        <ClickableCard
          isSelected
          icon={<CoinIcon slug={Coin.zlv} size={32} />}
          iconNameText={Coin.zlv}
          title={valueLong}
          text={`≈ ${priceInUsd(Coin.zlv, value)}$`}
        />
        <ClickableCard
          isSelected={false}
          disabled
          icon={<CoinIcon slug={Coin.busd} size={32} />}
          iconNameText={Coin.busd}
          title={inBusd}
          text={`≈ ${priceInUsd(Coin.busd, inBusd)}$`}
        />
      </View>
      <GamingWalletChangeFeature />
    </ExplanationSheet>
  );
}

const styles = StyleSheet.create({ coins: { gap: verticalScale(12) } });
