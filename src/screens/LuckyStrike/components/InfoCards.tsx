import Participants from '@assets/scenes/games-participants.svg';
import SecureCode from '@assets/scenes/lucky-strike-secure-code.svg';
import Ticket from '@assets/scenes/lucky-strike-ticket.svg';
import { CardFeatureInfo } from '@/components/controls/CardFeatureInfo/CardFeatureInfo';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { useTexts } from '@/i18n/useTexts';
import { useRates } from '@/providers/WalletProvider/WalletProvider';
import { Coin } from '@/utils/coins';
import { priceStringWithUSD } from '@/utils/prices';

/** "opacity" is for the game's colour. */
type Look = { type?: 'default' | 'opacity' };

export function HashSecuritySystem({ type }: Look) {
  const { t } = useTexts();
  return (
    <CardFeatureInfo
      type={type}
      title={t('HomeScreen.LuckyStrike.HashSecuritySystem.title')}
      text={t('HomeScreen.LuckyStrike.HashSecuritySystem.text')}
      icon={<SecureCode width={48} height={48} />}
    />
  );
}

export function LuckyStrikePricePool({ type, amount }: Look & { amount: string }) {
  const { t } = useTexts();
  const { priceInUsd } = useRates();
  return (
    <CardFeatureInfo
      type={type}
      title={t('HomeScreen.LuckyStrike.LuckyStrikePricePool.title', {
        text: priceStringWithUSD(priceInUsd, amount, Coin.vzlv, Coin.zlv),
      })}
      text={t('HomeScreen.LuckyStrike.LuckyStrikePricePool.text')}
      icon={<CoinIcon slug={Coin.vzlv} size={48} />}
    />
  );
}

export function LuckyStrikeParticipants({ type, text, onViewAll }: Look & { text: string; onViewAll?: () => void }) {
  const { t } = useTexts();
  return (
    <CardFeatureInfo
      type={type}
      title={t('HomeScreen.LuckyStrike.LuckyStrikeParticipants.title', { text })}
      text={t('HomeScreen.LuckyStrike.LuckyStrikeParticipants.text')}
      icon={<Participants width={48} height={48} />}
      onAdditionalButton={onViewAll}
    />
  );
}

export function LuckyStrikeTickets({ type, count, max }: Look & { count: number; max: number }) {
  const { t } = useTexts();
  return (
    <CardFeatureInfo
      type={type}
      title={`${t('general.KEYS.tickets')} = ${count}/${max}`}
      text={t('HomeScreen.LuckyStrike.LuckyStrikePurchaseModal.alert', { maxTickets: max })}
      icon={<Ticket width={48} height={34} />}
    />
  );
}
