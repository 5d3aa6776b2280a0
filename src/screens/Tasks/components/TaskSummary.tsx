import Distance from '@assets/scenes/walk-distance.svg';
import Speed from '@assets/scenes/walk-speed.svg';
import Steps from '@assets/scenes/walk-steps.svg';
import { HeartIcon } from '@/components/controls/HeartIcon/HeartIcon';
import { Icon } from '@/components/controls/Icon/Icon';
import { StarIcon } from '@/components/controls/StarIcon/StarIcon';
import { useTexts } from '@/i18n/useTexts';
import type { PlayTaskSuccessParams } from '@/navigation/routes';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { SummaryInfo } from './SummaryInfo';

const SIZE = 24;

export function WalkSummary({
  stepsWalked,
  distanceTraveled,
  averageSpeed,
}: Required<PlayTaskSuccessParams>['walkGame']) {
  const { t } = useTexts();
  const { moveTask } = usePlay();
  const distance = (moveTask?.currentTask?.maxDistanceMeters ?? 0) / 1000;
  const speed = Number(averageSpeed) < 0 ? 0 : averageSpeed;
  return (
    <SummaryInfo
      title={t('moveToEarn.summary.title')}
      rows={[
        {
          icon: <Distance width={SIZE} height={SIZE} />,
          label: t('moveToEarn.summary.distance'),
          value: `${distanceTraveled || '0'} / ${distance} ${t('moveToEarn.km')}`,
        },
        {
          icon: <Speed width={SIZE} height={SIZE} />,
          label: t('moveToEarn.summary.averageSpeed'),
          value: `${speed} ${t('moveToEarn.kmH')}`,
        },
        { icon: <Steps width={SIZE} height={SIZE} />, label: t('moveToEarn.summary.steps'), value: stepsWalked },
      ]}
    />
  );
}

export function GameSummary({
  score = 0,
  savedLives = 0,
  fruitsCollected = 0,
  livesCount = 0,
}: Partial<Required<PlayTaskSuccessParams>['playGame']>) {
  const { t } = useTexts();
  return (
    <SummaryInfo
      title={t('playToEarn.summary.title')}
      rows={[
        { icon: <StarIcon size={SIZE} />, label: t('playToEarn.summary.score'), value: score },
        {
          icon: <HeartIcon size={SIZE} isActive />,
          label: t('playToEarn.summary.lives'),
          value: `${savedLives}/${livesCount}`,
        },
        {
          icon: <Icon name="fruit" size={SIZE} />,
          label: t('playToEarn.summary.fruitCollected'),
          value: fruitsCollected,
        },
      ]}
    />
  );
}
