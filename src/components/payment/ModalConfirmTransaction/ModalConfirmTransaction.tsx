/*
 * Shows what is about to be paid or sent and calls `onConfirm` from the confirm button alone. The
 * cancel button and the sheet's own closing share one path, which hides the sheet and then tells
 * the caller. If `handleAuth` is given, it gets the action and decides when it runs. The optional
 * deposit sheet has its own visibility state here, and can close this sheet through `close`.
 */
import { type ReactNode, useEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { AlertCard, type AlertCardType } from '@/components/controls/AlertCard/AlertCard';
import { Button, type ButtonType } from '@/components/controls/Button/Button';
import type { IconName } from '@/components/controls/Icon/Icon';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { DepositButton } from '@/components/payment/ModalDeposit/DepositButton';
import { ModalDeposit } from '@/components/payment/ModalDeposit/ModalDeposit';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { verticalScale } from '@/theme/scaling';
import { Coin } from '@/utils/coins';

/**
 * Debounce time of both buttons. Nothing in this component remembers that confirm was pressed, so
 * a repeated press that got through would call `onConfirm` again.
 */
const PRESS_PAUSE = 2000;

type Props = {
  isVisible: boolean;
  /** Hides the sheet. */
  close: () => void;
  /**
   * Its result is neither awaited nor caught here: the caller handles failures and shows progress
   * through `isLoading`.
   */
  onConfirm: () => unknown;
  /** Runs after the sheet was left in any other way. */
  onCancel?: () => void;
  /** Runs the action once the player has passed the app lock. */
  handleAuth?: (action: () => unknown) => unknown;
  /** Otherwise the caller closes the sheet when the action is done. */
  shouldCloseOnConfirm?: boolean;
  /** What is going to happen, as a rule a `TransactionSummary`. */
  TransactionDetailsComponent?: ReactNode;
  title?: string;
  modalHeight?: number | `${number}%`;
  /**
   * An empty string shows no card, just like an absent one; the alert props below matter only
   * together with this text.
   */
  textWarning?: string;
  alertType?: AlertCardType;
  handleActionAlertPress?: () => void;
  actionButtonIcon?: IconName;
  actionButtonType?: ButtonType;
  /** Offers to deposit BNB. */
  showDeposit?: boolean;
  disabled?: boolean;
  isLoading?: boolean;
  /**
   * Concerns the cancel button alone, as `disabled` concerns only confirm. Closing the sheet
   * itself still runs `cancel`.
   */
  disableSecondButton?: boolean;
};

/** Nothing is paid or sent before the player has confirmed it here. */
export function ModalConfirmTransaction({
  isVisible,
  close,
  onConfirm,
  onCancel,
  handleAuth,
  shouldCloseOnConfirm = true,
  TransactionDetailsComponent,
  title,
  modalHeight = '70%',
  textWarning,
  alertType = 'warning',
  handleActionAlertPress,
  actionButtonIcon,
  actionButtonType,
  showDeposit = false,
  disabled = false,
  isLoading = false,
  disableSecondButton = false,
}: Props) {
  const { t } = useTexts();
  const deposit = useVisibleHook();

  // An open keyboard would take room from the sheet. This runs when the sheet becomes visible,
  // also if it is mounted visible, and not on other renders.
  useEffect(() => {
    if (isVisible) Keyboard.dismiss();
  }, [isVisible]);

  // The sheet is told to close before the app lock or the action starts, so neither begins with
  // this one still meant to be open. `handleAuth` receives the function itself, not its result,
  // because it has to call it later. `onCancel` isn't called on this path.
  const confirm = () => {
    if (shouldCloseOnConfirm) close();
    if (handleAuth) handleAuth(onConfirm);
    else onConfirm();
  };
  const cancel = () => {
    close();
    onCancel?.();
  };

  return (
    <ModalBottom
      isVisible={isVisible}
      onClose={cancel}
      titleText={title ?? t('ModalConfirmTransaction.title')}
      modalHeight={modalHeight}
    >
      <View style={styles.content}>
        {TransactionDetailsComponent}
        {Boolean(textWarning) && (
          <AlertCard
            type={alertType}
            text={textWarning}
            onAction={handleActionAlertPress}
            actionButtonIcon={actionButtonIcon}
            actionButtonType={actionButtonType}
          />
        )}
        {showDeposit && (
          <>
            <DepositButton onPress={deposit.open} />
            <ModalDeposit
              isVisible={deposit.isVisible}
              setIsVisible={deposit.setIsVisible}
              coin={Coin.bnb}
              secondModal
              closeFirstModal={close}
            />
          </>
        )}
        <View style={styles.buttons}>
          <Button
            title={t('ModalConfirmTransaction.confirm')}
            onPress={confirm}
            disabled={disabled}
            loading={isLoading}
            debouncedPress
            debounceTime={PRESS_PAUSE}
          />
          <Button
            type="outline"
            title={t('ModalConfirmTransaction.cancel')}
            onPress={cancel}
            disabled={disableSecondButton}
            debouncedPress
            debounceTime={PRESS_PAUSE}
          />
        </View>
      </View>
    </ModalBottom>
  );
}

const styles = StyleSheet.create({
  content: { gap: verticalScale(16) },
  buttons: { gap: verticalScale(8) },
});
