import { Icon } from '@/components/controls/Icon/Icon';
import { InfoIcon } from '@/components/controls/InfoIcon/InfoIcon';
import { TransactionSummary } from '@/components/controls/TransactionSummary/TransactionSummary';
import { Sample } from '../Sample';

export default function Summaries() {
  return (
    <Sample name="rows">
      <TransactionSummary
        values={[
          { key: 'From (Wallet)', value: 'ZLV' },
          { key: 'To Address', value: '0x8ba1f109551bD432803012645Ac136ddd64DBA72' },
          {
            key: 'Blockchain fee',
            icon: <InfoIcon iconSize={16} tooltipContent="Комиссия зависит от загрузки сети" />,
            value: '0.0001 BNB',
            divider: true,
          },
          false,
          { key: 'Предварительная стоимость', value: <Icon name="energy" /> },
        ]}
      />
    </Sample>
  );
}
