/*
 * Shows the block header in its primary form, with a long folded text, and as an empty state with
 * a picture. The texts are borrowed from real screens, and the press handlers do nothing.
 */
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { useTexts } from '@/i18n/useTexts';
import { Sample } from '../Sample';

export default function Headers() {
  const { t } = useTexts();
  // The additional title and text bring their own leading space, as they follow other words. The
  // subtitle is repeated ten times to get a text long enough to fold.
  return (
    <>
      <Sample name="primary">
        <BlockHeader
          title={t('collectionsScreen.title')}
          text={t('collectionsScreen.text')}
          textInfoOnPress={() => {}}
        />
        <BlockHeader
          title={t('collectionsScreen.title')}
          additionalTitle=" +5"
          onAdditionalButtonPress={() => {}}
          text={t('collectionsScreen.text')}
          additionalText={` ${t('general.comingSoon')}`}
        />
      </Sample>
      <Sample name="folded text" isCut>
        <BlockHeader
          title={t('detailedPet.earnings.title')}
          dropDownText={`${t('detailedPet.headerSubtitle')}. `.repeat(10)}
        />
      </Sample>
      <Sample name="empty state">
        <BlockHeader
          type="emptyState"
          emptyStateIcon={<ImageZolvard type="happy" />}
          title={t('collectionsScreen.noCollectionsYet')}
          text={t('collectionsScreen.noCollectionsYetInfo')}
        />
      </Sample>
    </>
  );
}
