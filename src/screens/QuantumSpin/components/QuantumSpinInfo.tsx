import FairPicture from '@assets/scenes/quantum-spin-fair-card.svg';
import { StyleSheet, View } from 'react-native';
import { CardFeatureInfo } from '@/components/controls/CardFeatureInfo/CardFeatureInfo';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { InfoIcon } from '@/components/controls/InfoIcon/InfoIcon';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { ChancesTable } from '@/components/games/ChancesTable/ChancesTable';
import { useNavigation } from '@/hooks/useNavigation';
import { usePressGuard } from '@/hooks/usePressGuard';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { scale } from '@/theme/scaling';
import { balanceFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { priceString } from '@/utils/prices';
import { useQuantumSpinPrizes } from '../useQuantumSpin';

/** "opacity" is for the game's colour. */
type Look = { type?: 'default' | 'opacity' };

export const prizeText = (wei: string) => priceString(balanceFromWei(wei).valueShort, Coin.vzlv);

/** Says that results can be checked, and leads to how. */
export function QuantumSpinProvablyFair({ type, onInfoIconPress }: Look & { onInfoIconPress?: () => void }) {
  const { t } = useTexts();
  const { push } = useNavigation();
  const counts = usePressGuard(2000);
  const open = onInfoIconPress ?? (() => push(ROUTES.QUANTUM_SPIN_PROBABLY_FAIR));
  const isTinted = type === 'opacity';
  const title = t('HomeScreen.QuantumSpin.QuantumSpinProvablyFair.card.title');
  return (
    <CardFeatureInfo
      type={type}
      titleComponent={
        <View style={styles.title}>
          <TypoText type="SUBHEAD_BIG_BOLD" colorType={isTinted ? 'ON_DARK' : 'PRIMARY'}>
            {title}
          </TypoText>
          <InfoIcon about={title} iconColor={isTinted ? 'white' : undefined} onPress={() => counts() && open()} />
        </View>
      }
      text={t('HomeScreen.QuantumSpin.QuantumSpinProvablyFair.card.text')}
      icon={<FairPicture />}
    />
  );
}

/** The highest prize comes first. */
export function QuantumSpinChancesTable({ type }: Look) {
  const { t } = useTexts();
  const { prizes } = useQuantumSpinPrizes();
  if (!prizes.length) return null;
  return (
    <ChancesTable
      type={type}
      heading={t('general.KEYS.prizes')}
      rows={prizes.toReversed().map(({ zlvAmountWei, chance }) => ({
        picture: <CoinIcon slug={Coin.vzlv} size={32} />,
        text: prizeText(zlvAmountWei),
        chance,
      }))}
    />
  );
}

const styles = StyleSheet.create({ title: { flexDirection: 'row', alignItems: 'center', gap: scale(4) } });
