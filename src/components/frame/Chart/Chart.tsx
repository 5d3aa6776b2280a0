import { HostedFrame } from '@/components/frame/HostedFrame/HostedFrame';
import { useTexts } from '@/i18n/useTexts';
import { useTheme } from '@/theme/ThemeProvider';
import { settings } from '@/utils/env';

/** Without a page that draws charts, nothing may lead to one. */
export const hasChart = Boolean(settings.chartUrl);

/** The course of a pair of coins, by the symbol that the page knows it by. Fills its parent. */
export function Chart({ symbol }: { symbol: string }) {
  const { t } = useTexts();
  const { theme } = useTheme();
  const uri = `${settings.chartUrl}?symbol=${symbol}&theme=${theme}`;
  return <HostedFrame key={uri} uri={uri} title={t('tradingView.title')} isFixed />;
}
