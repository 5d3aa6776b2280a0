import { ScrollView, type ScrollViewProps } from 'react-native';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { verticalScale } from '@/theme/scaling';

/** For a page on which nothing stands below: its end scrolls clear of the phone's own buttons. */
export function PageScroll({ contentContainerStyle, ...scroll }: ScrollViewProps) {
  const { safeBottom } = useDimensions();
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      {...scroll}
      contentContainerStyle={[contentContainerStyle, { paddingBottom: safeBottom + verticalScale(16) }]}
    />
  );
}
