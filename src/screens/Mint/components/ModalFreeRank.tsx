import type { Rank } from '@/api/types';
import { Animation } from '@/components/controls/Animation/Animation';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { useTexts } from '@/i18n/useTexts';
import { useRates } from '@/providers/WalletProvider/WalletProvider';
import { stylesAnimation } from '@/theme/styles';
import { balanceFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';

type Props = {
  isVisible: boolean;
  highestRank: Rank | undefined;
  actionFirst: () => void;
  actionSecond: () => void;
  close: () => void;
};

/** Offers the bonus of the highest rank to who is about to take the free one. */
export function ModalFreeRank({ isVisible, highestRank, actionFirst, actionSecond, close }: Props) {
  const { t } = useTexts();
  const { priceInUsd } = useRates();
  if (!highestRank?.mintBonus) return null;
  const amount = balanceFromWei(highestRank.mintBonus.zlvpAmountWei).valueLong;
  return (
    <CustomModal
      isVisible={isVisible}
      icon={<Animation animation="cry" style={stylesAnimation()} />}
      titleText={t('modal.ModalFreeRank.title')}
      infoText={t('modal.ModalFreeRank.text', { amount, dollarValue: priceInUsd(Coin.zlvp, amount) })}
      firstButtonText={t('modal.ModalFreeRank.highest')}
      onFirstButtonClick={actionFirst}
      secondButtonText={t('modal.ModalFreeRank.proceed')}
      onSecondButtonClick={actionSecond}
      onRequestClose={close}
    />
  );
}
