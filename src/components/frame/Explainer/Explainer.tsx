import type { ComponentProps, FC, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { Carousel } from '@/components/controls/Carousel/Carousel';
import { CarouselScrollView } from '@/components/controls/Carousel/CarouselScrollView';
import { ModalPage } from '@/components/frame/ModalPage/ModalPage';
import { useCloseAnd } from '@/hooks/useCloseAnd';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { scale } from '@/theme/scaling';

export type Step = Omit<ComponentProps<typeof BlockHeader>, 'type' | 'emptyStateIcon'> & {
  Picture: FC;
  /** Stands under the text of this step. */
  children?: ReactNode;
};

type StepsProps = {
  steps: readonly Step[];
  /** Which of them shows first, counted from 0. */
  firstStep?: number;
  /** Told which of them shows, after the first. */
  onStep?: (index: number) => void;
  /** Stands under the text of every step. */
  children?: ReactNode;
  /** White texts and dots, for a coloured page. */
  isOnColor?: boolean;
};

type Props = StepsProps & {
  title?: string;
  /** Stands under the steps, whichever shows. */
  footer?: ReactNode;
  button?: Pick<ComponentProps<typeof ButtonsBottom>, 'title' | 'disabled' | 'iconName'>;
  /** Where the button leads once the explainer has closed. */
  onNext?: () => void;
};

/** The steps alone, for a screen with a frame of its own. */
export function ExplainerSteps({ steps, firstStep, onStep, children, isOnColor }: StepsProps) {
  const { windowWidth, isVeryLowWindow } = useDimensions();
  return (
    <Carousel
      data={steps}
      renderItem={({ Picture, children: own, ...step }) => (
        <CarouselScrollView>
          <BlockHeader type="emptyState" emptyStateIcon={<Picture />} isOnlyWhite={isOnColor} {...step} />
          {own}
          {children}
        </CarouselScrollView>
      )}
      startIndex={firstStep}
      onIndexChange={onStep}
      itemWidth={windowWidth}
      sliderWidth={windowWidth}
      fullHeight
      centredVertical
      pagination
      containerStyle={isVeryLowWindow && styles.low}
      isOnColor={isOnColor}
    />
  );
}

/** Explains something in a few steps, on a sheet of its own. */
export function Explainer({ title, footer, button, onNext, children, ...steps }: Props) {
  const closeAnd = useCloseAnd();
  const { hasLargeLetters } = useDimensions();
  return (
    <ModalPage title={title} safe={!button}>
      <ExplainerSteps {...steps}>
        {children}
        {hasLargeLetters && footer && <View style={styles.scrolled}>{footer}</View>}
      </ExplainerSteps>
      {!hasLargeLetters && footer && <View style={styles.footer}>{footer}</View>}
      {button && <ButtonsBottom safe iconColor="onDark" {...button} onPress={() => closeAnd(onNext)} />}
    </ModalPage>
  );
}

const styles = StyleSheet.create({
  low: { paddingBottom: 0 },
  footer: { gap: 12, paddingHorizontal: scale(20), paddingVertical: 12 },
  scrolled: { gap: 12, paddingVertical: 12 },
});
