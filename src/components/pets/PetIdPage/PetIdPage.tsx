import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import type { Pet } from '@/api/types';
import { Button } from '@/components/controls/Button/Button';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { Input } from '@/components/controls/Input/Input';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { useQrCodeScanner } from '@/components/frame/QrCodeScanner/useQrCodeScanner';
import { PullToRefresh } from '@/components/lists/PullToRefresh/PullToRefresh';
import { PetCollectionListItem } from '@/components/pets/PetCollectionListItem/PetCollectionListItem';
import { SocialNetworkCard } from '@/components/players/SocialNetworkCard/SocialNetworkCard';
import { useTexts } from '@/i18n/useTexts';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { useKeyboard } from '@/providers/KeyboardProvider/KeyboardProvider';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault, stylesFlex } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { isIOS, isWeb, isWebAndroid } from '@/utils/env';
import { MAX_LENGTH } from './petId';
import type { PetIdTexts, usePetId } from './usePetId';

/** Where the keyboard takes room from the screen. */
const hasKeyboard = !isWeb || isWebAndroid;
/** In a lower window the field stands first, so that it and what it says are in sight. */
const ROOMY_HEIGHT = 700;

type Props = {
  texts: PetIdTexts;
  /** Where the pet was shared, which may be gone by now. */
  post: { platform: string; platformUsername: string; pet: object | null } | undefined;
  /** Says what to do; makes room for the keyboard. */
  task: ReactNode;
  field: ReturnType<typeof usePetId>;
  /** The code is on its way. */
  isBusy: boolean;
  onVerify: () => void;
  onScan: (text: string) => void;
  onNotFound: () => void;
  onRefresh?: () => unknown;
  refreshing?: boolean;
  /** Stands under the field, or in the place of a missing post. */
  children?: ReactNode;
  dialogs: ReactNode;
};

/** Shows the account where a pet was shared, and takes the code that is found there. */
export function PetIdPage({
  texts,
  post,
  task,
  field,
  isBusy,
  onVerify,
  onScan,
  onNotFound,
  onRefresh,
  refreshing = false,
  children,
  dialogs,
}: Props) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { safeTop, windowHeight } = useDimensions();
  const { isKeyboardVisible } = useKeyboard();
  const { scanButton, scannerModal } = useQrCodeScanner('verify', onScan);
  const [isTyping, setIsTyping] = useState(false);
  if (!post && isTyping) setIsTyping(false); // the field is gone
  const isRoomy = !(isTyping && hasKeyboard);
  const isHigh = windowHeight >= ROOMY_HEIGHT;
  const isDisabled = isBusy || refreshing;
  return (
    <Page>
      {isRoomy && (post || !children) && (
        <LinearGradient
          colors={[styles.start.color, styles.end.color]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={[styles.ground, { height: verticalScale(safeTop + 112) }]}
        />
      )}
      <NavigationBar backIcon="leftArrow" title={t(`${texts}.title`)} filled={false} />
      <KeyboardAvoidingView behavior={isIOS ? 'padding' : 'height'} style={stylesFlex()}>
        {post?.pet && isRoomy && (
          <View style={styles.lip}>
            {/* The row reads no more of a pet that isn't cared for here. */}
            <PetCollectionListItem pet={post.pet as Pet} disabled style={styles.pet} />
          </View>
        )}
        <PullToRefresh
          keyboardDismiss
          canRefresh={Boolean(onRefresh) && !isKeyboardVisible}
          onRefresh={onRefresh}
          refreshing={refreshing}
          renderItem={() =>
            post ? (
              <View style={styles.content}>
                {isHigh && isRoomy && task}
                <View>
                  <SocialNetworkCard socialTask={post} withLink containerStyle={styles.account} />
                  <View style={styles.entry}>
                    <Input
                      label={t(`${texts}.label`)}
                      placeholder={t(`${texts}.placeHolder`)}
                      autoCapitalize="characters"
                      maxLength={MAX_LENGTH}
                      value={field.petId}
                      onChangeText={field.type}
                      error={field.error}
                      component={scanButton(isDisabled)}
                      onFocus={() => setIsTyping(true)}
                      onBlur={() => setIsTyping(false)}
                    />
                  </View>
                </View>
                {!isHigh && isRoomy && task}
                {children}
              </View>
            ) : (
              children
            )
          }
        />
        {post && (
          <ButtonsBottom
            safe
            title={t(`${texts}.buttonVerify`)}
            disabled={!field.petId || Boolean(field.error) || isDisabled}
            onPress={onVerify}
          >
            <Button
              type="outline"
              title={t(`${texts}.buttonNotFound`)}
              disabled={isDisabled}
              debouncedPress
              onPress={onNotFound}
            />
          </ButtonsBottom>
        )}
      </KeyboardAvoidingView>
      {dialogs}
      <ModalLoader isVisible={isBusy} text={t(`${texts}.loadingVerifyUser`)} timeout={0} />
      {scannerModal()}
    </Page>
  );
}

const createStyles = (theme: ThemeName) => {
  const { background, border, gradient, shadow } = themePalettes[theme];
  const box = stylesContainerWithBorderDefault(theme);
  const round = moderateScale(12);
  return StyleSheet.create({
    start: { color: gradient.start },
    end: { color: gradient.end },
    // As far as the middle of the pet.
    ground: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      borderBottomLeftRadius: round,
      borderBottomRightRadius: round,
    },
    lip: {
      marginHorizontal: scale(20),
      marginBottom: verticalScale(8),
      paddingBottom: 4,
      borderRadius: round,
      backgroundColor: shadow.default,
    },
    pet: {
      paddingHorizontal: scale(12),
      borderWidth: 1,
      borderRadius: round,
      borderColor: border.primary,
      backgroundColor: background,
    },
    content: { gap: verticalScale(16), paddingHorizontal: scale(20), paddingVertical: verticalScale(8) },
    account: { ...box, borderBottomWidth: 0, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
    entry: { ...box, borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  });
};
