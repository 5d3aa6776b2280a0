import { GamingWalletChangeFeature } from '@/components/PvpBonus/GamingWalletChangeFeature';
import { ModalPvpBonusFreePet } from '@/components/PvpBonus/ModalPvpBonusFreePet';
import { PvpBonusBanner } from '@/components/PvpBonus/PvpBonusBanner';
import { useVisibleHook } from '@/hooks/useVisibleHook';

export default function PvpBonuses() {
  const { isVisible, open, close } = useVisibleHook();
  return (
    <>
      <PvpBonusBanner onButtonPress={open} />
      <GamingWalletChangeFeature />
      <ModalPvpBonusFreePet isVisible={isVisible} onPress={close} onClose={close} />
    </>
  );
}
