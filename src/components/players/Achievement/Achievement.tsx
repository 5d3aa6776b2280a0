/*
 * Draws one achievement as a row with a picture tile, a title and a description. The presence of
 * achievedAt decides the rest: a locked one is a plain view, with a progress bar if there are
 * figures for it, and an unlocked one takes its own colours and opens the details page when
 * pressed.
 */
import { StyleSheet, View } from 'react-native';
import type { UserAchievement } from '@/api/types';
import { ProgressBar } from '@/components/controls/ProgressBar/ProgressBar';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useNavigation } from '@/hooks/useNavigation';
import { usePreventDoubleClick } from '@/hooks/usePreventDoubleClick';
import { ROUTES } from '@/navigation/routes';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { UserAchievementsIcon } from './UserAchievementsIcon';

/**
 * isLast drops the dividing line, so that it doesn't double the border of the surrounding box.
 */
type Props = { achievement: UserAchievement; isLast: boolean };

/** One achievement of a list: how far the player has come or, once unlocked, the way to its page. */
export function Achievement({ achievement, isLast }: Props) {
  const styles = useThemedStyles(createStyles);
  const { push } = useNavigation();
  const { type, title, description, progress, targetProgress, backgroundColor, shadowColor } = achievement;
  const isUnlocked = Boolean(achievement.achievedAt);
  // Called for locked achievements too, since hooks can't depend on a condition. The whole
  // achievement travels as the route's parameter.
  const { onClick, disabled } = usePreventDoubleClick(() => push(ROUTES.ACHIEVEMENTS_DETAILS, { achievement }));
  // Built once and wrapped below in either view. A progress of 0 still shows an empty bar, hence
  // the check by typeof. A target of 0 shows none, and Boolean keeps that 0 from being rendered as
  // a bare text, which React Native doesn't allow outside Text.
  const content = (
    <>
      <View style={[styles.lip, isUnlocked && { backgroundColor: shadowColor }]}>
        <View style={[styles.tile, isUnlocked && { backgroundColor, borderColor: backgroundColor }]}>
          <UserAchievementsIcon slug={type} achieved={isUnlocked} />
        </View>
      </View>
      <View style={styles.texts}>
        <TypoText type="SUBHEAD_BIG_BOLD">{title}</TypoText>
        <TypoText type="SUBHEAD_SMALL_SEMIBOLD">{description}</TypoText>
        {!isUnlocked && typeof progress === 'number' && Boolean(targetProgress) && (
          <ProgressBar aria-label={title} amount={progress} maxAmount={targetProgress} containerStyle={styles.bar} />
        )}
      </View>
    </>
  );
  const row = [styles.row, !isLast && styles.divided];
  return isUnlocked ? (
    <Touchable disabled={disabled} onPress={onClick} style={row}>
      {content}
    </Touchable>
  ) : (
    <View style={row}>{content}</View>
  );
}

/**
 * The lip's padding of 4 lets its colour show below the tile as a raised edge: 72 of tile and 4 of
 * edge make 76.
 */
const createStyles = (theme: ThemeName) => {
  const { background, border, shadow } = themePalettes[theme];
  const round = { borderRadius: moderateScale(12) };
  return StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: scale(12), padding: 16 },
    divided: { borderBottomWidth: 1, borderColor: border.primary },
    lip: { ...round, paddingBottom: 4, backgroundColor: shadow.default },
    tile: {
      ...round,
      width: 72,
      height: 72,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderColor: border.primary,
      backgroundColor: background,
    },
    texts: { flex: 1 },
    bar: { marginTop: verticalScale(8) },
  });
};
