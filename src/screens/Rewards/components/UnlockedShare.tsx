import { TypoText } from '@/components/controls/TypoText/TypoText';
import { REWARD_UNLOCK_PERCENT } from '@/utils/coins';

/** A title around the share of the rewards that can be claimed. */
export const UnlockedShare = ({ before, after }: { before: string; after: string }) => (
  <TypoText type="HEADING_H4" textAlign="center">
    {before}
    <TypoText type="HEADING_H4" colorType="ACCENT">
      {REWARD_UNLOCK_PERCENT}%
    </TypoText>
    {after}
  </TypoText>
);
