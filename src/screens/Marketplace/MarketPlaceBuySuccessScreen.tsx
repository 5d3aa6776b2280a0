import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { DealSuccess } from './components/DealSuccess';

export function MarketPlaceBuySuccessScreen({ route }: ScreenProps<typeof ROUTES.MARKETPLACE_BUY_SUCCESS>) {
  const { t } = useTexts();
  const { pet, total, owner, transactionResult } = route.params;
  return (
    <DealSuccess
      deal={{ kind: 'buy', pet, total, seller: owner.profile.username || owner.profile.walletAddress }}
      title={t('MarketPlace.MarketPlaceBuySuccessScreen.title')}
      text={t('MarketPlace.MarketPlaceBuySuccessScreen.text')}
      transactionResult={transactionResult}
    />
  );
}
