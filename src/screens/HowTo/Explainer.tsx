import type { ComponentProps, FC, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BlockHeader } from '@/components/BlockHeader/BlockHeader';
import { ButtonsBottom } from '@/components/ButtonsBottom/ButtonsBottom';
import { Carousel } from '@/components/Carousel/Carousel';
import { CarouselScrollView } from '@/components/Carousel/CarouselScrollView';
import { NavigationBarModal } from '@/components/NavigationBarModal/NavigationBarModal';
import { useCloseAnd } from '@/hooks/useCloseAnd';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import type { ThemeName } from '@/theme/palettes';
import { stylesModalNavigationFix, stylesSafeArea } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';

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
  const themed = useThemedStyles(createStyles);
  const { windowWidth } = useDimensions();
  const closeAnd = useCloseAnd();
  return (
    <View style={themed.page}>
      <NavigationBarModal iconName="close" title={title} />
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
    </View>
  );
}

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({ page: { ...stylesSafeArea(theme), ...stylesModalNavigationFix() } });
