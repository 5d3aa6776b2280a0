import { Icon } from '@/components/controls/Icon/Icon';
import { InfoIcon } from '@/components/controls/InfoIcon/InfoIcon';
import { TransactionSummary } from '@/components/controls/TransactionSummary/TransactionSummary';
import { useTexts } from '@/i18n/useTexts';
import { Sample } from '../Sample';

export default function Summaries() {
  const { t } = useTexts();
  return (
    <Sample name="rows">
      <TransactionSummary
        values={[
          { key: t('wallet.rewards.confirmationModal.keys.from'), value: 'ZLV' },
          { key: t('wallet.rewards.confirmationModal.keys.to'), value: '0x8ba1f109551bD432803012645Ac136ddd64DBA72' },
          {
            key: t('withdrawScreen.blockchainFee'),
            icon: (
              <InfoIcon
                iconSize={16}
                about={t('withdrawScreen.blockchainFee')}
                tooltipContent={t('wallet.rewards.confirmationModal.warning')}
              />
            ),
            value: '0.0001 BNB',
            divider: true,
          },
          false,
          { key: t('withdrawScreen.totalSummary'), value: <Icon name="energy" /> },
        ]}
      />
    </Sample>
  );
}
