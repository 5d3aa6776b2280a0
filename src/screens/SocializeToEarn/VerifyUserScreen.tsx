import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import type { Pet } from '@/api/types';
import { Button } from '@/components/controls/Button/Button';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { HeaderText } from '@/components/controls/HeaderText/HeaderText';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { Input } from '@/components/controls/Input/Input';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { useQrCodeScanner } from '@/components/frame/QrCodeScanner/useQrCodeScanner';
import { PetCollectionListItem } from '@/components/pets/PetCollectionListItem/PetCollectionListItem';
import { SocialNetworkCard } from '@/components/players/SocialNetworkCard/SocialNetworkCard';
import { useNavigation } from '@/hooks/useNavigation';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault, stylesFlex } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { isIOS, isWeb, isWebAndroid } from '@/utils/env';
import { VerificationTips } from './components/VerificationTips';
import { MAX_LENGTH } from './petId';
import { useVerifyUser } from './useVerifyUser';

/** Where the keyboard takes room from the screen. */
const hasKeyboard = !isWeb || isWebAndroid;
/** In a lower window the field stands first, so that it and what it says are in sight. */
const ROOMY_HEIGHT = 700;

/** Shows another player's account, and takes the code of the pet that was shared there. */
export function VerifyUserScreen({ route }: ScreenProps<typeof ROUTES.SOCIALIZE_TO_EARN_VERIFY_USER>) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { safeTop, windowHeight } = useDimensions();
  const { navigate } = useNavigation();
  const { check, petId, error, isBusy, type, scan, verify, tellNotFound } = useVerifyUser(route.params?.petId);
  const { scanButton, scannerModal } = useQrCodeScanner('verify', scan);
  const [isTyping, setIsTyping] = useState(false);
  const question = useVisibleHook();
  const isRoomy = !(isTyping && hasKeyboard);
  const isHigh = windowHeight >= ROOMY_HEIGHT;
  const task = isRoomy && check && (
    <HeaderText
      title={t('socializeToEarn.verifyUser.title')}
      text={t('socializeToEarn.verifyUser.text', { energy: check.maxEnergyReward })}
      textInfo={t('socializeToEarn.verifyUser.info')}
      textInfoOnPress={() => navigate(ROUTES.HOW_TO_VERIFY_USER)}
      containerStyle={styles.header}
    />
  );
  return (
    <Page>
      {isRoomy && (
        <LinearGradient
          colors={[styles.start.color, styles.end.color]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={[styles.ground, { height: verticalScale(safeTop + 112) }]}
        />
      )}
      <NavigationBar backIcon="leftArrow" title={t('socializeToEarn.verifyUser.title')} filled={false} />
      {check && (
        <KeyboardAvoidingView behavior={isIOS ? 'padding' : 'height'} style={stylesFlex()}>
          {isRoomy && (
            <View style={styles.lip}>
              {/* The row reads no more of a pet that isn't cared for here. */}
              <PetCollectionListItem pet={check.socialTask.pet as Pet} disabled style={styles.pet} />
            </View>
          )}
          <ScrollView
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.content}
          >
            {isHigh && task}
            <View>
              <SocialNetworkCard socialTask={check.socialTask} withLink containerStyle={styles.account} />
              <View style={styles.entry}>
                <Input
                  label={t('socializeToEarn.verifyUser.label')}
                  placeholder={t('socializeToEarn.verifyUser.placeHolder')}
                  autoCapitalize="characters"
                  maxLength={MAX_LENGTH}
                  value={petId}
                  onChangeText={type}
                  error={error}
                  component={scanButton()}
                  onFocus={() => setIsTyping(true)}
                  onBlur={() => setIsTyping(false)}
                />
              </View>
            </View>
            {!isHigh && task}
            <VerificationTips />
          </ScrollView>
          <ButtonsBottom
            safe
            title={t('socializeToEarn.verifyUser.buttonVerify')}
            disabled={!petId || Boolean(error) || isBusy}
            onPress={verify}
          >
            <Button
              type="outline"
              title={t('socializeToEarn.verifyUser.buttonNotFound')}
              debouncedPress
              onPress={question.open}
            />
          </ButtonsBottom>
        </KeyboardAvoidingView>
      )}
      <CustomModal
        isVisible={question.isVisible}
        icon={<ImageZolvard type="attention" />}
        titleText={t('socializeToEarn.verifyUser.modalPetIdNotFound.title')}
        infoText={t('socializeToEarn.verifyUser.modalPetIdNotFound.text')}
        firstButtonText={t('socializeToEarn.verifyUser.modalPetIdNotFound.button1')}
        onFirstButtonClick={() => {
          question.close();
          void tellNotFound();
        }}
        secondButtonText={t('socializeToEarn.verifyUser.modalPetIdNotFound.button2')}
        onSecondButtonClick={question.close}
      />
      <ModalLoader isVisible={isBusy} text={t('socializeToEarn.verifyUser.loadingVerifyUser')} timeout={0} />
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
    ground: { position: 'absolute', top: 0, left: 0, right: 0 }, // as far as the middle of the pet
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
    header: { marginBottom: 0 },
    account: { ...box, borderBottomWidth: 0, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
    entry: { ...box, borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  });
};
