import Picture from '@assets/scenes/home-games-sheet.svg';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { ExplanationSheet } from '@/components/dialogs/ExplanationSheet/ExplanationSheet';
import { GamingWalletChangeFeature } from '@/components/payment/PvpBonus/GamingWalletChangeFeature';
import { ModalPvpBonus } from '@/components/payment/PvpBonus/ModalPvpBonus';
import { ModalPvpBonusFreePet } from '@/components/payment/PvpBonus/ModalPvpBonusFreePet';
import { PvpBonusBanner } from '@/components/payment/PvpBonus/PvpBonusBanner';
import { useNavigation } from '@/hooks/useNavigation';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { Coin } from '@/utils/coins';
import { TimerBlock } from './TimerBlock';

/** What the games against others are played for: the gaming balance, its bonuses, and how long one of them lasts. */
export function ModalCompetitiveGames({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const { t } = useTexts();
  const { navigateToMint } = useNavigation();
  const { config } = useConfig();
  const { isFreePets } = usePlay();
  const bonus = useVisibleHook();
  const closeAll = () => {
    bonus.close();
    onClose();
  };
  const topUp = config?.zlvDepositBonus;
  const percent = topUp?.bonusPercentage ?? 0;
  return (
    <ExplanationSheet
      isVisible={isVisible}
      closeModal={onClose}
      modalHeight="100%"
      picture={<Picture />}
      title={t('howTo.howToGamingAvailableWallet.stepOne.title')}
      text={t('howTo.howToGamingAvailableWallet.stepOne.text')}
      buttons={<ButtonsBottom safe title={t('general.BUTTONS.playPvpGames')} onPress={onClose} />}
    >
      <PvpBonusBanner onButtonPress={bonus.open} />
      {topUp && (
        <TimerBlock date={topUp.endsAt}>
          <TypoText type="HEADING_H6" textAlign="center">
            <TypoText type="HEADING_H6" colorType="ACCENT">
              {percent}%{' '}
            </TypoText>
            {t('HomeScreen.TimerTopUp.title')}
          </TypoText>
          <TypoText type="BODY_SMALL" textAlign="center">
            {t('HomeScreen.TimerTopUp.text1', { percent, coin: Coin.vzlv })}
          </TypoText>
        </TimerBlock>
      )}
      <GamingWalletChangeFeature />
      <ModalPvpBonus isVisible={bonus.isVisible && !isFreePets} onClose={bonus.close} onPress={closeAll} />
      <ModalPvpBonusFreePet
        isVisible={bonus.isVisible && isFreePets}
        onClose={bonus.close}
        onPress={() => {
          closeAll();
          navigateToMint();
        }}
      />
    </ExplanationSheet>
  );
}
