import { StyleSheet, View } from 'react-native';
import type { GET_MY_REFERRER } from '@/api/documents/wallet';
import type { ResultOf } from '@/api/graphql';
import { Divider } from '@/components/controls/Divider/Divider';
import { HistoryRow } from '@/components/lists/HistoryRow/HistoryRow';
import { OtherUserAvatar } from '@/components/players/OtherUserAvatar/OtherUserAvatar';
import { useTexts } from '@/i18n/useTexts';
import type { ThemeName } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { truncateEthAddress } from '@/utils/amounts';
import { ReferralExtendedInfo } from './ReferralExtendedInfo';

type Referrer = NonNullable<ResultOf<typeof GET_MY_REFERRER>['myReferrer']>;

/** Who has invited the player. */
export function MyReferrer({ user }: { user: Referrer }) {
  const { t } = useTexts();
  const themed = useThemedStyles(createStyles);
  return (
    <View style={themed.card}>
      <HistoryRow
        picture={
          <OtherUserAvatar imageUrl={user.mainPet?.image.thumbnailUrl} userId={user.walletAddress} size={scale(40)} />
        }
        title={truncateEthAddress(user.username || user.walletAddress)}
        time={t('referrals.myReferrer')}
        containerStyle={styles.row}
      />
      <Divider />
      <ReferralExtendedInfo user={user} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: 0, paddingVertical: 0 } });

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({ card: { ...stylesContainerWithBorderDefault(theme), gap: verticalScale(16) } });
