import Visible from '@assets/scenes/how-to-socialize-to-earn-step-1.svg';
import Changed from '@assets/scenes/how-to-socialize-to-earn-step-2.svg';
import Cropped from '@assets/scenes/how-to-socialize-to-earn-step-3.svg';
import Covered from '@assets/scenes/how-to-socialize-to-earn-step-4.svg';
import Link from '@assets/scenes/how-to-socialize-to-earn-step.svg';
import type { FC } from 'react';
import { View } from 'react-native';
import { StatusIcon } from '@/components/controls/StatusIcon/StatusIcon';
import { TagStatus } from '@/components/controls/TagStatus/TagStatus';
import { Explainer } from '@/components/frame/Explainer/Explainer';
import { useTexts } from '@/i18n/useTexts';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { scale, verticalScale } from '@/theme/scaling';

/** A post, and whether others would verify it. */
const example = (Drawing: FC<{ width: number; height: number }>, badge: 'CONFIRMED' | 'FAILED') =>
  function Example() {
    const { t } = useTexts();
    const side = useDimensions().windowWidth - 2 * scale(20);
    return (
      <View style={{ gap: verticalScale(24) }}>
        <Drawing width={side} height={side} />
        <TagStatus
          status={badge}
          icon={<StatusIcon slug={badge} />}
          text={t(`howTo.socializeToEarn.${badge}`)}
          alignSelf="center"
        />
      </View>
    );
  };

const steps = [
  { key: 'step', Picture: example(Link, 'CONFIRMED') },
  { key: 'stepOne', Picture: example(Visible, 'CONFIRMED') },
  { key: 'stepTwo', Picture: example(Changed, 'CONFIRMED') },
  { key: 'stepThree', Picture: example(Cropped, 'FAILED') },
  { key: 'stepFour', Picture: example(Covered, 'FAILED') },
] as const;

/** How a post has to look that others are to verify. */
export function HowToSocializeToEarnScreen() {
  const { t } = useTexts();
  return (
    <Explainer
      steps={steps.map(({ key, Picture }) => ({
        Picture,
        title: t(`howTo.socializeToEarn.${key}.title`),
        text: t(`howTo.socializeToEarn.${key}.text`),
      }))}
    />
  );
}
