import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { User } from '@/api/types';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { useTexts } from '@/i18n/useTexts';
import { scale, verticalScale } from '@/theme/scaling';
import { isWeb } from '@/utils/env';
import { SocialAccounts } from './SocialAccounts';

type Props = {
  isVisible: boolean;
  setIsVisible: (value: boolean) => void;
  /** An account was linked, and the dialog is closed. Gets the player with the account. */
  onSuccess?: (player: User) => void;
};

/** Lets players link an account where they need one. */
export function ModalConnectSocials({ isVisible, setIsVisible, onSuccess }: Props) {
  const { t } = useTexts();
  /** A connect sheet lies over this one, and is lower. */
  const [isCovered, setIsCovered] = useState(false);
  return (
    <ModalBottom
      isVisible={isVisible}
      onClose={() => setIsVisible(false)}
      label={t('profile.socialAccountsSettings.headerTitle')}
      modalHeight={isCovered ? '45%' : '90%'}
      changeHeightOnKeyboardVisible={false}
    >
      <View style={styles.content}>
        <SocialAccounts
          onSheet={setIsCovered}
          onCompletedLinking={player => {
            setIsVisible(false);
            onSuccess?.(player);
          }}
        />
      </View>
    </ModalBottom>
  );
}

const styles = StyleSheet.create({
  content: {
    paddingHorizontal: scale(20),
    paddingTop: isWeb ? 0 : verticalScale(24),
    paddingBottom: verticalScale(24),
  },
});
