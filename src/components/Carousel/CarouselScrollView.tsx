import { ScrollView, type ScrollViewProps } from 'react-native';

type Props = Pick<ScrollViewProps, 'children' | 'style' | 'contentContainerStyle' | 'bounces'>;

/** For slides that may be taller than the carousel. */
export function CarouselScrollView({ contentContainerStyle, ...scroll }: Props) {
  return (
    <ScrollView
      {...scroll}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[{ flexGrow: 1, justifyContent: 'center' }, contentContainerStyle]}
    />
  );
}
