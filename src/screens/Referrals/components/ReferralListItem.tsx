import Badge from '@assets/scenes/referrals-indirect-badge.svg';
import { StyleSheet, View } from 'react-native';
import type { ReferralUser } from '@/api/types';
import { CircleDivider } from '@/components/controls/Divider/Divider';
import { Icon } from '@/components/controls/Icon/Icon';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { HistoryRow } from '@/components/lists/HistoryRow/HistoryRow';
import { OtherUserAvatar } from '@/components/players/OtherUserAvatar/OtherUserAvatar';
import { useDates } from '@/i18n/useDates';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { scale, verticalScale } from '@/theme/scaling';
import { truncateEthAddress } from '@/utils/amounts';
import { statisticsFormatter } from '@/utils/numbers';

type Props = { item: ReferralUser; onPress: () => void };

/** Somebody who was invited; marked, if they count for the boost. */
export function ReferralListItem({ item, onPress }: Props) {
  const { dateFormatterYear } = useDates();
  const { config } = useConfig();
  const { user, type, active, createdAt } = item;
  const energy = user.energy ?? 0;
  const hasPlayed = Boolean(config) && energy >= config!.rewardEnergyThreshold;
  return (
    <HistoryRow
      isFramed
      isMarked={active}
      picture={
        <>
          <OtherUserAvatar imageUrl={user.mainPet?.image.thumbnailUrl} userId={user.walletAddress} size={scale(40)} />
          {type !== 'Direct' && (
            <View style={styles.badge}>
              <Badge width={20} height={20} />
            </View>
          )}
        </>
      }
      title={truncateEthAddress(user.username || user.walletAddress)}
      details={
        <View style={styles.details}>
          <TypoText type="BODY_LITTLE">{dateFormatterYear(createdAt)}</TypoText>
          <CircleDivider />
          <Icon name="energy" size={20} />
          <TypoText type="SUBHEAD_LITTLE_BOLD" colorType={hasPlayed ? 'ACCENT' : 'WARNING'}>
            {statisticsFormatter(energy)}
          </TypoText>
        </View>
      }
      onPress={onPress}
      containerStyle={styles.row}
    />
  );
}

const styles = StyleSheet.create({
  row: { marginHorizontal: scale(20), marginBottom: verticalScale(12) },
  badge: { position: 'absolute', right: -4, bottom: -4 },
  details: { flexDirection: 'row', alignItems: 'center' },
});
