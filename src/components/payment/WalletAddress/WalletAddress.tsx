import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { CopyToClipboardButton } from '@/components/controls/CopyToClipboardButton/CopyToClipboardButton';
import { InfoIcon } from '@/components/controls/InfoIcon/InfoIcon';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesBreakAnywhere } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { truncateEthAddress } from '@/utils/amounts';

type Props = {
  address: string;
  shouldTruncate?: boolean;
  /** Shows `userName`, or the signed-in player's own name, where there is one. */
  shouldUseUsername?: boolean;
  userName?: string | null;
  /** Offered only beside a name that isn't the address. */
  onInfoIcon?: () => void;
  /** Stands last. */
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** Whose wallet it is, on one line; the button copies the whole address, never the name. */
export function WalletAddress({
  address,
  shouldTruncate = true,
  shouldUseUsername = false,
  userName,
  onInfoIcon,
  children,
  containerStyle,
  textStyle,
}: Props) {
  const styles = useThemedStyles(createStyles);
  const { user } = useUser();
  const name = (shouldUseUsername && (userName || user?.username)) || address;
  const isNamed = name.toLowerCase() !== address.toLowerCase();
  return (
    <View style={[styles.pill, !shouldTruncate && styles.wide, containerStyle]}>
      <Text
        numberOfLines={shouldTruncate ? 1 : undefined}
        ellipsizeMode="middle"
        style={[styles.text, !shouldTruncate && styles.whole, textStyle]}
      >
        {shouldTruncate ? truncateEthAddress(name) : address}
      </Text>
      {onInfoIcon && isNamed && <InfoIcon about={name} onPress={onInfoIcon} iconSize={20} />}
      <CopyToClipboardButton value={address} />
      {children}
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { border, text } = themePalettes[theme];
  return StyleSheet.create({
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'center',
      maxWidth: '100%',
      gap: scale(8),
      paddingHorizontal: scale(16),
      paddingVertical: verticalScale(8),
      borderWidth: 1,
      borderColor: border.primary,
      borderRadius: 100,
    },
    text: { ...font({ size: 15, height: 22, weight: '600' }), flexShrink: 1, color: text.primary },
    // The whole address stands on one line, but for the narrowest phones.
    wide: { paddingHorizontal: scale(8) },
    whole: { ...font({ size: 10, height: 16, weight: '600' }), ...stylesBreakAnywhere() },
  });
};
