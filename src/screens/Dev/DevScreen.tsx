/*
 * Shows administrators a summary of the app and the user, along with buttons that earn energy, run
 * admin mutations or clear the wallet. The work lies in two hooks: useDevScreen supplies the
 * access check, the summary and the admin mutations, and useDevM2EP2EEarn completes tasks. The
 * earn buttons show their own loading state, while the admin mutations share one loader over the
 * page. Clearing the wallet is the one action that first asks for confirmation.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { TransactionSummary } from '@/components/controls/TransactionSummary/TransactionSummary';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { useKeys } from '@/providers/WalletProvider/WalletProvider';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { useDevM2EP2EEarn } from './useDevM2EP2EEarn';
import { useDevScreen } from './useDevScreen';

/** Tools for administrators, in English only. */
export function DevScreen() {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  // Besides its data, this hook leads a user who is not an administrator away, so the screen
  // itself only has to render nothing.
  const { isAdmin, isBusy, summary, iterateGame, failUncompletedSocialTasks } = useDevScreen();
  const { earnMoveEnergy, earnPlayEnergy, isMoveLoading, isPlayLoading } = useDevM2EP2EEarn();
  const { clearWallet } = useKeys();
  // The button in the list merely opens this dialog; clearWallet is reached from the dialog's
  // first button alone.
  const confirmation = useVisibleHook();
  // Stands below the hooks because React needs the same hooks in the same order at every render,
  // and isAdmin can change once the user has been reloaded.
  if (!isAdmin) return null;

  return (
    <Page>
      <NavigationBar title="Dev" backIcon="leftArrow" />
      <ScrollView contentContainerStyle={styles.content}>
        <TransactionSummary values={summary} containerStyle={styles.summary} />
        <Button title="Earn Energy Move" onPress={earnMoveEnergy} loading={isMoveLoading} debouncedPress />
        <Button title="Earn Energy Play" onPress={earnPlayEnergy} loading={isPlayLoading} />
        <Button title="Clear wallet" onPress={confirmation.open} />
        <Button title="Iterate Game" onPress={iterateGame} />
        <Button title="Fail Uncompleted Social Tasks" onPress={failUncompletedSocialTasks} />
      </ScrollView>
      <CustomModal
        isVisible={confirmation.isVisible}
        icon={<ImageZolvard type="attention" />}
        titleText="Clear wallet?"
        infoText="The private key and the recovery phrase are deleted from this device. Without a backup they are lost for good."
        firstButtonText="Clear wallet"
        firstButtonType="critical"
        onFirstButtonClick={() => {
          // The dialog is closed before the keys are cleared, so it does not stay open for a
          // second press.
          confirmation.close();
          clearWallet();
        }}
        secondButtonText={t('general.cancel')}
        onSecondButtonClick={confirmation.close}
      />
      <ModalLoader isVisible={isBusy} text={t('general.loading')} />
    </Page>
  );
}

/**
 * The frame around the summary takes its border colour from the theme, so the styles are built per
 * theme.
 */
const createStyles = (theme: ThemeName) => {
  const { border } = themePalettes[theme];
  return StyleSheet.create({
    content: { gap: verticalScale(12), padding: scale(16), paddingBottom: verticalScale(40) },
    summary: {
      padding: scale(12),
      borderWidth: 1,
      borderRadius: moderateScale(12),
      borderColor: border.primary,
    },
  });
};
