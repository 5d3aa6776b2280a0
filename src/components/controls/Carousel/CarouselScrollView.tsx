import { type ScrollViewProps, StyleSheet } from 'react-native';
import { FadingScrollView } from '@/components/controls/FadingScrollView/FadingScrollView';
import { scale } from '@/theme/scaling';

type Props = Pick<ScrollViewProps, 'children' | 'style' | 'contentContainerStyle' | 'bounces'>;

/** For slides that may be taller than the carousel. */
export function CarouselScrollView({ contentContainerStyle, ...scroll }: Props) {
  return <FadingScrollView {...scroll} contentContainerStyle={[styles.content, contentContainerStyle]} />;
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: scale(20) },
});
