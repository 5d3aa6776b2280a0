import { GET_ZLV_USDT_EXCHANGE_RATE } from '@/api/documents/rounds';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useTexts } from '@/i18n/useTexts';
import { useRecord } from '@/providers/loaders/useRecord';
import { type Direction, shortPrice } from '../positions';

const INTERVAL = 5000;

/** The price of this moment, and where the player sees it go. */
export function PositionNow({ direction }: { direction: Direction }) {
  const { t } = useTexts();
  const { data } = useRecord(GET_ZLV_USDT_EXCHANGE_RATE, {}, { pollInterval: INTERVAL });
  const rate = shortPrice(data?.exchangeRates?.zlvusdt);
  return (
    <TypoText type="SUBHEAD_MEDIUM_SEMIBOLD" textAlign="right">
      {[rate, t(`HomeScreen.Tokenteller.${direction}`)].filter(Boolean).join(' / ')}
    </TypoText>
  );
}
