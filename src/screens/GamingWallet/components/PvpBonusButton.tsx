import Picture from '@assets/scenes/pvp-bonus-chip.svg';
import { Button } from '@/components/controls/Button/Button';
import { ModalPvpBonus } from '@/components/payment/PvpBonus/ModalPvpBonus';
import { ModalPvpBonusFreePet } from '@/components/payment/PvpBonus/ModalPvpBonusFreePet';
import { useNavigation } from '@/hooks/useNavigation';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { useRates } from '@/providers/WalletProvider/WalletProvider';
import { valueFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';

/** What the day's games against others will give on top, as far as it's known. */
export function PvpBonusButton({ zlvAmountWei }: { zlvAmountWei: string | undefined }) {
  const { t } = useTexts();
  const { priceInUsd } = useRates();
  const { isFreePets } = usePlay();
  const { navigate, navigateToMint } = useNavigation();
  const { isVisible, open, close } = useVisibleHook();
  const hasBonus = !!zlvAmountWei && zlvAmountWei !== '0';
  const Sheet = isFreePets ? ModalPvpBonusFreePet : ModalPvpBonus;
  return (
    <>
      <Button
        type="outline"
        size="sm"
        debouncedPress
        icon={<Picture width={20} height={20} />}
        title={hasBonus ? `≈ ${priceInUsd(Coin.zlv, valueFromWei(zlvAmountWei))} $` : t('pvpBonus.cardButton')}
        onPress={open}
      />
      <Sheet
        isVisible={isVisible}
        onClose={close}
        onPress={() => {
          close();
          if (isFreePets) navigateToMint();
          else navigate(ROUTES.HOME);
        }}
      />
    </>
  );
}
