/*
 * Shows two modals opened by buttons, a row of notice cards and two checkboxes. Each modal has its
 * own visibility hook: a button calls open, the modal reads isVisible, and its own buttons call
 * close. The notices and checkboxes sit beside them and share no state with the modals.
 */
import { useState } from 'react';
import { AlertCard, type AlertCardType } from '@/components/controls/AlertCard/AlertCard';
import { Button } from '@/components/controls/Button/Button';
import { Checkbox } from '@/components/controls/Checkbox/Checkbox';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { toastSuccess } from '@/providers/errors/toasts';
import { Sample } from '../Sample';

/**
 * The card types drawn in turn with the same notice text. Each type is also the React key, so an
 * entry must not appear twice.
 */
const KINDS: AlertCardType[] = ['error', 'exclamation', 'warning', 'time', 'success'];

export default function Dialogs() {
  const { t } = useTexts();
  const notice = t('withdrawScreen.withdrawWarningText');
  // Closed by the first button alone. The second button raises a success toast and leaves the
  // modal open, so the toast can be seen together with a visible modal.
  const plain = useVisibleHook();
  // Both buttons close this one. Its info text is the same sentence repeated four times to give a
  // long body, and its first button is tied to the modal's checkbox through a prop; that tick is
  // not kept here.
  const long = useVisibleHook();
  // Belongs to the first checkbox of the last sample, which flips it on press. The second checkbox
  // is given a constant enabled and no handler, so it stays ticked.
  const [isTicked, setIsTicked] = useState(false);
  return (
    <>
      <Sample name="dialogs" row>
        <Button size="md" title={t('withdrawScreen.confirmButtonLabel')} onPress={plain.open} />
        <Button size="md" title={t('walletSettings.backup.title')} onPress={long.open} />
      </Sample>
      <CustomModal
        isVisible={plain.isVisible}
        icon={<ImageZolvard type="attention" />}
        titleText={t('modal.confirmation.title')}
        infoText={t('modal.confirmation.text')}
        firstButtonText={t('modal.confirmation.yes')}
        onFirstButtonClick={plain.close}
        secondButtonText={t('modal.confirmation.cancel')}
        onSecondButtonClick={() => toastSuccess(undefined, t('general.success.title'))}
      />
      <CustomModal
        isVisible={long.isVisible}
        icon={<ImageZolvard type="cry" />}
        titleText={t('walletSettings.backup.modal.title')}
        infoText={`${t('walletSettings.backup.modal.text')}. `.repeat(4)}
        additionalText={t('walletSettings.backup.description')}
        alertText={t('walletSettings.backup.modal.alert')}
        alertType="error"
        checkboxText={t('walletSettings.backup.modal.checkbox')}
        disableFirstButtonIfNotCheckboxEnabled
        firstButtonType="critical"
        firstButtonText={t('walletSettings.backup.modal.yes')}
        onFirstButtonClick={long.close}
        secondButtonText={t('walletSettings.backup.modal.no')}
        onSecondButtonClick={long.close}
      />
      <Sample name="notices">
        {KINDS.map(kind => (
          <AlertCard key={kind} type={kind} text={notice} />
        ))}
        <AlertCard text={t('wallet.rewards.confirmationModal.warning')} onPress={() => {}} />
        <AlertCard type="time" text={notice} actionButtonIcon="refresh" onAction={() => {}} />
      </Sample>
      <Sample name="checkbox">
        <Checkbox label={t('general.BUTTONS.select')} enabled={isTicked} onPress={() => setIsTicked(!isTicked)} />
        <Checkbox label={notice} enabled />
      </Sample>
    </>
  );
}
