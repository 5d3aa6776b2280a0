import { useState } from 'react';
import { AlertCard, type AlertCardType } from '@/components/controls/AlertCard/AlertCard';
import { Button } from '@/components/controls/Button/Button';
import { Checkbox } from '@/components/controls/Checkbox/Checkbox';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { toastSuccess } from '@/providers/errors/toasts';
import { Sample } from '../Sample';

const KINDS: AlertCardType[] = ['error', 'exclamation', 'warning', 'time', 'success'];
const NOTICE = 'Стоимость операции может измениться, пока сеть подтверждает транзакцию.';

export default function Dialogs() {
  const plain = useVisibleHook();
  const long = useVisibleHook();
  const [isTicked, setIsTicked] = useState(false);
  return (
    <>
      <Sample name="dialogs" row>
        <Button size="md" title="Confirm" onPress={plain.open} />
        <Button size="md" title="Long" onPress={long.open} />
      </Sample>
      <CustomModal
        isVisible={plain.isVisible}
        icon={<ImageZolvard type="attention" />}
        titleText="Are You Sure?"
        infoText="Please confirm your action to proceed"
        firstButtonText="Yes, Confirm"
        onFirstButtonClick={plain.close}
        secondButtonText="Cancel"
        onSecondButtonClick={() => toastSuccess(undefined, 'Shown above the dialog')}
      />
      <CustomModal
        isVisible={long.isVisible}
        icon={<ImageZolvard type="cry" />}
        titleText="Вы действительно хотите удалить учётную запись навсегда?"
        infoText={`${NOTICE} `.repeat(8)}
        additionalText="Это действие нельзя отменить."
        alertText={NOTICE}
        alertType="error"
        checkboxText="Я понимаю, что восстановить учётную запись будет невозможно"
        disableFirstButtonIfNotCheckboxEnabled
        firstButtonType="critical"
        firstButtonText="Удалить"
        onFirstButtonClick={long.close}
        secondButtonText="Отменить"
        onSecondButtonClick={long.close}
      />
      <Sample name="notices">
        {KINDS.map(kind => (
          <AlertCard key={kind} type={kind} text={NOTICE} />
        ))}
        <AlertCard text="With an explanation" onPress={() => {}} />
        <AlertCard type="time" text={NOTICE} actionButtonIcon="refresh" onAction={() => {}} />
      </Sample>
      <Sample name="checkbox">
        <Checkbox label="Short" enabled={isTicked} onPress={() => setIsTicked(!isTicked)} />
        <Checkbox label={NOTICE} enabled />
      </Sample>
    </>
  );
}
