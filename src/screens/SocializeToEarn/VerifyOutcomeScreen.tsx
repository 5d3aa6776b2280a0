import { ScrollView, StyleSheet } from 'react-native';
import { Animation } from '@/components/controls/Animation/Animation';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { scale, verticalScale } from '@/theme/scaling';
import { NextCheck } from './components/NextCheck';

const crying = <ImageZolvard type="cry" size="big" />;

const outcomes = {
  [ROUTES.SOCIALIZE_TO_EARN_VERIFY_USER_FAILED]: { texts: 'verifyFailed', picture: crying },
  [ROUTES.SOCIALIZE_TO_EARN_VERIFY_USER_NOT_FOUND]: {
    texts: 'verifyNotFound',
    picture: <Animation animation="cry" style={{ width: 200 }} />,
  },
  [ROUTES.SOCIALIZE_TO_EARN_VERIFY_USER_ALREADY_COMPLETED]: { texts: 'verifyAlreadyCompleted', picture: crying },
} as const;

/** A check that has ended without a found pet. */
export function VerifyOutcomeScreen({ route }: ScreenProps<keyof typeof outcomes>) {
  const { t } = useTexts();
  const { texts, picture } = outcomes[route.name];
  return (
    <Page>
      <NavigationBar backIcon="close" filled={false} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <BlockHeader
          type="emptyState"
          emptyStateIcon={picture}
          title={t(`socializeToEarn.verifyUser.${texts}.title`)}
          text={t(`socializeToEarn.verifyUser.${texts}.text`)}
        />
      </ScrollView>
      <NextCheck
        next={t(`socializeToEarn.verifyUser.${texts}.button1`)}
        finish={t(`socializeToEarn.verifyUser.${texts}.button2`)}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: scale(20), paddingVertical: verticalScale(20) },
});
