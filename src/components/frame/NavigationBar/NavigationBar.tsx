import type { ReactNode } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button, type ButtonType } from '@/components/controls/Button/Button';
import { Divider } from '@/components/controls/Divider/Divider';
import { ICON_NAMES, type IconColor, type IconName } from '@/components/controls/Icon/Icon';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { Avatar } from '@/components/players/Avatar/Avatar';
import { UserRole } from '@/components/players/UserRole/UserRole';
import { useHaptic } from '@/hooks/useHaptic';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { NavigationBarTitle } from './NavigationBarTitle';
import { type CurrentTasks, NavigationTasks } from './NavigationTasks';
import { Wallet } from './Wallet';

const SIDE = 32;
const DOUBLE_TAP = 300;

let lastBack = -Infinity;

/** The screen below is there at once: it would take the second tap for its own. */
function isSecondTap() {
  const before = lastBack;
  lastBack = performance.now();
  return lastBack - before < DOUBLE_TAP;
}

type Props = {
  /** Shows the button that leads back, as an arrow or as a cross. */
  backIcon?: boolean | 'close' | 'leftArrow';
  onBack?: () => void;
  /** Keeps the player on the screen, until something on it has ended. */
  isBackDisabled?: boolean;
  /** The player's face, which leads to the profile. */
  account?: boolean;
  navigationWidget?: 'TASKS';
  currentNavigation?: CurrentTasks;
  title?: string;
  titleColor?: ColorValue;
  /** Keeps a long title on one line. */
  needTail?: boolean;
  /** Stands in the middle, after the title. */
  children?: ReactNode;
  /** Shows the player's energy and coins. */
  wallet?: boolean;
  /** One more button on the right. */
  settingsIcon?: boolean | IconName;
  settingsIconType?: ButtonType;
  settingsIconSize?: number;
  settingsIconColor?: IconColor;
  onPressSettings?: () => void;
  settingsComponent?: ReactNode;
  filled?: boolean;
  fillColor?: ColorValue;
  containerStyle?: StyleProp<ViewStyle>;
  showDivider?: boolean;
  /** For a bar whose colour doesn't follow the theme. */
  isOneColor?: boolean;
};

export function NavigationBar({
  backIcon,
  onBack,
  isBackDisabled,
  account = false,
  navigationWidget,
  currentNavigation,
  title,
  titleColor,
  needTail = true,
  children,
  wallet = false,
  settingsIcon = false,
  settingsIconType = 'outline',
  settingsIconSize,
  settingsIconColor,
  onPressSettings = () => Console.log('Navigation settings'),
  settingsComponent,
  filled = true,
  fillColor,
  containerStyle,
  showDivider = false,
  isOneColor,
}: Props) {
  const styles = useThemedStyles(createStyles);
  const { safeTop } = useDimensions();
  const { canGoBack, goBack, navigateToPlay } = useNavigation();

  const pressBack = () => {
    if (isSecondTap()) return;
    if (onBack) onBack();
    else if (canGoBack()) goBack();
    else navigateToPlay();
  };

  return (
    <>
      <View
        style={[
          styles.bar,
          { paddingTop: verticalScale(safeTop + 16) },
          filled && styles.filled,
          children ? styles.withContent : undefined,
          containerStyle,
          fillColor !== undefined && { backgroundColor: fillColor },
        ]}
      >
        <View style={styles.side}>
          {(onBack || backIcon) && (
            <Button
              type="outline"
              size="md"
              iconName={backIcon === 'close' ? ICON_NAMES.CLOSE : ICON_NAMES.ARROW_LEFT}
              debouncedPress
              disabled={isBackDisabled}
              isOneColor={isOneColor}
              onPress={pressBack}
            />
          )}
          {account && <Account isOneColor={isOneColor} />}
        </View>

        <View style={title ? styles.titled : styles.middle}>
          {navigationWidget === 'TASKS' && <NavigationTasks currentNavigation={currentNavigation} />}
          {title ? <NavigationBarTitle title={title} color={titleColor} tail={needTail} /> : null}
          {children}
        </View>

        <View style={[styles.side, wallet && styles.wide]}>
          {wallet && <Wallet isOneColor={isOneColor} />}
          {settingsIcon && (
            <Button
              type={settingsIconType}
              size="md"
              iconName={settingsIcon === true ? ICON_NAMES.SETTINGS : settingsIcon}
              iconSize={settingsIconSize}
              iconColor={settingsIconColor}
              onPress={onPressSettings}
            />
          )}
          {settingsComponent}
        </View>
      </View>
      {showDivider && <Divider />}
    </>
  );
}

function Account({ isOneColor }: { isOneColor?: boolean }) {
  const { t } = useTexts();
  const { triggerLight } = useHaptic();
  const { navigateToProfile } = useNavigation();
  const out = -0.05 * SIDE;
  return (
    <Touchable
      aria-label={t('general.KEYS.profile')}
      hitSlop={10}
      onPress={() => {
        void triggerLight();
        navigateToProfile();
      }}
    >
      <Avatar size={SIDE} type="white" isOneColor={isOneColor} />
      <View style={{ position: 'absolute', right: out, bottom: out }}>
        <UserRole size={20} />
      </View>
    </Touchable>
  );
}

const createStyles = (theme: ThemeName) => {
  const { background, navigationBar } = themePalettes[theme];
  return StyleSheet.create({
    bar: {
      zIndex: 10_000,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: scale(16),
      paddingBottom: verticalScale(16),
    },
    filled: { backgroundColor: navigationBar.background },
    withContent: { backgroundColor: background },
    // As wide as a button even when empty, so that a title stays in the middle.
    side: { flexDirection: 'row', alignItems: 'center', minWidth: scale(SIDE) },
    wide: { flexShrink: 1 },
    middle: { flexShrink: 1 },
    titled: { flex: 1 },
  });
};
