import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { DealSuccess } from './components/DealSuccess';

export function MarketPlaceDelistSuccessScreen({ route }: ScreenProps<typeof ROUTES.MARKETPLACE_DELIST_SUCCESS>) {
  const { t } = useTexts();
  const { petName, petImg, transactionResult } = route.params;
  return (
    <DealSuccess
      deal={{ kind: 'delist', pet: { name: petName, imageUrl: petImg } }}
      title={t('MarketPlace.MarketPlaceDelistSuccessScreen.title', { name: petName })}
      transactionResult={transactionResult}
    />
  );
}
