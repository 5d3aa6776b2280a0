import { ScrollView, type ScrollViewProps } from 'react-native';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { verticalScale } from '@/theme/scaling';

type Props = ScrollViewProps & {
  /** A `Foot` stands below: it keeps clear of them itself. */
  hasFoot?: boolean;
};

/** What a page scrolls: its end comes clear of the phone's own buttons. */
export function PageScroll({ hasFoot = false, contentContainerStyle, ...scroll }: Props) {
  const { safeBottom } = useDimensions();
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      {...scroll}
      contentContainerStyle={[contentContainerStyle, { paddingBottom: (hasFoot ? 0 : safeBottom) + verticalScale(16) }]}
    />
  );
}
