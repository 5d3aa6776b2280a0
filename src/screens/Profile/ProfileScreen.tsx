import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { Divider } from '@/components/controls/Divider/Divider';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { PageScroll } from '@/components/frame/PageScroll/PageScroll';
import { Avatar } from '@/components/players/Avatar/Avatar';
import { LogOutModal } from '@/components/players/LogOutModal/LogOutModal';
import { UserRole } from '@/components/players/UserRole/UserRole';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { scale, verticalScale } from '@/theme/scaling';
import { DeleteAccount } from './components/DeleteAccount';
import { ProfileMenu } from './components/ProfileMenu';

/** The end of a long address always shows: it's cut in the middle, which browsers can't. */
const EMAIL_END = 12;

/** Who is signed in, with all settings, ways to get help, and the ways out. */
export function ProfileScreen() {
  const { t } = useTexts();
  const { user, hasRole, reloadUser } = useUser();
  const email = user?.email ?? '';
  const leaving = useVisibleHook();

  useOnFocus(() => {
    const timer = setTimeout(() => void reloadUser(), 500); // once the screen stands
    return () => clearTimeout(timer);
  });

  return (
    <Page>
      <NavigationBar filled={false} backIcon title={t('profile.title')} />
      <PageScroll>
        <View style={styles.player}>
          <Avatar size={56} />
          <View style={styles.name}>
            <View style={styles.email}>
              <TypoText type="SUBHEAD_BIG_BOLD" numberOfLines={1} additionalStyles={styles.cut}>
                {email.slice(0, -EMAIL_END)}
              </TypoText>
              <TypoText type="SUBHEAD_BIG_BOLD">{email.slice(-EMAIL_END)}</TypoText>
            </View>
            {hasRole && <UserRole withName />}
          </View>
        </View>
        <Divider />
        <ProfileMenu />
        <View style={styles.buttons}>
          <Button type="outline" title={t('profile.logOut')} onPress={leaving.open} />
          <DeleteAccount />
        </View>
      </PageScroll>
      <LogOutModal isVisible={leaving.isVisible} onClose={leaving.close} />
    </Page>
  );
}

const styles = StyleSheet.create({
  player: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(16),
    paddingHorizontal: scale(20),
    paddingBottom: verticalScale(16),
  },
  name: { flex: 1, gap: verticalScale(4) },
  email: { flexDirection: 'row' },
  cut: { flexShrink: 1 },
  buttons: { gap: verticalScale(16), paddingHorizontal: scale(20), paddingTop: verticalScale(12) },
});
