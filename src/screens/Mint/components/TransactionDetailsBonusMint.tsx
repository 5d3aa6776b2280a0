import Bonus from '@assets/scenes/mint-bonus.svg';
import { StyleSheet, View } from 'react-native';
import type { Rank } from '@/api/types';
import { InfoIcon } from '@/components/controls/InfoIcon/InfoIcon';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { scale } from '@/theme/scaling';
import { balanceFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';

type Props = { mintBonus: NonNullable<Rank['mintBonus']>; slug: string };

/** What the rank of the new pet brings on top. */
export function TransactionDetailsBonusMint({ mintBonus, slug }: Props) {
  const { t } = useTexts();
  const { navigate } = useNavigation();
  return (
    <View style={styles.row}>
      <Bonus width={64} height={64} />
      <View style={styles.texts}>
        <TypoText type="SUBHEAD_SMALL_SEMIBOLD">{t('MintBonusScreen.mintSuccess.title')}</TypoText>
        <View style={styles.title}>
          <TypoText type="SUBHEAD_BIG_BOLD">{t('MintBonusScreen.mintSuccess.text')}</TypoText>
          <InfoIcon
            about={t('MintBonusScreen.mintSuccess.text')}
            iconSize={20}
            onPress={() => navigate(ROUTES.BONUS_MINT_RANKS_INFO, { screenInfo: { mintBonus, slug, withBtn: false } })}
          />
        </View>
      </View>
      <TypoText type="SUBHEAD_BIG_BOLD">
        {balanceFromWei(mintBonus.zlvpAmountWei).valueShort} {Coin.zlvp}
      </TypoText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  texts: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: scale(4) },
});
