import { StyleSheet } from 'react-native';
import { GET_USER_ACHIEVEMENTS } from '@/api/documents/achievements';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { Placeholder } from '@/components/controls/Placeholder/Placeholder';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { PageScroll } from '@/components/frame/PageScroll/PageScroll';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { AchievementList } from '@/components/players/Achievement/AchievementList';
import { useTexts } from '@/i18n/useTexts';
import { useRecord } from '@/providers/loaders/useRecord';
import { scale, verticalScale } from '@/theme/scaling';

/** All that can be achieved, and how far the player has come. */
export function AchievementsMainScreen() {
  const { t } = useTexts();
  const { data, isLoading, reload } = useRecord(GET_USER_ACHIEVEMENTS, {});
  const achievements = data?.userAchievements;
  return (
    <Page>
      <NavigationBar filled={false} backIcon="leftArrow" title={t('Achievements.title')} />
      <PageScroll contentContainerStyle={styles.content}>
        <BlockHeader title={t('Achievements.title')} text={t('Achievements.text')} />
        {achievements?.length ? (
          <AchievementList achievements={achievements} />
        ) : isLoading ? (
          <Placeholder height={700} />
        ) : (
          <LoadFailed onRetry={reload} />
        )}
      </PageScroll>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: verticalScale(20), paddingHorizontal: scale(20), paddingTop: verticalScale(16) },
});
