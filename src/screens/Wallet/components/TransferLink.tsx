/*
 * Renders a small explorer link in the theme's secondary colour, or nothing when the transfer has
 * no address on the explorer.
 */
import { ExplorerLink } from '@/components/payment/ExplorerLink/ExplorerLink';
import { font } from '@/theme/font';
import { themePalettes } from '@/theme/palettes';
import { useTheme } from '@/theme/ThemeProvider';

/** Leads from a row to the transaction on the block explorer. */
export function TransferLink({ explorerUrl }: { explorerUrl: string | null }) {
  const { theme } = useTheme();
  // This return has to stay below useTheme, because hooks must run in the same order on each
  // render.
  if (!explorerUrl) return null;
  const color = themePalettes[theme].text.secondary;
  return (
    <ExplorerLink
      explorerUrl={explorerUrl}
      iconType="secondary"
      linkStyles={{ ...font({ size: 12, height: 16, weight: '700' }), color }}
    />
  );
}
