import { ICON_NAMES } from '@/components/controls/Icon/Icon';
import { type SummaryRow, TransactionSummary } from '@/components/controls/TransactionSummary/TransactionSummary';
import { ModalConfirmTransaction } from '@/components/payment/ModalConfirmTransaction/ModalConfirmTransaction';
import { useTexts } from '@/i18n/useTexts';
import type { GameId } from '@/providers/MysteryGamesProvider/games';
import { Coin } from '@/utils/coins';
import { priceString } from '@/utils/prices';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  onConfirm: () => unknown;
  /** All that leaves the balance, as the player reads it. */
  amount: string;
  game: GameId;
  /** What is paid for; the game's title if absent. */
  type?: string;
  /** Stand between the wallet and the total. */
  rows?: (SummaryRow | false)[];
  disabled?: boolean;
  /** Given when the balance doesn't suffice. */
  onTopUp?: () => void;
};

/** Nothing leaves the gaming balance before the player has confirmed it here. */
export function ConfirmationModal({
  isVisible,
  onClose,
  onConfirm,
  amount,
  game,
  type,
  rows = [],
  disabled = false,
  onTopUp,
}: Props) {
  const { t } = useTexts();
  const values = [
    { key: t('general.KEYS.type'), value: type ?? t(`HomeScreen.GamesBlock.games.${game}.title`) },
    { key: t('checkout.fields.from'), value: t('checkout.fields.gamingWallet') },
    ...rows.filter(row => row !== false),
    { key: t('checkout.fields.totalSummary'), value: priceString(amount, Coin.vzlv) },
  ];
  return (
    <ModalConfirmTransaction
      isVisible={isVisible}
      close={onClose}
      onConfirm={onConfirm}
      title={t('checkout.fields.modalTitle')}
      modalHeight={Math.min((values.length + 1) * 120, 700)}
      disabled={disabled || !!onTopUp}
      TransactionDetailsComponent={<TransactionSummary values={values} />}
      textWarning={onTopUp && t('general.ALERTS.notEnoughCoinsOnGamingWallet')}
      alertType="error"
      actionButtonIcon={ICON_NAMES.DEPOSIT}
      actionButtonType="fill"
      handleActionAlertPress={onTopUp}
    />
  );
}
