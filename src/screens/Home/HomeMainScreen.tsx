import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Later } from '@/components/frame/Later/Later';
import { onDemand } from '@/components/frame/OnDemand/onDemand';
import { SafeAreaCurvedTabContent } from '@/components/frame/SafeAreaCurvedTabContent/SafeAreaCurvedTabContent';
import { PullToRefresh } from '@/components/lists/PullToRefresh/PullToRefresh';
import { verticalScale } from '@/theme/scaling';
import { DailyTasksBlock } from './components/DailyTasksBlock';
import { GamesBlock } from './components/GamesBlock';
import { RecentlyAchievements } from './components/RecentlyAchievements';
import { useHomeMainScreen } from './useHomeMainScreen';

const BannersCarousel = onDemand(
  async () => (await import('@/components/players/Banners/BannersCarousel')).BannersCarousel,
);
const Prompts = onDemand(async () => (await import('./prompts/Prompts')).Prompts);

/** What a player sees first each day: what can be played, what was earned, and what is left to do. */
export function HomeMainScreen() {
  const home = useHomeMainScreen();
  const [bannerHeight, setBannerHeight] = useState(0);
  return (
    <SafeAreaCurvedTabContent>
      <PullToRefresh
        refreshing={home.isRefresh}
        onRefresh={home.handleRefresh}
        coveredHeight={bannerHeight && bannerHeight + 50}
        renderItem={() => (
          <View style={styles.content}>
            <GamesBlock games={home.games} isLocked={home.areGamesLocked} onRetry={home.retryGames} />
            <RecentlyAchievements achievements={home.achievements} onRetry={home.retryAchievements} />
            <Later>
              <DailyTasksBlock data={home.tasksConfig} onRetry={home.retryTasks} />
            </Later>
            <BannersCarousel containerStyle={styles.banners} />
            <View style={{ height: 40 + bannerHeight }} />
          </View>
        )}
      />
      <Prompts
        areGamesSettled={home.areGamesSettled}
        settledVisit={home.settledVisit}
        onBannerHeight={setBannerHeight}
      />
    </SafeAreaCurvedTabContent>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: verticalScale(20) },
  banners: { marginBottom: verticalScale(32) },
});
