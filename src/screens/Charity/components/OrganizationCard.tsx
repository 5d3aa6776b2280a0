/*
 * Draws one organisation as a pressable card: logo, name, shortened description and the sum
 * donated so far. The organisation comes in as a prop, while the player's own choice is read from
 * the user provider, so the card works out for itself whether to carry the label of the current
 * one. A press hands over the id alone, not the record.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CacheImage } from '@/components/controls/CacheImage/CacheImage';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { CurrentLabel } from '@/components/controls/CurrentLabel/CurrentLabel';
import { PressableCard } from '@/components/controls/PressableCard/PressableCard';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { scale, verticalScale } from '@/theme/scaling';
import { balanceShortFormatterFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import type { Organization } from '../useCharity';

type Props = { charity: Organization; containerStyle?: StyleProp<ViewStyle> };

/** An organisation in short; it leads to the details. */
export function OrganizationCard({ charity, containerStyle }: Props) {
  const { t } = useTexts();
  // Compared by id because the player's record and the list hold separate objects for one
  // organisation. With no user, or a user without a charity, the left side is undefined and no
  // label is drawn.
  const { user } = useUser();
  const { navigateToDetailedOrganization } = useNavigation();
  return (
    <PressableCard onPress={() => navigateToDetailedOrganization(charity.id)} containerStyle={containerStyle}>
      <CacheImage source={charity.logoUrl} style={styles.logo} />
      <View style={styles.texts}>
        {user?.charity?.id === charity.id && <CurrentLabel text={t('charity.current')} />}
        <TypoText type="HEADING_H6">{charity.name}</TypoText>
        <TypoText type="BODY_SMALL" numberOfLines={2}>
          {charity.description}
        </TypoText>
        <View style={styles.total}>
          <CoinIcon slug={Coin.zlvp} size={24} />
          <TypoText type="SUBHEAD_SMALL_BOLD">
            {balanceShortFormatterFromWei(charity.totalDonationsZlvpWei)} {Coin.zlvp} {t('charity.donated')}
          </TypoText>
        </View>
      </View>
    </PressableCard>
  );
}

/**
 * The logo rounds its top corners only, as the text block follows right below it.
 */
const styles = StyleSheet.create({
  logo: { height: 200, borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  texts: { gap: verticalScale(8), padding: scale(16) },
  total: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
});
