import { Button } from '@/components/controls/Button/Button';
import { InfoIcon } from '@/components/controls/InfoIcon/InfoIcon';
import { Tooltip } from '@/components/controls/Tooltip/Tooltip';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { Sample } from '../Sample';

const LONG = 'Этот ранг пока недоступен: сначала поднимите уровень питомца или купите загадочную коробку.';

export default function Tooltips() {
  const { isVisible, open, close } = useVisibleHook();
  return (
    <>
      <Sample name="info icon" row>
        <InfoIcon tooltipContent={LONG} />
        <InfoIcon tooltipContent="Short" iconColor="green" iconSize={16} />
        <InfoIcon disabled />
      </Sample>
      <Sample name="below" row>
        <Tooltip isVisible={isVisible} onClose={close} text={LONG} placement="bottom" timeout={10_000}>
          <Button size="md" title="Heal all" onPress={open} />
        </Tooltip>
      </Sample>
    </>
  );
}
