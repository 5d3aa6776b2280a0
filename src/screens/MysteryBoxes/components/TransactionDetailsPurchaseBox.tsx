import Box from '@assets/things/box-closed.svg';
import { StyleSheet, View } from 'react-native';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useTexts } from '@/i18n/useTexts';
import { scale } from '@/theme/scaling';

/** How many boxes are bought. */
export function TransactionDetailsPurchaseBox({ amount }: { amount: number }) {
  const { t } = useTexts();
  return (
    <View style={styles.row}>
      <Box width={64} height={64} />
      <View style={styles.texts}>
        <TypoText type="SUBHEAD_SMALL_SEMIBOLD">{t('mysteryBoxes.purchaseCheckout.transactionDetails.label')}</TypoText>
        <TypoText type="SUBHEAD_BIG_BOLD">
          {t('mysteryBoxes.purchaseCheckout.transactionDetails.text', { amount })}
        </TypoText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  texts: { flex: 1 },
});
