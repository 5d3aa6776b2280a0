import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { FlowStepIndicator } from '@/components/controls/FlowStepIndicator/FlowStepIndicator';
import type { Fill, FlowStep } from '@/components/controls/FlowStepIndicator/stages';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { useKeyboard } from '@/providers/KeyboardProvider/KeyboardProvider';
import { stylesSafeArea } from '@/theme/styles';
import { useTheme } from '@/theme/ThemeProvider';

type Props = FlowStep & {
  /** The first screen closes the flow, the others lead one step back. */
  icon: 'close' | 'leftArrow';
  onBack?: () => void;
  /** How far the player has come in the stage. */
  stageFill?: Fill;
  /** Off where the content itself keeps clear of the screen's lower edge. */
  safe?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  flowStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** The frame of every step of the mint flow. */
export function MintContainer({
  icon,
  onBack,
  stageFill,
  safe = true,
  containerStyle,
  flowStyle,
  children,
  ...step
}: Props) {
  const { theme } = useTheme();
  const { isKeyboardVisible } = useKeyboard();
  return (
    <SafeAreaView edges={safe && !isKeyboardVisible ? ['bottom'] : []} style={stylesSafeArea(theme)}>
      <View style={[styles.column, containerStyle]}>
        <NavigationBar backIcon={icon} onBack={onBack} wallet />
        <FlowStepIndicator {...step} stageFill={stageFill} containerStyle={flowStyle} />
        {children}
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ column: { flex: 1 } });
