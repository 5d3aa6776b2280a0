import type { ComponentProps, FC, ReactNode } from 'react';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { Carousel } from '@/components/controls/Carousel/Carousel';
import { CarouselScrollView } from '@/components/controls/Carousel/CarouselScrollView';
import { ModalPage } from '@/components/frame/ModalPage/ModalPage';
import { useCloseAnd } from '@/hooks/useCloseAnd';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';

export type Step = Pick<ComponentProps<typeof BlockHeader>, 'title' | 'titleComponent' | 'additionalTitle' | 'text'> & {
  Picture: FC;
};

type Props = {
  title?: string;
  steps: readonly Step[];
  /** Stands under the text of every step. */
  children?: ReactNode;
  button?: Pick<ComponentProps<typeof ButtonsBottom>, 'title' | 'disabled' | 'iconName'>;
  /** Where the button leads once the explainer has closed. */
  onNext?: () => void;
};

/** Explains something in a few steps, on a sheet of its own. */
export function Explainer({ title, steps, children, button, onNext }: Props) {
  const { windowWidth } = useDimensions();
  const closeAnd = useCloseAnd();
  return (
    <ModalPage title={title}>
      <Carousel
        data={steps}
        renderItem={({ Picture, ...step }) => (
          <CarouselScrollView>
            <BlockHeader type="emptyState" emptyStateIcon={<Picture />} {...step} />
            {children}
          </CarouselScrollView>
        )}
        itemWidth={windowWidth}
        sliderWidth={windowWidth}
        fullHeight
        centredVertical
        pagination
      />
      {button && <ButtonsBottom safe iconColor="onDark" {...button} onPress={() => closeAnd(onNext)} />}
    </ModalPage>
  );
}
