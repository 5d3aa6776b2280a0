import { StyleSheet, View } from 'react-native';
import { CopyToClipboardButton } from '@/components/controls/CopyToClipboardButton/CopyToClipboardButton';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useTexts } from '@/i18n/useTexts';
import { getDeeplinkReferralsInvite, ReferralsInviteLink } from '@/navigation/links';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useTheme } from '@/theme/ThemeProvider';

/** The player's own code and link, to be copied; without labels on a coloured ground. */
export function ReferralRows({ isLabelled = false }: { isLabelled?: boolean }) {
  const { t } = useTexts();
  const { user } = useUser();
  const code = user?.referralCode?.toUpperCase();
  if (!code) return null;
  const link = getDeeplinkReferralsInvite(code).toLowerCase();
  return (
    <>
      <CopyRow label={isLabelled ? t('referrals.referralCode') : undefined} text={`#${code}`} value={code} />
      <CopyRow
        label={isLabelled ? t('referrals.referralLink') : undefined}
        text={ReferralsInviteLink(link)}
        value={link}
      />
    </>
  );
}

function CopyRow({ label, text, value }: { label?: string; text: string; value: string }) {
  const { theme } = useTheme();
  const { background, backgroundPrimary } = themePalettes[theme];
  return (
    <View style={[styles.pill, { backgroundColor: label ? backgroundPrimary : background }]}>
      {label && (
        <TypoText type="SUBHEAD_SMALL_SEMIBOLD" additionalStyles={styles.label}>
          {label}
        </TypoText>
      )}
      <View style={[styles.value, !label && styles.wide]}>
        <TypoText type="SUBHEAD_SMALL_BOLD" numberOfLines={1} ellipsizeMode="middle" additionalStyles={styles.text}>
          {text}
        </TypoText>
        <CopyToClipboardButton value={value} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scale(12),
    paddingHorizontal: scale(16),
    paddingVertical: verticalScale(12),
    borderRadius: 100,
  },
  label: { flexShrink: 0, maxWidth: '40%' },
  wide: { justifyContent: 'space-between' },
  value: {
    flexShrink: 1,
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: scale(8),
  },
  text: { flexShrink: 1 },
});
