import { StyleSheet } from 'react-native';
import { Carousel } from '@/components/controls/Carousel/Carousel';
import { EnergyBlock } from '@/components/controls/EnergyBlock/EnergyBlock';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { scale } from '@/theme/scaling';
import { statisticsFormatter } from '@/utils/numbers';
import { summarizeTasks, taskNames } from '../dailyTasks';
import { DailyTaskCard } from './DailyTaskCard';
import { HomeBlock } from './HomeBlock';

/** What a day's tasks can bring together. */
const MAX_ENERGY = 100;

type Props = {
  /** None until the tasks have been loaded. */
  data: Parameters<typeof summarizeTasks>[0] | undefined;
  /** Given when they couldn't be loaded. */
  onRetry?: () => unknown;
};

/** The day's four energy tasks at a glance; each card leads to their list. */
export function DailyTasksBlock({ data, onRetry }: Props) {
  const { t } = useTexts();
  const { windowWidth } = useDimensions();
  const { navigateToTasks } = useNavigation();
  const summaries = data && summarizeTasks(data);
  const collectedEnergy = statisticsFormatter(
    taskNames.reduce((sum, name) => sum + (summaries?.[name].collectedEnergy ?? 0), 0),
  );
  return (
    <HomeBlock
      title={t('HomeScreen.DailyTasks.header')}
      end={
        !onRetry && (
          <EnergyBlock text={t('HomeScreen.DailyTasks.collected', { collectedEnergy, maxEnergy: MAX_ENERGY })} />
        )
      }
      onRetry={onRetry}
      height={190}
      style={styles.block}
    >
      <Carousel
        data={taskNames}
        snapEnabled={false}
        inset={scale(20)}
        sliderWidth={windowWidth}
        itemWidth={Math.max((windowWidth - scale(20)) / 2, 160)}
        renderItem={(name, index) => (
          <DailyTaskCard
            taskName={name}
            summary={summaries?.[name]}
            isLast={index === taskNames.length - 1}
            onPress={() => navigateToTasks()}
          />
        )}
      />
    </HomeBlock>
  );
}

const styles = StyleSheet.create({ block: { marginBottom: 32 } });
