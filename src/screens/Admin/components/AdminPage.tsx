import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import type { ButtonType } from '@/components/controls/Button/Button';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { useTexts } from '@/i18n/useTexts';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesFlex } from '@/theme/styles';
import { isIOS } from '@/utils/env';

type Props = {
  /** Under `profile` in the catalogue. */
  texts:
    | 'adminAssignRole'
    | 'adminAssignWhiteList'
    | 'adminBlockUser'
    | 'adminNftRoyaleRevokeBan'
    | 'adminReverification'
    | 'adminSendPushNotification';
  /** Of the bar. */
  title?: string;
  buttonType?: ButtonType;
  disabled: boolean;
  loading?: boolean;
  onPress: () => unknown;
  /** The fields. */
  children: ReactNode;
  dialogs?: ReactNode;
};

/** The frame of a form. */
export function AdminPage({ texts, title, children, dialogs, ...button }: Props) {
  const { t } = useTexts();
  return (
    <KeyboardAvoidingView behavior={isIOS ? 'padding' : 'height'} style={stylesFlex()}>
      <Page>
        <NavigationBar backIcon="leftArrow" filled={false} title={title} needTail={false} />
        <ScrollView
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          <BlockHeader title={t(`profile.${texts}.title`)} text={t(`profile.${texts}.text`)} />
          {children}
        </ScrollView>
        <ButtonsBottom {...button} safe title={t(`profile.${texts}.button`)} />
        {dialogs}
      </Page>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  content: { gap: verticalScale(20), paddingHorizontal: scale(20), paddingVertical: verticalScale(8) },
});
