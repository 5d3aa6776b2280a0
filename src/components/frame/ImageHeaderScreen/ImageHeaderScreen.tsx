import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CacheImage } from '@/components/controls/CacheImage/CacheImage';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = {
  children: ReactNode;
  image?: string | null;
  isGrey?: boolean;
  /** As high as the window is wide when there is none, but never all that is seen of the page. */
  imageHeight?: number;
};

/** Of the window's height. */
const MOST = 0.6;

/** A picture across the screen, and a sheet that overlaps its lower edge; they scroll as one. */
export function ImageHeaderScreen({ children, image, isGrey, imageHeight }: Props) {
  const styles = useThemedStyles(createStyles);
  const { windowWidth, windowHeight, safeBottom } = useDimensions();
  return (
    <ScrollView bounces={false} showsVerticalScrollIndicator={false} style={styles.page}>
      <CacheImage
        source={image}
        isGrey={isGrey}
        style={{ height: imageHeight ?? Math.min(windowWidth, windowHeight * MOST) }}
      />
      <View style={[styles.sheet, { paddingBottom: safeBottom + scale(20) }]}>{children}</View>
    </ScrollView>
  );
}

const createStyles = (theme: ThemeName) => {
  const { background, border } = themePalettes[theme];
  return StyleSheet.create({
    page: { flex: 1, backgroundColor: background },
    sheet: {
      marginTop: -scale(20),
      padding: scale(20),
      borderWidth: 1,
      borderColor: border.primary,
      borderBottomColor: background,
      borderTopLeftRadius: moderateScale(20),
      borderTopRightRadius: moderateScale(20),
      backgroundColor: background,
    },
  });
};
