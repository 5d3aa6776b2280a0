import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Pet } from '@/api/types';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { useOnOpen } from '@/hooks/useOnOpen';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { prefetchImage } from '@/platform/pictures';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { scale, verticalScale } from '@/theme/scaling';
import { within } from '@/utils/delays';
import { LikeDislikeButtons } from './components/LikeDislikeButtons';
import { MatchHandler } from './components/MatchHandler';
import { NextCheck } from './components/NextCheck';

/** What slow pictures may hold up the screen for. */
const PATIENCE = 5000;

/** The player has found another player's pet, which meets their own. */
export function VerifyUserMatchScreen({ route }: ScreenProps<typeof ROUTES.SOCIALIZE_TO_EARN_VERIFY_USER_MATCH>) {
  const { t } = useTexts();
  const check = route.params.currentSubtask;
  const { socialTask, playablePets } = usePlay();
  const myPet = socialTask?.latestTask?.pet ?? playablePets?.[0];
  const findPet = check?.socialTask.pet ?? undefined;
  const [isLoaded, setIsLoaded] = useState(false);

  useOnOpen(() => {
    const pictures = [myPet, findPet].flatMap(pet => pet?.image.thumbnailUrl ?? []);
    const log = (failure: unknown) => Console.error('[VerifyUserMatchScreen]', failure);
    void within(PATIENCE, prefetchImage(pictures).catch(log)).then(() => setIsLoaded(true));
  });

  if (!isLoaded) return <LoadingComponent fullPage />;
  return (
    <Page>
      <NavigationBar backIcon="close" filled={false} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <MatchHandler myPet={myPet} findPet={findPet} />
        <View>
          <TypoText role="heading" type="HEADING_H4" textAlign="center">
            {t('socializeToEarn.verifyUser.verifyMatch.title')}
          </TypoText>
          {myPet && findPet && <Names myPet={myPet} findPet={findPet} />}
        </View>
        {check && findPet && <LikeDislikeButtons taskId={check.id} pet={findPet} />}
      </ScrollView>
      <NextCheck
        next={t('socializeToEarn.verifyUser.verifyMatch.button1')}
        finish={t('socializeToEarn.verifyUser.verifyMatch.button2')}
      />
    </Page>
  );
}

type NamedPet = Pick<Pet, 'name'>;

function Names({ myPet, findPet }: { myPet: NamedPet; findPet: NamedPet }) {
  const { t } = useTexts();
  const name = (pet: NamedPet) => (
    <TypoText type="BODY_MEDIUM" colorType="PRIMARY">
      "{pet.name}"
    </TypoText>
  );
  return (
    <TypoText type="BODY_MEDIUM" colorType="SECONDARY" textAlign="center">
      {t('socializeToEarn.verifyUser.verifyMatch.text.step1')}
      {name(myPet)}
      {t('socializeToEarn.verifyUser.verifyMatch.text.step2')}
      {name(findPet)}
      {t('socializeToEarn.verifyUser.verifyMatch.text.step3')}
    </TypoText>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    gap: verticalScale(24),
    paddingHorizontal: scale(20),
    paddingBottom: verticalScale(24),
  },
});
