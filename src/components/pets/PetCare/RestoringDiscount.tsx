/*
 * Shows a card with the configured discount on restoring a pet that died of age.
 */
import Picture from '@assets/scenes/discount.svg';
import { CardFeatureInfo } from '@/components/controls/CardFeatureInfo/CardFeatureInfo';
import { useTexts } from '@/i18n/useTexts';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';

const SIZE = 48;

/** How much cheaper it is to restore a pet that died of age. */
export function RestoringDiscount() {
  const { t } = useTexts();
  const { config } = useConfig();
  // Until the configuration is there nothing is drawn, so that no wrong discount flashes up.
  if (!config) return null;
  // Only a missing value becomes 0; the card is shown with a discount of 0 too.
  const discount = config.petAgeReviveBasePriceDiscountPercentage ?? 0;
  return (
    <CardFeatureInfo
      icon={<Picture width={SIZE} height={SIZE} />}
      title={t('detailedPet.age.modalWhatIsAge.feature.title', { discount })}
      text={t('detailedPet.age.modalWhatIsAge.feature.text', { discount })}
      warningText={t('detailedPet.age.modalWhatIsAge.feature.alert')}
    />
  );
}
