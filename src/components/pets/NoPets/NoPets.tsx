import { EmptyList } from '@/components/controls/EmptyList/EmptyList';
import { useTexts } from '@/i18n/useTexts';

/** From this height on, the button is in sight also below the picture in full size. */
const FULL_HEIGHT = 325;

type Props = {
  onMint: () => void;
  viewHeight?: number;
};

/** Stands in place of the pets of a player who has none, and leads to the first. */
export function NoPets({ onMint, viewHeight }: Props) {
  const { t } = useTexts();
  return (
    <EmptyList
      viewHeight={viewHeight}
      withAnimation="cry"
      small={viewHeight !== undefined && viewHeight < FULL_HEIGHT}
      emptyTitle={t('collectionsScreen.noCollectionsYet')}
      emptyText={t('collectionsScreen.noCollectionsYetInfo')}
      emptyButtonText={t('collectionsScreen.mintNewNft')}
      onPressButton={onMint}
    />
  );
}
