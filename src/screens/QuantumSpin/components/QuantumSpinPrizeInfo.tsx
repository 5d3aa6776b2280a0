import RoundDate from '@assets/icons/row-date.svg';
import Hash from '@assets/icons/row-hash.svg';
import RoundId from '@assets/icons/row-round-id.svg';
import Stars from '@assets/scenes/mystery-box-stars.svg';
import { StyleSheet, View } from 'react-native';
import type { QuantumSpinGame } from '@/api/types';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useDates } from '@/i18n/useDates';
import { useTexts } from '@/i18n/useTexts';
import { verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useTheme } from '@/theme/ThemeProvider';
import { Coin } from '@/utils/coins';
import { ChainResults } from './ChainResults';
import { prizeText, QuantumSpinProvablyFair } from './QuantumSpinInfo';
import { QuantumSpinInfoItem } from './QuantumSpinInfoItem';

type Props = { data: QuantumSpinGame; withProvably?: boolean };

/** What a spin has brought, and by what it can be checked. */
export function QuantumSpinPrizeInfo({ data, withProvably = false }: Props) {
  const { t } = useTexts();
  const { dateFormatterFull } = useDates();
  const { theme } = useTheme();
  const { id, hash, date } = data;
  const coin = prizeText(data.zlvAmountWei);
  return (
    <View style={styles.block}>
      <View>
        <BlockHeader
          type="emptyState"
          emptyStateIcon={
            <View style={styles.picture}>
              <CoinIcon slug={Coin.vzlv} size={110} />
              <View style={styles.stars}>
                <Stars width={188} height={188} />
              </View>
            </View>
          }
          titleComponent={
            <>
              <TypoText type="HEADING_H4" colorType="ACCENT">
                {coin}
              </TypoText>
              {` ${t('general.KEYS.won')}!`}
            </>
          }
          text={t('HomeScreen.QuantumSpin.QuantumSuccess.coin', { coin })}
        />
      </View>
      {withProvably && <QuantumSpinProvablyFair />}
      <View style={[stylesContainerWithBorderDefault(theme), styles.facts]}>
        <ChainResults />
        <QuantumSpinInfoItem Picture={RoundId} title={t('general.KEYS.roundId')} text={`#${id}`} copyText={id} />
        <QuantumSpinInfoItem Picture={Hash} title={t('general.KEYS.hash')} text={hash} copyText={hash} />
        <QuantumSpinInfoItem Picture={RoundDate} title={t('general.KEYS.date')} text={dateFormatterFull(date)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: verticalScale(20) },
  picture: { alignItems: 'center', justifyContent: 'center', width: 175, height: 188 },
  stars: { position: 'absolute' },
  facts: { gap: verticalScale(16) },
});
