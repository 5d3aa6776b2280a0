/*
 * Shows amount fields by themselves and inside a form, holding amounts that pass or break the
 * rules. A local hook wraps useAmount with the withdrawal messages and limits, and the component
 * calls it once per sample, so five separate amounts feed the fields. Balances and worths are
 * fixed texts, not worked out from what is typed.
 */
import { AmountField } from '@/components/controls/AmountField/AmountField';
import { Button } from '@/components/controls/Button/Button';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { VZLV_TOP_UP_ARRAY } from '@/components/payment/TopUpAmounts/topUpAmounts';
import { useAmount } from '@/hooks/useAmount';
import { useTexts } from '@/i18n/useTexts';
import { toWei } from '@/utils/amounts';
import { Sample } from '../Sample';

/**
 * A string, because its 18 digits are more than a JavaScript number keeps exactly.
 */
const BALANCE = '123456.789012345678';

/** A field as the screens have it, with an amount in it. */
function useSample(text?: string) {
  const { t } = useTexts();
  // Both comparisons are strict, so the whole BALANCE and exactly 1 are allowed. 200000.5 breaks
  // the first rule, 0.5 the second, and 25 neither.
  const amount = useAmount({
    initial: text,
    missing: t('withdrawScreen.errors.amountRequired'),
    unfinished: t('withdrawScreen.errors.digits'),
    rules: [
      { isBroken: wei => wei > toWei(BALANCE), error: t('withdrawScreen.errors.maxAmountError') },
      { isBroken: wei => wei < toWei(1), error: t('withdrawScreen.errors.minLimit', { limit: 1, coin: 'ZLV' }) },
    ],
  });
  // A prefilled sample takes its problem as its error at once, without waiting for the user to do
  // anything. The empty one keeps the error that useAmount gives it.
  return text === undefined ? amount : { ...amount, error: amount.problem };
}

export default function AmountFields() {
  const { t } = useTexts();
  // Hooks in array literals are fine as long as their number and order never change, so don't make
  // these calls conditional.
  const [empty, whole, tooMuch] = [useSample(), useSample(BALANCE), useSample('200000.5')];
  // plain goes to three fields below, the disabled one included, so an edit in one shows in the
  // others.
  const [plain, wrong] = [useSample('25'), useSample('0.5')];
  const available = { label: t('staking.coinsInputScreen.available'), value: '123.46K ZLV' };
  const stock = { label: `${t('withdrawScreen.labelAvailable')}:`, value: '123456.789 ZLV' };
  const icon = <CoinIcon slug="ZLV" size={32} />;
  // The quick amounts are copied while mapping, which leaves the shared VZLV_TOP_UP_ARRAY
  // untouched; the one of 50000 is disabled to show that state.
  return (
    <>
      <Sample name="by itself: empty, all there is, too much">
        <AmountField
          amount={empty}
          icon={icon}
          placeholder="0"
          available={available}
          max={BALANCE}
          hint={t('wallet.gaming.TopUpGamingWalletScreen.inputSection.infoText')}
          quickAmounts={VZLV_TOP_UP_ARRAY.map(quick => ({ ...quick, disabled: quick.amount === '50000' }))}
        />
        <AmountField amount={whole} icon={icon} placeholder="0" worth="≈ 37037.03 $" />
        <AmountField amount={tooMuch} icon={icon} placeholder="0" available={available} max={BALANCE}>
          <Button type="text" title={t('general.BUTTONS.topUpBalance')} iconName="deposit" />
        </AmountField>
      </Sample>
      <Sample name="in a form: filled, wrong, off, with a choice in it">
        <AmountField label={t('withdrawScreen.labelAmount')} amount={plain} available={stock} max={BALANCE} />
        <AmountField label={t('withdrawScreen.labelAmount')} amount={wrong} available={stock} max={BALANCE} />
        <AmountField label={t('withdrawScreen.labelAmount')} amount={plain} available={stock} max={BALANCE} disabled />
        <AmountField
          label={t('trade.from')}
          amount={plain}
          available={{ label: `${t('trade.available')}:`, value: '123456.789 ZLV' }}
          max={BALANCE}
          end={<Button type="outline" size="sm" title="ZLV" icon={<CoinIcon slug="ZLV" size={20} />} />}
          worth="≈ 7.50 $"
        />
      </Sample>
    </>
  );
}
