import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ExtendedModal } from '@/components/dialogs/ExtendedModal/ExtendedModal';
import type { MotionName } from '@/components/dialogs/ExtendedModal/motions';
import { MAX_WINDOW_WIDTH } from '@/providers/DimensionsProvider/DimensionsProvider';
import { themePalettes } from '@/theme/palettes';
import { useTheme } from '@/theme/ThemeProvider';

/** The time in which it opens. */
export const STAGE_OPENS = 600;

type Props = {
  isVisible: boolean;
  /** What a screen reader calls it. */
  label?: string;
  onRequestClose?: () => void;
  animationOut?: MotionName;
  children: ReactNode;
};

/** Hides the whole screen behind something that the player has won. */
export function PrizeStage({ children, ...dialog }: Props) {
  const { theme } = useTheme();
  return (
    <ExtendedModal
      {...dialog}
      animationIn="zoomIn"
      animationInTiming={STAGE_OPENS}
      animationOutTiming={600}
      style={styles.frame}
    >
      <View style={styles.stage}>
        <View style={[styles.curtain, { backgroundColor: themePalettes[theme].background }]} />
        {children}
      </View>
    </ExtendedModal>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, alignItems: 'center' },
  stage: { flex: 1, width: '100%', maxWidth: MAX_WINDOW_WIDTH },
  curtain: { ...StyleSheet.absoluteFill, opacity: 0.94 },
});
