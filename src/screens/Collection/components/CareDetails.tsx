import { type ComponentProps, type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import type { Pet, Rank } from '@/api/types';
import { Divider } from '@/components/controls/Divider/Divider';
import { Icon } from '@/components/controls/Icon/Icon';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { AgeIcon } from '@/components/pets/AgeIcon/AgeIcon';
import type { CareOperation } from '@/components/pets/PetCare/care';
import { FULL_HEALTH } from '@/components/pets/PetCare/useHealUpAmount';
import { PetCollectionListItem } from '@/components/pets/PetCollectionListItem/PetCollectionListItem';
import { RankIcon } from '@/components/pets/RankIcon/RankIcon';
import { useRankTitle } from '@/hooks/useRankTitle';
import { useTexts } from '@/i18n/useTexts';
import { useRanks } from '@/providers/RankProvider/RankProvider';
import { scale, verticalScale } from '@/theme/scaling';

const SIZE = 64;
/** The screen stands still by then. */
const PAUSE = 700;

type Props = {
  operation: CareOperation;
  /** As it was before. */
  pet: Pet;
  /** For food. */
  healthPoints?: number;
  /** Shows the pet as it is now. */
  isDone?: boolean;
};

type Summary = {
  picture: ReactNode;
  caption: string;
  value: string;
  trailing?: ReactNode;
  row?: Partial<ComponentProps<typeof PetCollectionListItem>>;
};

function useSummary({ operation, pet, healthPoints = 0, isDone = false }: Props): Summary | undefined {
  const { t } = useTexts();
  const rankTitle = useRankTitle();
  const { nextRankBySlug } = useRanks();
  const summaries: Record<CareOperation, () => Summary | undefined> = {
    healUp: () => ({
      picture: <Icon name="health" size={SIZE} />,
      caption: t('detailedPet.health.checkoutHealUp.restoreTo'),
      value: t('detailedPet.health.checkoutHealUp.max', { amount: healthPoints }),
      row: { health: Math.min(FULL_HEALTH, pet.health + healthPoints) },
    }),
    levelUp: () => ({
      picture: <Icon name="level" size={SIZE} />,
      caption: t('petLevelUp.checkout.upgrade'),
      value: t('petLevelUp.checkout.level', { level: pet.level + 1 }),
      row: { lvlUp: isDone },
    }),
    rankUp: () => {
      const nextRank: Rank | undefined = nextRankBySlug(pet.rank);
      return (
        nextRank && {
          picture: <RankIcon slug={nextRank.slug} size={SIZE} />,
          caption: t('ranks.checkoutUpgradeRank.upgradeTo'),
          value: t('ranks.rankLongTitle', { rank: rankTitle(nextRank.slug) }),
          row: isDone ? { nextRank } : { fullViewLvl: true },
        }
      );
    },
    revive: () => ({
      picture: <Icon name="health" size={SIZE} />,
      caption: t('detailedPet.health.checkoutRevive.restoreTo'),
      value: t('detailedPet.health.checkoutRevive.max'),
      row: { health: isDone ? FULL_HEALTH : pet.health },
    }),
    ageRevive: () => ({
      picture: <RankIcon slug={pet.rank} size={SIZE} />,
      caption: t('detailedPet.age.checkoutAgeRevive.restoreTo'),
      value: rankTitle(pet.rank),
      trailing: <AgeIcon slug="Baby" size={40} />,
      row: { health: FULL_HEALTH },
    }),
  };
  return summaries[operation]();
}

/** What is done shows the pet as it was for a moment, so that the player sees it change. */
function useChange(isDone: boolean) {
  const isStill = useReducedMotion();
  const [isChanging, setIsChanging] = useState(isDone && !isStill);
  useEffect(() => {
    if (!isChanging) return;
    const timer = setTimeout(() => setIsChanging(false), PAUSE);
    return () => clearTimeout(timer);
  }, [isChanging]);
  return isChanging;
}

/** What a care gives a pet, before and after it is paid. */
export function CareDetails(props: Props) {
  const { pet, isDone = false } = props;
  const summary = useSummary(props);
  const isChanging = useChange(isDone);
  if (!summary) return null;
  const { picture, caption, value, trailing, row } = summary;
  const before = row?.health === undefined ? {} : { health: pet.health };
  return (
    <View style={styles.details}>
      <View style={styles.row}>
        {picture}
        <View style={styles.texts}>
          <TypoText type="SUBHEAD_SMALL_SEMIBOLD">{caption}</TypoText>
          <TypoText type="SUBHEAD_BIG_BOLD">{value}</TypoText>
        </View>
        {trailing}
      </View>
      <Divider />
      <View aria-hidden={isChanging || undefined}>
        <PetCollectionListItem pet={pet} disabled {...(isChanging ? before : row)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  details: { gap: verticalScale(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  texts: { flex: 1 },
});
