import { Chart } from '@/components/frame/Chart/Chart';
import { ModalPage } from '@/components/frame/ModalPage/ModalPage';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';

/** The course of the coin that players stake on. */
export function TokenTellerChartScreen({ route }: ScreenProps<typeof ROUTES.TOKEN_TELLER_CHART>) {
  const { t } = useTexts();
  const { coin1, coin2 } = route.params;
  return (
    <ModalPage title={t('tradingView.title')}>
      <Chart symbol={coin1 + coin2} />
    </ModalPage>
  );
}
