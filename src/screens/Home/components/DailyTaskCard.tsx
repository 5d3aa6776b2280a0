import { StyleSheet, View } from 'react-native';
import { EnergyBlock } from '@/components/controls/EnergyBlock/EnergyBlock';
import { Placeholder } from '@/components/controls/Placeholder/Placeholder';
import { PressableCard } from '@/components/controls/PressableCard/PressableCard';
import { TaskHistoryIcon } from '@/components/controls/TaskHistoryIcon/TaskHistoryIcon';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useTexts } from '@/i18n/useTexts';
import { scale, verticalScale } from '@/theme/scaling';
import { statisticsFormatter } from '@/utils/numbers';
import type { TaskName, TaskSummary } from '../dailyTasks';

type Props = {
  taskName: TaskName;
  /** None until it has been loaded. */
  summary: TaskSummary | undefined;
  isLast: boolean;
  onPress: () => void;
};

/** One of the day's tasks, with the energy that it has brought. */
export function DailyTaskCard({ taskName, summary, isLast, onPress }: Props) {
  const { t } = useTexts();
  const energy = summary && { ...summary, collectedEnergy: statisticsFormatter(summary.collectedEnergy) };
  return (
    <PressableCard
      withHaptic={false}
      onPress={onPress}
      containerStyle={[styles.place, !isLast && styles.apart]}
      style={styles.card}
    >
      <TaskHistoryIcon slug={taskName} size={40} />
      <View style={styles.texts}>
        <TypoText type="SUBHEAD_BIG_BOLD" textAlign="center">
          {t(`HomeScreen.DailyTasks.${taskName}.title`)}
        </TypoText>
        <TypoText type="BODY_LITTLE">{t(`HomeScreen.DailyTasks.${taskName}.text`)}</TypoText>
      </View>
      {energy ? (
        <EnergyBlock text={t('HomeScreen.DailyTasks.collected', energy)} containerStyles={styles.energy} />
      ) : (
        <Placeholder width="70%" height={20} style={styles.awaited} />
      )}
    </PressableCard>
  );
}

const styles = StyleSheet.create({
  place: { flexGrow: 1 },
  apart: { marginRight: scale(12) },
  card: {
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: verticalScale(8),
    paddingHorizontal: scale(12),
    paddingVertical: verticalScale(16),
  },
  texts: { alignSelf: 'stretch' },
  // On small screens, its line needs some of the card's inner space.
  energy: { marginHorizontal: -10, paddingHorizontal: 0, paddingVertical: 0, backgroundColor: 'transparent' },
  awaited: { alignSelf: 'center' },
});
