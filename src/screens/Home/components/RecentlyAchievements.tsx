import { StyleSheet, View } from 'react-native';
import type { UserAchievement } from '@/api/types';
import { Button } from '@/components/controls/Button/Button';
import { Placeholder } from '@/components/controls/Placeholder/Placeholder';
import { onDemand } from '@/components/frame/OnDemand/onDemand';
import { AchievementList } from '@/components/players/Achievement/AchievementList';
import { useNavigation } from '@/hooks/useNavigation';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { scale } from '@/theme/scaling';
import { HomeBlock } from './HomeBlock';

const WhatIsAchievementsModal = onDemand(
  async () => (await import('./WhatIsAchievementsModal')).WhatIsAchievementsModal,
);

/** Of three rows, as most achievements take them. */
const HEIGHT = 328;

type Props = {
  /** None until they have been loaded. */
  achievements: UserAchievement[] | undefined;
  /** Given when they couldn't be loaded. */
  onRetry?: () => unknown;
};

/** What the player has unlocked last, or is on the way to. */
export function RecentlyAchievements({ achievements, onRetry }: Props) {
  const { t } = useTexts();
  const { push } = useNavigation();
  const about = useVisibleHook();
  const viewAll = () => push(ROUTES.ACHIEVEMENTS);
  if (achievements?.length === 0) return null;
  return (
    <>
      <HomeBlock
        title={t('Achievements.title')}
        onInfo={about.open}
        end={
          <Button
            type="text"
            size="md"
            title={t('wallet.nft.viewAll')}
            debouncedPress
            onPress={viewAll}
            containerStyle={styles.viewAll}
          />
        }
        onRetry={onRetry}
        height={HEIGHT}
        style={styles.block}
      >
        <View style={styles.list}>
          {achievements ? <AchievementList achievements={achievements} /> : <Placeholder height={HEIGHT} />}
        </View>
      </HomeBlock>
      <WhatIsAchievementsModal
        isVisible={about.isVisible}
        onClose={about.close}
        onAction={() => {
          about.close();
          viewAll();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  block: { marginBottom: 32 },
  viewAll: { alignSelf: 'center' },
  list: { marginHorizontal: scale(20) },
});
