import { type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { StatusIcon } from '@/components/controls/StatusIcon/StatusIcon';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useHaptic } from '@/hooks/useHaptic';
import { usePressGuard } from '@/hooks/usePressGuard';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { font } from '@/theme/font';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault, stylesMarked } from '@/theme/styles';
import { useTheme } from '@/theme/ThemeProvider';

const GAP = scale(12);

type Props = {
  picture: ReactNode;
  /** Shows over the picture's corner, unless it is confirmed. */
  status?: string;
  title: string;
  /** A longer one loses its middle. */
  titleLines?: number;
  time?: ReactNode;
  /** In the time's place. */
  details?: ReactNode;
  /** At the end of the row: an amount, a pill, some energy. */
  children?: ReactNode;
  /** Under that; it takes presses of its own. */
  link?: ReactNode;
  isFramed?: boolean;
  /** Stands out among framed ones. */
  isMarked?: boolean;
  disabled?: boolean;
  onPress?: () => unknown;
  containerStyle?: StyleProp<ViewStyle>;
};

/** One entry of a history, or of another list. */
export function HistoryRow({
  picture,
  status = 'CONFIRMED',
  title,
  titleLines = 1,
  time,
  details,
  children,
  link,
  isFramed = false,
  isMarked = false,
  disabled = false,
  onPress,
  containerStyle,
}: Props) {
  const { theme } = useTheme();
  const { triggerLight } = useHaptic();
  const { hasLargeLetters } = useDimensions();
  const counts = usePressGuard(500);
  const [endWidth, setEndWidth] = useState(0);
  const [linkWidth, setLinkWidth] = useState(0);
  const measure = (set: (width: number) => void) => (event: LayoutChangeEvent) => set(event.nativeEvent.layout.width);
  /** With large letters it has a line of its own. */
  const isLinkBeside = Boolean(link) && !hasLargeLetters;
  /** How far the link reaches under the texts. */
  const besideLink = isLinkBeside ? { marginRight: Math.max(0, linkWidth - endWidth - GAP) + scale(4) } : undefined;
  const style = [
    styles.row,
    isFramed ? stylesContainerWithBorderDefault(theme) : styles.plain,
    isMarked && stylesMarked(theme),
    containerStyle,
  ];
  const content = (
    <>
      <View>
        {picture}
        {status !== 'CONFIRMED' && (
          <View style={styles.status}>
            <StatusIcon slug={status} />
          </View>
        )}
      </View>
      <View style={styles.texts}>
        <TypoText type="SUBHEAD_MEDIUM_SEMIBOLD" numberOfLines={titleLines} ellipsizeMode="middle">
          {title}
        </TypoText>
        {time && (
          <TypoText type="BODY_LITTLE" textAlign="left" additionalStyles={[styles.time, besideLink]}>
            {time}
          </TypoText>
        )}
        {details}
      </View>
      {isLinkBeside ? (
        <View onLayout={measure(setEndWidth)} style={styles.aboveLink}>
          {children}
        </View>
      ) : (
        children
      )}
    </>
  );
  const row = onPress ? (
    <Touchable
      disabled={disabled}
      onPress={() => {
        if (!counts()) return;
        void triggerLight();
        onPress();
      }}
      style={style}
    >
      {content}
    </Touchable>
  ) : (
    <View {...(isMarked && { 'aria-current': true })} style={style}>
      {content}
    </View>
  );
  if (!link) return row;
  return (
    <View>
      {row}
      <View onLayout={measure(setLinkWidth)} style={isLinkBeside ? styles.link : styles.linkBelow}>
        {link}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: GAP },
  plain: { paddingHorizontal: scale(20), paddingVertical: verticalScale(12) },
  status: { position: 'absolute', right: -6, bottom: -4 },
  texts: { flex: 1 },
  aboveLink: { alignSelf: 'flex-start', paddingBottom: verticalScale(16) },
  link: { position: 'absolute', right: scale(20), bottom: verticalScale(12) },
  linkBelow: { alignItems: 'flex-end', paddingHorizontal: scale(20), paddingBottom: verticalScale(12) },
  time: font({ size: 12, height: 16, weight: '400' }),
});
