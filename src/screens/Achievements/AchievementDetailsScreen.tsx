import { StyleSheet, View } from 'react-native';
import { Animation } from '@/components/controls/Animation/Animation';
import { type AnimationName, animations } from '@/components/controls/Animation/animations';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { ModalShareOrSave } from '@/components/dialogs/ModalShareOrSave/ModalShareOrSave';
import { useSharePhoto } from '@/components/dialogs/ModalShareOrSave/useSharePhoto';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { scale, verticalScale } from '@/theme/scaling';

/** The server may name achievements that this version has no animation for. */
const isAnimated = (type: string): type is AnimationName => Object.hasOwn(animations, type);

/** Celebrates an unlocked achievement, and lets the player show it to others. */
export function AchievementDetailsScreen({ route }: ScreenProps<typeof ROUTES.ACHIEVEMENTS_DETAILS>) {
  const { type, title, templateUrl, backgroundColor } = route.params.achievement;
  const { t } = useTexts();
  const { windowWidth } = useDimensions();
  const sharing = useVisibleHook();
  const { handleShareLink, handleSaveLink, renderCameraRollPermissions } = useSharePhoto();
  return (
    <Page style={{ backgroundColor }}>
      <NavigationBar backIcon="leftArrow" isOneColor filled={false} fillColor="transparent" />
      <View style={styles.content}>
        <BlockHeader
          type="emptyState"
          isOnlyWhite
          isBig
          emptyStateIcon={isAnimated(type) && <Animation animation={type} style={{ width: windowWidth / 1.7 }} />}
          title={t('Achievements.unlocked', { achievement: title })}
          text={t('Achievements.unlockedText')}
        />
      </View>
      <ButtonsBottom
        safe
        isOneColor
        buttonType="outline"
        title={t('Achievements.button')}
        onPress={sharing.open}
        containerStyle={styles.foot}
      />
      <ModalShareOrSave
        isVisible={sharing.isVisible}
        setIsVisible={sharing.setIsVisible}
        handleSaveToCameraRoll={() => handleSaveLink(templateUrl)}
        handleShare={() => handleShareLink(templateUrl)}
        renderPermissions={renderCameraRollPermissions}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'center', marginBottom: verticalScale(40), paddingHorizontal: scale(20) },
  foot: { backgroundColor: 'transparent' },
});
