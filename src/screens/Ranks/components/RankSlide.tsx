import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { CarouselScrollView } from '@/components/controls/Carousel/CarouselScrollView';
import { RankIcon } from '@/components/pets/RankIcon/RankIcon';
import { scale, verticalScale } from '@/theme/scaling';

/** One rank, with what is said of it. */
export function RankSlide({ slug, label, children }: { slug: string; label: ReactNode; children: ReactNode }) {
  return (
    <CarouselScrollView contentContainerStyle={styles.content}>
      <RankIcon slug={slug} size={120} />
      {label}
      {children}
    </CarouselScrollView>
  );
}

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: verticalScale(16),
    paddingHorizontal: scale(20),
    paddingVertical: verticalScale(16),
  },
});
