import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { EmptyList } from '@/components/controls/EmptyList/EmptyList';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useTexts } from '@/i18n/useTexts';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesSafeArea } from '@/theme/styles';
import { useTheme } from '@/theme/ThemeProvider';

type Props = {
  onRetry?: () => unknown;
  /** One line, for a block among others. */
  isSmall?: boolean;
  /** In the middle of a page of its own, in its usual colour also on a coloured screen. */
  fullPage?: boolean;
};

/** Stands in place of what couldn't be loaded. */
export function LoadFailed({ onRetry, isSmall = false, fullPage = false }: Props) {
  const { t } = useTexts();
  const { theme } = useTheme();
  const retry = () => void onRetry?.();
  if (!isSmall) {
    return (
      <View role="alert" style={fullPage && [stylesSafeArea(theme), styles.page]}>
        <EmptyList
          withAnimation="cry"
          emptyTitle={t('general.errors.ops.text1')}
          emptyText={t('general.errors.ops.text2')}
          emptyButtonText={t('general.BUTTONS.tryAgain')}
          onPressButton={retry}
        />
      </View>
    );
  }
  return (
    <View role="alert" style={styles.line}>
      <TypoText type="BODY_LITTLE">{t('general.errors.ops.text2')}</TypoText>
      <Button type="text" size="md" title={t('general.BUTTONS.tryAgain')} onPress={retry} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { justifyContent: 'center' },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: scale(8),
    paddingHorizontal: scale(20),
    paddingVertical: verticalScale(12),
  },
});
