import Picture from '@assets/scenes/home-achievements-sheet.svg';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { ExplanationSheet } from '@/components/dialogs/ExplanationSheet/ExplanationSheet';
import { useTexts } from '@/i18n/useTexts';

type Props = { isVisible: boolean; onClose: () => void; onAction: () => void };

export function WhatIsAchievementsModal({ isVisible, onClose, onAction }: Props) {
  const { t } = useTexts();
  return (
    <ExplanationSheet
      isVisible={isVisible}
      closeModal={onClose}
      modalHeight={650}
      picture={<Picture />}
      title={t('Achievements.modal.title')}
      text={t('Achievements.modal.text')}
      buttons={<ButtonsBottom safe title={t('wallet.nft.viewAll')} onPress={onAction} />}
    />
  );
}
