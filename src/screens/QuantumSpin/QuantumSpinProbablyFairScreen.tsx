import Seed from '@assets/icons/row-seed.svg';
import Picture from '@assets/scenes/quantum-spin-fair.svg';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { CopyToClipboardButton } from '@/components/controls/CopyToClipboardButton/CopyToClipboardButton';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { ModalPage } from '@/components/frame/ModalPage/ModalPage';
import { PageScroll } from '@/components/frame/PageScroll/PageScroll';
import { useTexts } from '@/i18n/useTexts';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useTheme } from '@/theme/ThemeProvider';
import { statisticsFormatter } from '@/utils/numbers';
import { ChainResults } from './components/ChainResults';
import { LatestRounds } from './components/LatestRounds';
import { QuantumSpinInfoItem } from './components/QuantumSpinInfoItem';
import { useQuantumSpinConfig } from './useQuantumSpin';
import { VERIFICATION_EXAMPLE_CODE } from './verificationExample';

const ROUNDS = 10_000_000;

/** How anybody can check what the wheel has brought. */
export function QuantumSpinProbablyFairScreen() {
  const { t } = useTexts();
  const { theme } = useTheme();
  const { config } = useQuantumSpinConfig();
  const text = 'HomeScreen.QuantumSpin.QuantumSpinProvablyFair';
  const frame = stylesContainerWithBorderDefault(theme);
  return (
    <ModalPage title={t(`${text}.title`)}>
      <PageScroll contentContainerStyle={styles.content}>
        <View>
          <BlockHeader
            type="emptyState"
            emptyStateIcon={<Picture />}
            title={t(`${text}.title`)}
            text={t(`${text}.text`)}
          />
        </View>
        {config && (
          <View style={[frame, styles.facts]}>
            <ChainResults />
            <QuantumSpinInfoItem
              Picture={Seed}
              title={t('general.KEYS.globalSeed')}
              text={config.globalSeed}
              copyText={config.globalSeed}
            />
          </View>
        )}
        <LatestRounds />
        <BlockHeader
          title={t(`${text}.algorithm.title`)}
          dropDownText={t(`${text}.algorithm.text`, {
            rounds: statisticsFormatter(config?.pregeneratedHashesCount || ROUNDS),
          })}
        />
        <BlockHeader title={t(`${text}.verification.title`)} text={t(`${text}.verification.text`)} />
        <View style={[frame, styles.code]}>
          <ScrollView nestedScrollEnabled showsVerticalScrollIndicator={false}>
            <TypoText type="BODY_SMALL" colorType="PRIMARY">
              {VERIFICATION_EXAMPLE_CODE}
            </TypoText>
          </ScrollView>
          <View style={styles.copy}>
            <CopyToClipboardButton value={VERIFICATION_EXAMPLE_CODE} isFramed />
          </View>
        </View>
      </PageScroll>
    </ModalPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: verticalScale(24), paddingHorizontal: scale(20) },
  facts: { gap: verticalScale(16) },
  code: { height: 240 },
  copy: { position: 'absolute', top: 12, right: 12 },
});
