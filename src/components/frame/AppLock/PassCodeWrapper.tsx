import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { useTexts } from '@/i18n/useTexts';
import { coverPage } from '@/platform/window';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { PassCode } from './PassCode';

type Props = {
  code: string;
  setCode: (code: string) => void;
  title: string;
  text: string;
  error?: string;
  header?: string;
  maxLength?: number;
  backIcon?: 'leftArrow' | 'close';
  /** Takes the place of going back. */
  onClose?: () => void;
  /** Covers the whole screen that it stands in. */
  absolute?: boolean;
};

/** Nothing beside it is read out: browsers know it by the one name, iPhones by the other. */
const SHEET = { role: 'dialog', 'aria-modal': true, accessibilityViewIsModal: true } as const;

/** The page on which a passcode is typed. */
export function PassCodeWrapper({
  code,
  setCode,
  title,
  text,
  error,
  header,
  maxLength = 4,
  backIcon = 'leftArrow',
  onClose,
  absolute = false,
}: Props) {
  const { t } = useTexts();
  const themed = useThemedStyles(createStyles);
  const page = useRef<View>(null);
  useEffect(() => (absolute ? coverPage(page.current) : undefined), [absolute]);
  return (
    <Page ref={page} style={absolute && styles.over} {...(absolute && SHEET)}>
      <NavigationBar title={header ?? t('passcode.passcode')} backIcon={backIcon} onBack={onClose} filled={false} />
      <View style={styles.content}>
        <BlockHeader type="primary" title={title} text={text} />
        <PassCode code={code} setCode={setCode} maxLength={maxLength} />
        {Boolean(error) && (
          <TypoText role="alert" additionalStyles={themed.error}>
            {error}
          </TypoText>
        )}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill, zIndex: 10_001 }, // the screen's own bar stands at 10,000
  content: { paddingHorizontal: scale(20), gap: verticalScale(24) },
});

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    error: {
      ...font({ size: 14, height: 20, weight: '600' }),
      color: themePalettes[theme].text.danger,
      textAlign: 'center',
    },
  });
