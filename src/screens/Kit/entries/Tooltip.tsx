import { Button } from '@/components/controls/Button/Button';
import { InfoIcon } from '@/components/controls/InfoIcon/InfoIcon';
import { Tooltip } from '@/components/controls/Tooltip/Tooltip';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { Sample } from '../Sample';

export default function Tooltips() {
  const { t } = useTexts();
  const { isVisible, open, close } = useVisibleHook();
  return (
    <>
      <Sample name="info icon" row>
        <InfoIcon tooltipContent={t('wallet.rewards.tooltipText')} />
        <InfoIcon
          about={t('detailedPet.health.title')}
          tooltipContent={t('general.comingSoon')}
          iconColor="green"
          iconSize={16}
        />
        <InfoIcon disabled />
      </Sample>
      <Sample name="below" row>
        <Tooltip
          isVisible={isVisible}
          onClose={close}
          text={t('wallet.rewards.tooltipText')}
          placement="bottom"
          timeout={10_000}
        >
          <Button size="md" title={t('collectionsScreen.feed')} onPress={open} />
        </Tooltip>
      </Sample>
    </>
  );
}
