import Move from '@assets/scenes/daily-task-move.svg';
import Play from '@assets/scenes/daily-task-play.svg';
import Social from '@assets/scenes/daily-task-social.svg';
import Verification from '@assets/scenes/daily-task-verification.svg';
import { type FC, useEffect } from 'react';
import { iconSize } from '@/components/controls/Icon/Icon';

const pictures: Partial<Record<string, FC<{ width: number; height: number }>>> = {
  SocialTask: Social,
  VerificationTask: Verification,
  MoveTask: Move,
  PlayTask: Play,
};

/** The picture of one of the day's energy tasks. */
export function TaskHistoryIcon({ slug, size = iconSize.primary }: { slug: string; size?: number }) {
  const Picture = pictures[slug];
  const isUnknown = !Picture;

  useEffect(() => {
    if (isUnknown) Console.error(`No TaskHistory icon with slug ${slug} is available`);
  }, [isUnknown, slug]);

  return Picture ? <Picture width={size} height={size} /> : null;
}
