import Badge from '@assets/avatars/role.svg';
import { StyleSheet, Text, View } from 'react-native';
import { iconSize } from '@/components/controls/Icon/Icon';
import { textKey } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { stylesRowAlign } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';

type IconProps = { role: string | undefined; size?: number };

/** The badge of administrators and moderators. */
export function UserRoleIcon({ role, size = iconSize.default }: IconProps) {
  return role === 'ADMIN' || role === 'MODERATOR' ? <Badge width={size} height={size} /> : null;
}

type Props = { withName?: boolean; size?: number };

/** The badge of the signed-in player, with the name of the role if asked for. */
export function UserRole({ withName = false, size }: Props) {
  const { user } = useUser();
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const name = textKey(`profile.roles.${user?.role}`);
  return (
    <View style={stylesRowAlign()}>
      <UserRoleIcon role={user?.role} size={size} />
      {withName && name && (
        <Text
          style={[styles.name, user?.role === 'ADMIN' && styles.admin, user?.role === 'MODERATOR' && styles.moderator]}
        >
          {t(name)}
        </Text>
      )}
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { text } = themePalettes[theme];
  return StyleSheet.create({
    name: { ...font({ size: 14, height: 20, weight: '700' }), marginLeft: 4, color: text.primary },
    admin: { color: text.warning },
    moderator: { color: text.danger },
  });
};
