import Results from '@assets/icons/row-results.svg';
import { useTexts } from '@/i18n/useTexts';
import { statisticsFormatter } from '@/utils/numbers';
import { useQuantumSpinConfig } from '../useQuantumSpin';
import { QuantumSpinInfoItem } from './QuantumSpinInfoItem';

/** How many results were fixed in advance, and where that was told. */
export function ChainResults() {
  const { t } = useTexts();
  const { config } = useQuantumSpinConfig();
  if (!config) return null;
  const count = statisticsFormatter(config.pregeneratedHashesCount || 0);
  return (
    <QuantumSpinInfoItem
      Picture={Results}
      title={t('general.KEYS.chainResults')}
      text={`${count} / ${t('profile.socialMediaSettings.media.socials.twitter')}`}
      link={config.twitterBlockPostUrl ?? undefined}
    />
  );
}
