import Completed from '@assets/marks/CONFIRMED.svg';
import Failed from '@assets/marks/FAILED.svg';
import Waiting from '@assets/marks/PENDING.svg';
import { StyleSheet, Text } from 'react-native';
import { Icon } from '@/components/controls/Icon/Icon';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { useTexts } from '@/i18n/useTexts';
import { font } from '@/theme/font';
import { themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useTheme } from '@/theme/ThemeProvider';
import type { TaskLook } from '../taskLooks';

const looks = {
  COMPLETED: { Mark: Completed, color: 'confirmed' },
  AWAITS_VERIFICATION: { Mark: Waiting, color: 'pending' },
  MODERATOR_VERIFICATION_REQUIRED: { Mark: Waiting, color: 'pending' },
  FAILED: { Mark: Failed, color: 'failed' },
} as const;

type Props = {
  status: NonNullable<TaskLook['status']>;
  /** Makes a button of the pill, with a question mark. */
  onPress?: () => void;
};

/** How a task has ended, or what it waits for. */
export function TaskStatusBadge({ status, onPress }: Props) {
  const { t } = useTexts();
  const { theme } = useTheme();
  const { Mark, color } = looks[status];
  const colors = themePalettes[theme].statutes[color];
  return (
    <Touchable
      role={onPress ? 'button' : undefined}
      accessible={Boolean(onPress)}
      disabled={!onPress}
      hitSlop={8}
      onPress={onPress}
      style={[styles.pill, { backgroundColor: colors.background }]}
    >
      <Mark width={16} height={16} />
      <Text style={[styles.text, { color: colors.text }]}>{t(`statuses.${status}.title`)}</Text>
      {onPress && <Icon name="question" size={20} color={colors.text} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: scale(6),
    paddingHorizontal: scale(10),
    paddingVertical: verticalScale(5),
    borderRadius: 100,
  },
  text: { ...font({ size: 13, height: 18, weight: '700' }), flexShrink: 1, textTransform: 'capitalize' },
});
