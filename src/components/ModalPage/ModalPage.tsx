import type { ReactNode } from 'react';
import { View } from 'react-native';
import { NavigationBarModal } from '@/components/NavigationBarModal/NavigationBarModal';
import type { ThemeName } from '@/theme/palettes';
import { stylesModalNavigationFix, stylesSafeArea } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = { title?: string; onBack?: () => void; children: ReactNode };

/** The frame of a screen that lies over others. */
export function ModalPage({ title, onBack, children }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.page}>
      <NavigationBarModal iconName="close" title={title} onBack={onBack} />
      {children}
    </View>
  );
}

const createStyles = (theme: ThemeName) => ({ page: { ...stylesSafeArea(theme), ...stylesModalNavigationFix() } });
