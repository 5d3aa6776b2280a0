import Picture from '@assets/scenes/pvp-bonus-free-pet.svg';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { ExplanationSheet } from '@/components/dialogs/ExplanationSheet/ExplanationSheet';
import { useTexts } from '@/i18n/useTexts';
import { GamingWalletChangeFeature } from './GamingWalletChangeFeature';
import type { PvpBonusProps } from './ModalPvpBonus';

/** In place of the bonus, for players whose pets are all of the Free rank. */
export function ModalPvpBonusFreePet({ isVisible, onPress, onClose }: PvpBonusProps) {
  const { t } = useTexts();
  return (
    <ExplanationSheet
      isVisible={isVisible}
      closeModal={onClose}
      modalHeight="100%"
      picture={<Picture />}
      title={t('pvpBonus.pvpBonusModalFreePet.title')}
      text={t('pvpBonus.pvpBonusModalFreePet.text')}
      buttons={<ButtonsBottom safe title={t('general.BUTTONS.mintNewNft')} onPress={onPress} />}
    >
      <GamingWalletChangeFeature />
    </ExplanationSheet>
  );
}
