import { StyleSheet, View } from 'react-native';
import { EnergyBlock } from '@/components/controls/EnergyBlock/EnergyBlock';
import { Placeholder } from '@/components/controls/Placeholder/Placeholder';
import { AT_ONCE, Raised } from '@/components/controls/Raised/Raised';
import { TaskHistoryIcon } from '@/components/controls/TaskHistoryIcon/TaskHistoryIcon';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useTexts } from '@/i18n/useTexts';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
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
  const styles = useThemedStyles(createStyles);
  return (
    <Touchable {...AT_ONCE} onPress={onPress} style={[styles.place, !isLast && styles.apart]}>
      {({ pressed }) => (
        <Raised isPressed={pressed} lip={4} lipStyle={styles.lip} style={styles.card}>
          <TaskHistoryIcon slug={taskName} size={40} />
          <View style={styles.texts}>
            <TypoText type="SUBHEAD_BIG_BOLD" textAlign="center">
              {t(`HomeScreen.DailyTasks.${taskName}.title`)}
            </TypoText>
            <TypoText type="BODY_LITTLE">{t(`HomeScreen.DailyTasks.${taskName}.text`)}</TypoText>
          </View>
          {summary ? (
            <EnergyBlock text={t('HomeScreen.DailyTasks.collected', summary)} containerStyles={styles.energy} />
          ) : (
            <Placeholder width="70%" height={20} style={styles.awaited} />
          )}
        </Raised>
      )}
    </Touchable>
  );
}

const createStyles = (theme: ThemeName) => {
  const { background, border, shadow } = themePalettes[theme];
  const round = { borderRadius: moderateScale(12) };
  return StyleSheet.create({
    place: { flexGrow: 1 },
    apart: { marginRight: scale(12) },
    lip: { ...round, backgroundColor: shadow.default },
    card: {
      ...round,
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: verticalScale(8),
      paddingHorizontal: scale(12),
      paddingVertical: verticalScale(16),
      borderWidth: 1,
      borderColor: border.primary,
      backgroundColor: background,
    },
    texts: { alignSelf: 'stretch' },
    energy: { paddingHorizontal: 0, paddingVertical: 0, backgroundColor: 'transparent' },
    awaited: { alignSelf: 'center' },
  });
};
