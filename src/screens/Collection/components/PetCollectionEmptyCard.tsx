import { memo } from 'react';
import { Icon } from '@/components/controls/Icon/Icon';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { type CardSize, DashedCard } from './DashedCard';

/** Leads to a mint, and on with one that was left. */
export const PetCollectionEmptyCard = memo(function PetCollectionEmptyCard({ size }: { size: CardSize }) {
  const { t } = useTexts();
  const { navigateToMint } = useNavigation();
  return (
    <DashedCard size={size} label={t('collectionsScreen.mintPet')} onPress={() => navigateToMint()}>
      <Icon name="plus" color="green" size={20} />
    </DashedCard>
  );
});
