import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { InfoIcon } from '@/components/controls/InfoIcon/InfoIcon';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { scale, verticalScale } from '@/theme/scaling';
import { SECTION } from '@/utils/headings';

/** From here on, there is room to say it with a picture. */
const FULL_HEIGHT = 300;

type Props = {
  title: string;
  /** Opens an explanation. */
  onInfo?: () => void;
  /** At the end of the title's row. */
  end?: ReactNode;
  /** Given when what it shows couldn't be loaded: tries again. */
  onRetry?: () => unknown;
  /** What a block keeps that couldn't be loaded, so that none below it moves. */
  height: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** One of the blocks that Home is made of. */
export function HomeBlock({ title, onInfo, end, onRetry, height, style, children }: Props) {
  return (
    <View style={style}>
      <View style={styles.head}>
        <View style={styles.title}>
          <TypoText type="HEADING_H6" role="heading" {...SECTION} additionalStyles={styles.text}>
            {title}
          </TypoText>
          {onInfo && <InfoIcon about={title} onPress={onInfo} />}
        </View>
        {end}
      </View>
      {onRetry ? (
        <View style={[styles.failed, { minHeight: height }]}>
          <LoadFailed isSmall={height < FULL_HEIGHT} onRetry={onRetry} />
        </View>
      ) : (
        children
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scale(12),
    marginBottom: verticalScale(12),
    marginHorizontal: scale(20),
  },
  title: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  text: { flexShrink: 1 },
  failed: { justifyContent: 'center' },
});
