import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { useTexts } from '@/i18n/useTexts';
import { verticalScale } from '@/theme/scaling';
import { StakingWelcomeInfo } from './StakingWelcomeInfo';

type Props = {
  isVisible: boolean;
  closeAction: () => void;
  /** Stays at the foot of the sheet. */
  button?: ReactNode;
};

/** Explains the boost over another screen. */
export function ModalStakingInfo({ isVisible, closeAction, button }: Props) {
  const { t } = useTexts();
  return (
    <ModalBottom
      isVisible={isVisible}
      onClose={closeAction}
      modalHeight="96%"
      label={t('staking.welcomeScreen.title')}
      foot={button}
    >
      <View style={styles.content}>
        <StakingWelcomeInfo />
      </View>
    </ModalBottom>
  );
}

const styles = StyleSheet.create({ content: { paddingTop: verticalScale(32) } });
