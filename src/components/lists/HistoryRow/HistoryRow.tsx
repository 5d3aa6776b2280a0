import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { StatusIcon } from '@/components/controls/StatusIcon/StatusIcon';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useHaptic } from '@/hooks/useHaptic';
import { usePressGuard } from '@/hooks/usePressGuard';
import { font } from '@/theme/font';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useTheme } from '@/theme/ThemeProvider';

type Props = {
  picture: ReactNode;
  /** Shows over the picture's corner, unless it is confirmed. */
  status?: string;
  title: string;
  time: string;
  /** At the end of the row: an amount, a pill, some energy. */
  children?: ReactNode;
  /** Under that; it takes presses of its own. */
  link?: ReactNode;
  isFramed?: boolean;
  disabled?: boolean;
  onPress?: () => unknown;
  containerStyle?: StyleProp<ViewStyle>;
};

/** One entry of a history. */
export function HistoryRow({
  picture,
  status = 'CONFIRMED',
  title,
  time,
  children,
  link,
  isFramed = false,
  disabled = false,
  onPress,
  containerStyle,
}: Props) {
  const { theme } = useTheme();
  const { triggerLight } = useHaptic();
  const counts = usePressGuard(500);
  const style = [styles.row, isFramed ? stylesContainerWithBorderDefault(theme) : styles.plain, containerStyle];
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
        <TypoText type="SUBHEAD_MEDIUM_SEMIBOLD" numberOfLines={1} ellipsizeMode="middle">
          {title}
        </TypoText>
        <TypoText type="BODY_LITTLE" textAlign="left" numberOfLines={1} additionalStyles={styles.time}>
          {time}
        </TypoText>
      </View>
      {link ? <View style={styles.aboveLink}>{children}</View> : children}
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
    <View style={style}>{content}</View>
  );
  if (!link) return row;
  return (
    <View>
      {row}
      <View style={styles.link}>{link}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  plain: { paddingHorizontal: scale(20), paddingVertical: verticalScale(12) },
  status: { position: 'absolute', right: -6, bottom: -4 },
  texts: { flex: 1 },
  aboveLink: { alignSelf: 'flex-start', paddingBottom: verticalScale(16) },
  link: { position: 'absolute', right: scale(20), bottom: verticalScale(12) },
  time: font({ size: 12, height: 16, weight: '400' }),
});
