/*
 * Frames the achievements and tells the last one to leave out its divider. The type serves as the
 * key, so it must not occur twice in a list. An empty list still draws the border.
 */
import { View } from 'react-native';
import type { UserAchievement } from '@/api/types';
import { themePalettes } from '@/theme/palettes';
import { useTheme } from '@/theme/ThemeProvider';
import { Achievement } from './Achievement';

/** Achievements in a box, in the given order. */
export function AchievementList({ achievements }: { achievements: readonly UserAchievement[] }) {
  const { theme } = useTheme();
  return (
    <View style={{ borderWidth: 1, borderRadius: 12, borderColor: themePalettes[theme].border.primary }}>
      {achievements.map((achievement, index) => (
        <Achievement key={achievement.type} achievement={achievement} isLast={index === achievements.length - 1} />
      ))}
    </View>
  );
}
