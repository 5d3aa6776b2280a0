import One from '@assets/scenes/login-onboarding-1.svg';
import Two from '@assets/scenes/login-onboarding-2.svg';
import Three from '@assets/scenes/login-onboarding-3.svg';
import Four from '@assets/scenes/login-onboarding-4.svg';
import Five from '@assets/scenes/login-onboarding-5.svg';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { Carousel } from '@/components/controls/Carousel/Carousel';
import { CarouselScrollView } from '@/components/controls/Carousel/CarouselScrollView';
import { ButtonKnowledgeBase } from '@/components/frame/ButtonKnowledgeBase/ButtonKnowledgeBase';
import { useNavigation } from '@/hooks/useNavigation';
import { useNavigationListeners } from '@/hooks/useNavigationListeners';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { ONBOARDING_KEY } from '@/providers/AppStateProvider/AppStateProvider';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { errorsHandler } from '@/providers/errors/errorsHandler';

const WHITE = '#ffffff';

const steps = [
  { name: 'stepOne', color: '#9683FC', Picture: One },
  { name: 'stepTwo', color: '#F08975', Picture: Two },
  { name: 'stepThree', color: '#8099FF', Picture: Three },
  { name: 'stepFour', color: '#6BC79B', Picture: Four },
  { name: 'stepFive', color: '#D5A881', Picture: Five },
] as const;

/** Introduces the game to who starts it for the first time on a device. */
export function LoginOnBoardingScreen() {
  const { t } = useTexts();
  const { replace } = useNavigation();
  const { windowWidth } = useDimensions();
  const { top } = useSafeAreaInsets();
  const [index, setIndex] = useState(0);
  useNavigationListeners();

  const getStarted = async () => {
    try {
      await AsyncStorage.setItem(ONBOARDING_KEY, 'show');
    } catch (error) {
      errorsHandler(error); // the carousel shows once more at the next start
    }
    replace(ROUTES.LOGIN);
  };

  return (
    <View style={[styles.page, { paddingTop: top, backgroundColor: steps[index]?.color }]}>
      <Carousel
        data={steps}
        itemWidth={windowWidth}
        sliderWidth={windowWidth}
        fullHeight
        centredVertical
        pagination
        onIndexChange={setIndex}
        isOnColor
        renderItem={({ name, Picture }) => (
          <CarouselScrollView>
            <BlockHeader
              type="emptyState"
              isOnlyWhite
              emptyStateIcon={<Picture />}
              title={t(`onBoarding.login.${name}.title`)}
              text={t(`onBoarding.login.${name}.text`)}
            />
          </CarouselScrollView>
        )}
      />
      <ButtonsBottom
        safe
        isOneColor
        buttonType="outline"
        title={t('general.BUTTONS.getStarted')}
        onPress={getStarted}
        containerStyle={styles.foot}
      >
        <ButtonKnowledgeBase textColor={WHITE} iconColor={WHITE} />
      </ButtonsBottom>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  foot: { backgroundColor: 'transparent' },
});
