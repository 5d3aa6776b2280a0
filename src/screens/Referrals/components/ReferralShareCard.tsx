import NoPet from '@assets/scenes/referral-no-pet.svg';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { CacheImage } from '@/components/controls/CacheImage/CacheImage';
import { Icon } from '@/components/controls/Icon/Icon';
import { useTexts } from '@/i18n/useTexts';
import { getDeeplinkReferralsInvite } from '@/navigation/links';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { statisticsFormatter } from '@/utils/numbers';
import type { ReferralCardBackground } from '../cardBackgrounds';

type Props = {
  backgroundColor: ReferralCardBackground;
  code: string;
  /** The player's main pet; its rows are missing without one. */
  pet?: { name: string; imageUrl?: string | null };
  collectedEnergy: number;
  leaderBoardPlace?: string;
};

/** The picture by which players invite their friends. */
export function ReferralShareCard({ backgroundColor, code, pet, collectedEnergy, leaderBoardPlace }: Props) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { color } = backgroundColor;
  return (
    <View style={[styles.card, { backgroundColor: color }, !pet && styles.belowBadge]}>
      {!pet && (
        <View style={styles.badge}>
          <NoPet width={36} height={48} color={color} />
        </View>
      )}
      <View style={styles.paper}>
        <QRCode value={getDeeplinkReferralsInvite(code)} size={124} />
      </View>
      <View>
        <Text allowFontScaling={false} style={styles.code}>
          #{code}
        </Text>
        <Text allowFontScaling={false} style={styles.text}>
          {t('referrals.inviteUsersScreen.text')}
        </Text>
      </View>
      {pet && (
        <View style={styles.rows}>
          <Row
            picture={<CacheImage source={pet.imageUrl} alt="Referral Code" isCaptured style={styles.pet} />}
            value={pet.name}
            label={t('referrals.inviteUsersScreen.myNFT')}
          />
          <Row
            picture={<Icon name="energy" size={40} />}
            value={statisticsFormatter(collectedEnergy)}
            label={t('referrals.inviteUsersScreen.collectedEnergy')}
          />
          {leaderBoardPlace && (
            <Row
              picture={<Icon name="level" size={40} />}
              value={leaderBoardPlace}
              label={t('referrals.inviteUsersScreen.leaderBoard')}
            />
          )}
        </View>
      )}
    </View>
  );
}

function Row({ picture, value, label }: { picture: ReactNode; value: string; label: string }) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.row}>
      {picture}
      <View style={styles.texts}>
        <Text allowFontScaling={false} numberOfLines={1} style={styles.value}>
          {value}
        </Text>
        <Text allowFontScaling={false} style={styles.label}>
          {label}
        </Text>
      </View>
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { background, backgroundOpacity, border, text } = themePalettes[theme];
  const white = { color: text.onLight };
  return StyleSheet.create({
    card: {
      alignItems: 'center',
      gap: verticalScale(16),
      paddingHorizontal: scale(16),
      paddingVertical: verticalScale(24),
      borderRadius: moderateScale(20),
    },
    belowBadge: { paddingTop: verticalScale(48) },
    badge: {
      position: 'absolute',
      top: -32,
      width: 64,
      height: 64,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderRadius: 32,
      borderColor: border.primary,
      backgroundColor: background,
    },
    paper: {
      width: 148,
      height: 148,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: moderateScale(12),
      backgroundColor: '#fff',
    },
    code: {
      ...font({ size: 22, height: 30, weight: '800' }),
      ...white,
      textAlign: 'center',
      textTransform: 'uppercase',
    },
    text: { ...font({ size: 14, height: 20, weight: '600' }), ...white, textAlign: 'center' },
    rows: { alignSelf: 'stretch', gap: verticalScale(8) },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: scale(12),
      padding: 8,
      borderRadius: moderateScale(12),
      backgroundColor: backgroundOpacity,
    },
    pet: { width: 40, height: 40, borderRadius: 6 },
    texts: { flex: 1, alignItems: 'flex-end' },
    value: { ...font({ size: 16, height: 24, weight: '700' }), ...white },
    label: { ...font({ size: 12, height: 16, weight: '600' }), ...white },
  });
};
