import type { ComponentProps } from 'react';
import { AmountField } from '@/components/controls/AmountField/AmountField';
import { Button } from '@/components/controls/Button/Button';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { ICON_NAMES } from '@/components/controls/Icon/Icon';
import { useTexts } from '@/i18n/useTexts';
import { UNKNOWN } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { priceString } from '@/utils/prices';

type Props = Pick<ComponentProps<typeof AmountField>, 'amount' | 'placeholder' | 'max' | 'quickAmounts'> & {
  /** What the gaming wallet holds, as the player reads it; nothing until that is known. */
  available: string | undefined;
  onTopUp: () => void;
};

/** How much of the gaming balance the player stakes. */
export function StakeAmount({ available, onTopUp, ...field }: Props) {
  const { t } = useTexts();
  return (
    <AmountField
      {...field}
      icon={<CoinIcon slug={Coin.vzlv} size={32} />}
      available={{
        label: t('staking.coinsInputScreen.available').trim(),
        value: priceString(available ?? UNKNOWN, Coin.vzlv),
      }}
      isMaxDisabled={available === undefined}
    >
      <Button
        type="text"
        title={t('general.BUTTONS.topUpBalance')}
        iconName={ICON_NAMES.DEPOSIT}
        iconColor="green"
        debouncedPress
        onPress={onTopUp}
      />
    </AmountField>
  );
}
