import type { ReactNode } from 'react';
import { type ColorValue, StyleSheet, Text, View } from 'react-native';
import { StatusIcon } from '@/components/controls/StatusIcon/StatusIcon';
import { TagStatus, type TagStatusName } from '@/components/controls/TagStatus/TagStatus';
import { type SummaryRow, TransactionSummary } from '@/components/controls/TransactionSummary/TransactionSummary';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { PageScroll } from '@/components/frame/PageScroll/PageScroll';
import { useTexts } from '@/i18n/useTexts';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = {
  status: TagStatusName;
  /** The status in words. */
  title: string;
  /** Beside the status. */
  info?: ReactNode;
  amount?: string;
  amountColor?: ColorValue;
  /** What kind of transaction it was. */
  text: string;
  /** Where to learn more. */
  link?: ReactNode;
  rows: (SummaryRow | null | undefined | false | '')[];
};

/** One entry of a wallet's history, as its row knew it. */
export function TransactionDetails({ status, title, info, amount, amountColor, text, link, rows }: Props) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  return (
    <Page>
      <NavigationBar backIcon="leftArrow" title={t('wallet.transactionDetails')} />
      <PageScroll>
        <View style={styles.upper}>
          <View style={styles.status}>
            <TagStatus status={status} text={title} icon={<StatusIcon slug={status} />} />
            {info}
          </View>
          {amount !== undefined && (
            <View>
              <Text style={styles.label}>{t('wallet.amount')}</Text>
              <Text style={[styles.amount, { color: amountColor }]}>{amount}</Text>
            </View>
          )}
          <Text style={styles.text}>{text}</Text>
          {link}
        </View>
        <TransactionSummary values={rows} containerStyle={styles.rows} />
      </PageScroll>
    </Page>
  );
}

const createStyles = (theme: ThemeName) => {
  const { border, text } = themePalettes[theme];
  return StyleSheet.create({
    upper: {
      alignItems: 'center',
      gap: verticalScale(12),
      paddingHorizontal: scale(20),
      paddingVertical: verticalScale(24),
    },
    status: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
    label: { ...font({ size: 14, height: 20 }), color: text.secondary, textAlign: 'center' },
    amount: { ...font({ size: 28, height: 36, weight: '700' }), textAlign: 'center' },
    text: { ...font({ size: 15, height: 22 }), color: text.secondary, textAlign: 'center' },
    rows: {
      paddingHorizontal: scale(20),
      paddingTop: verticalScale(24),
      borderTopWidth: 1,
      borderColor: border.primary,
    },
  });
};
