/*
 * Renders a text link with an optional icon. The address is the given URL or else one built from
 * the configured explorer and a wallet address, and the platform decides whether the browser or a
 * press handler opens it.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/controls/Icon/Icon';
import { useTexts } from '@/i18n/useTexts';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { openUrlOrShowError } from '@/providers/errors/openUrlOrShowError';
import { font } from '@/theme/font';
import { type Palette, type ThemeName, themePalettes } from '@/theme/palettes';
import { scale } from '@/theme/scaling';
import { useTheme } from '@/theme/ThemeProvider';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { isWeb } from '@/utils/env';

type Props = {
  explorerUrl?: string | null;
  /** Shows this wallet when there is no `explorerUrl`. */
  walletAddress?: string | null;
  title?: string;
  showIcon?: boolean;
  /**
   * Colours the icon only; the text keeps the accent colour unless linkStyles changes it.
   */
  iconType?: keyof Palette['text'];
  linkStyles?: StyleProp<TextStyle>;
  containerStyles?: StyleProp<ViewStyle>;
};

/** Leads to a transaction or a wallet on the block explorer. */
export function ExplorerLink({
  explorerUrl,
  walletAddress,
  title,
  showIcon = true,
  iconType = 'accent',
  linkStyles,
  containerStyles,
}: Props) {
  const { t } = useTexts();
  const { theme } = useTheme();
  const styles = useThemedStyles(createStyles);
  const { config } = useConfig();
  // With ||, an empty explorerUrl also falls through to the wallet. A caller that passes neither
  // has to hide the link itself, as CheckoutSuccessScreen does.
  const url = explorerUrl || `${config?.blockExplorerURL}/address/${walletAddress}`;
  // On the web the text becomes a real anchor, and React Native Web puts the underscore before
  // "blank" itself. Elsewhere href means nothing to Text, so a press opens the URL.
  const press = isWeb
    ? { href: url, hrefAttrs: { target: 'blank', rel: 'noreferrer' } }
    : { onPress: () => openUrlOrShowError(url) };
  return (
    <View style={[styles.row, containerStyles]}>
      <Text role="link" style={[styles.link, linkStyles]} {...press}>
        {title || t('wallet.viewOnBscScan')}
      </Text>
      {showIcon && <Icon name="explore" size={16} color={themePalettes[theme].text[iconType]} />}
    </View>
  );
}

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: scale(4) },
    link: { ...font({ size: 14, height: 20, weight: '600' }), color: themePalettes[theme].text.accent },
  });
