import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { Chart } from '@/components/frame/Chart/Chart';
import { ModalPage } from '@/components/frame/ModalPage/ModalPage';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { getPair } from './chartSymbol';

/** The course of the pair that is swapped. */
export function TradeChartScreen({ route }: ScreenProps<typeof ROUTES.WALLET_TRADE_CHART>) {
  const { t } = useTexts();
  const { goBack } = useNavigation();
  return (
    <ModalPage iconName="arrowLeft" title={t('tradingView.title')}>
      <Chart symbol={getPair(route.params.from, route.params.to)} />
      <ButtonsBottom safe title={t('tradingView.back')} onPress={goBack} />
    </ModalPage>
  );
}
