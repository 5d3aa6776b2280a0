import Bonus from '@assets/scenes/home-rewards-bonus.svg';
import Games from '@assets/scenes/pvp-bonus-games.svg';
import Picture from '@assets/scenes/pvp-bonus-sheet.svg';
import { useEffect } from 'react';
import { GET_ESTIMATED_GAMES_TURNOVER } from '@/api/documents/duels';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { CardFeatureInfo } from '@/components/controls/CardFeatureInfo/CardFeatureInfo';
import { ExplanationSheet } from '@/components/dialogs/ExplanationSheet/ExplanationSheet';
import { useTexts } from '@/i18n/useTexts';
import { useRecord } from '@/providers/loaders/useRecord';
import { useRates } from '@/providers/WalletProvider/WalletProvider';
import { Coin } from '@/utils/coins';
import { priceStringWithUSD } from '@/utils/prices';
import { GamingWalletChangeFeature } from './GamingWalletChangeFeature';

export type PvpBonusProps = {
  isVisible: boolean;
  /** The button at the foot. */
  onPress: () => void;
  onClose: () => void;
};

/** Explains the bonus from games against others, and shows the player's own of today. */
export function ModalPvpBonus({ isVisible, onPress, onClose }: PvpBonusProps) {
  const { t } = useTexts();
  const { priceInUsd } = useRates();
  const { data, isRefreshing, refresh } = useRecord(GET_ESTIMATED_GAMES_TURNOVER, {}, { isActive: false });
  useEffect(() => {
    if (isVisible) void refresh();
  }, [isVisible, refresh]);

  const { gamesCount, zlvAmountWei } = data?.estimatedGamesTurnover ?? {};
  const amount = priceStringWithUSD(priceInUsd, zlvAmountWei, Coin.vzlv, Coin.zlv);
  return (
    <ExplanationSheet
      isVisible={isVisible}
      closeModal={onClose}
      modalHeight="100%"
      picture={<Picture />}
      title={t('pvpBonus.pvpBonusModal.title')}
      text={t('pvpBonus.pvpBonusModal.text')}
      buttons={<ButtonsBottom safe title={t('general.BUTTONS.playPvpGames')} onPress={onPress} />}
    >
      <CardFeatureInfo
        title={t('pvpBonus.pvpBonusModal.features.games.title', { games: gamesCount ?? 0 })}
        text={t('pvpBonus.pvpBonusModal.features.games.text')}
        icon={<Games />}
        loading={isRefreshing}
      />
      <CardFeatureInfo
        title={t('pvpBonus.pvpBonusModal.features.bonus.title', { amount })}
        text={t('pvpBonus.pvpBonusModal.features.bonus.text')}
        icon={<Bonus />}
        loading={isRefreshing}
      />
      <GamingWalletChangeFeature />
    </ExplanationSheet>
  );
}
