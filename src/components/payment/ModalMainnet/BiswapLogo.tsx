/*
 * Shows a line of text with the exchange's icon, which can be pressed only if the caller wants a
 * link and the settings have an address for it. Otherwise the same row is rendered disabled and
 * without the link role, so the layout is equal in both cases.
 */
import { StyleSheet, Text } from 'react-native';
import { Icon } from '@/components/controls/Icon/Icon';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { useTexts } from '@/i18n/useTexts';
import { openUrlOrShowError } from '@/providers/errors/openUrlOrShowError';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { settings } from '@/utils/env';

/** Names the exchange behind the swap. */
export function BiswapLogo({ withLink = false }: { withLink?: boolean }) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  // Is `false` without `withLink`. The role, `disabled` and the press handler all test whether it
  // is truthy, so an empty address counts as no link.
  const url = withLink && settings.dexWebsiteUrl;
  return (
    <Touchable
      role={url ? 'link' : undefined}
      disabled={!url}
      onPress={() => url && openUrlOrShowError(url)}
      style={styles.row}
    >
      <Text style={styles.text}>{t('trade.poweredBy')}</Text>
      <Icon name="biswap" />
    </Touchable>
  );
}

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'center',
      gap: scale(8),
      paddingVertical: verticalScale(8),
      marginBottom: verticalScale(24),
    },
    text: { ...font({ size: 14, weight: '400' }), color: themePalettes[theme].text.secondary },
  });
