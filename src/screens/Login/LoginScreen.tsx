import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Animation } from '@/components/controls/Animation/Animation';
import { Button } from '@/components/controls/Button/Button';
import { Divider } from '@/components/controls/Divider/Divider';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { Page } from '@/components/frame/Page/Page';
import { useTexts } from '@/i18n/useTexts';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { scale, verticalScale } from '@/theme/scaling';
import { isIOS } from '@/utils/env';
import { Agreement } from './components/Agreement';
import { LanguageSelector } from './components/LanguageSelector';
import { LoginWithEmail } from './components/LoginWithEmail';
import { OutsideSignIn } from './components/OutsideSignIn';

/** What the ways to sign in take of the window's height, and the least that the picture gets. */
const WAYS_HEIGHT = 450;
const LEAST_PICTURE = 80;

function Welcome() {
  const { t } = useTexts();
  const { windowWidth, freeHeight } = useDimensions();
  const width = Math.min(windowWidth * 0.85, Math.max(freeHeight - verticalScale(WAYS_HEIGHT), LEAST_PICTURE));
  return (
    <View style={styles.welcome}>
      <Animation animation="start" style={{ width }} />
      <TypoText type="HEADING_H3">
        {t('login.welcomeTo')}{' '}
        <TypoText type="HEADING_H3" colorType="ACCENT">
          Zolvane
        </TypoText>
      </TypoText>
    </View>
  );
}

export function LoginScreen() {
  const { t } = useTexts();
  const { top, bottom } = useSafeAreaInsets();
  const [showEmail, toggleEmail] = useState(false);

  return (
    <Page style={{ paddingTop: top, paddingBottom: bottom }}>
      <ScrollView contentContainerStyle={styles.content}>
        <Welcome />
        <View style={styles.ways}>
          <OutsideSignIn way="google" />
          {isIOS && <OutsideSignIn way="apple" />}
          <OutsideSignIn way="facebook" />
          <View style={styles.or}>
            <Divider customStyles={styles.line} />
            <TypoText type="SUBHEAD_SMALL_SEMIBOLD">{t('general.or')}</TypoText>
            <Divider customStyles={styles.line} />
          </View>
          <Button title={t('login.email')} onPress={() => toggleEmail(true)} />
          <Agreement />
          <LanguageSelector />
        </View>
      </ScrollView>
      <LoginWithEmail showEmail={showEmail} toggleEmail={toggleEmail} />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'space-between', padding: scale(20), gap: verticalScale(20) },
  welcome: { alignItems: 'center' },
  ways: { gap: verticalScale(12) },
  or: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  line: { flex: 1 },
});
