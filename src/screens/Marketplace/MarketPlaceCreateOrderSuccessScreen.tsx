import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { Coin } from '@/utils/coins';
import { priceString } from '@/utils/prices';
import { DealSuccess } from './components/DealSuccess';

type Props = ScreenProps<typeof ROUTES.MARKETPLACE_CREATE_ORDER_SUCCESS>;

export function MarketPlaceCreateOrderSuccessScreen({ route }: Props) {
  const { t } = useTexts();
  const { pet, price, commission, transactionResult, earlierPrice } = route.params;
  return (
    <DealSuccess
      deal={{ kind: 'sell', pet, commission, total: priceString(price, Coin.zlv) }}
      title={t('MarketPlace.MarketPlaceCreateOrderSuccessScreen.title')}
      text={
        earlierPrice
          ? t('MarketPlace.MarketPlaceCreateOrderSuccessScreen.earlierText', {
              price: priceString(earlierPrice, Coin.zlv),
            })
          : t('MarketPlace.MarketPlaceCreateOrderSuccessScreen.text')
      }
      transactionResult={transactionResult}
    />
  );
}
