import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { Chart } from '@/components/frame/Chart/Chart';
import { NavigationBarModal } from '@/components/frame/NavigationBarModal/NavigationBarModal';
import { Page } from '@/components/frame/Page/Page';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { stylesModalNavigationFix } from '@/theme/styles';
import { getPair } from './chartSymbol';

/** The course of the pair that is swapped. */
export function TradeChartScreen({ route }: ScreenProps<typeof ROUTES.WALLET_TRADE_CHART>) {
  const { t } = useTexts();
  const { goBack } = useNavigation();
  return (
    <Page style={stylesModalNavigationFix()}>
      <NavigationBarModal title={t('tradingView.title')} />
      <Chart symbol={getPair(route.params.from, route.params.to)} />
      <ButtonsBottom safe title={t('tradingView.back')} onPress={goBack} />
    </Page>
  );
}
