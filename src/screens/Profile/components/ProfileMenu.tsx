import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { MENU_ICON_SIZE, MenuItem, RightComponent } from '@/components/controls/MenuItem/MenuItem';
import { useTexts } from '@/i18n/useTexts';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { appVersion } from '@/utils/env';
import { menu, type MenuEntry } from '../menu';
import { useProfileMenu } from '../useProfileMenu';
import { useSupportChat } from '../useSupportChat';
import { SupportChat } from './SupportChat';

export function ProfileMenu() {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const player = useUser();
  const { chat, openChat, closeChat, failChat } = useSupportChat();
  const actions = useProfileMenu(openChat);

  const renderEntry = ({ texts, Picture, color, onPress, end }: MenuEntry) => {
    const { title, description } =
      typeof texts === 'object'
        ? texts
        : {
            title: t(`profile.menuItems.${texts}.title`),
            description: t(`profile.menuItems.${texts}.description`, { version: appVersion }),
          };
    const look = color && styles[color];
    return (
      <MenuItem
        key={title}
        leftIcon={<Picture width={MENU_ICON_SIZE} height={MENU_ICON_SIZE} />}
        title={title}
        description={description}
        titleStyle={look}
        textStyle={look}
        rightComponent={end === undefined ? <RightComponent type="arrowRight" /> : end}
        onPress={onPress && (() => void onPress(actions))}
      />
    );
  };

  return (
    <>
      {menu.map((block, index) => {
        const entries = block.filter(({ isFor }) => isFor?.(player) ?? true);
        return (
          // oxlint-disable-next-line react/no-array-index-key -- the blocks are constant
          <Fragment key={index}>
            {entries.map(renderEntry)}
            {entries.length > 0 && <View style={styles.line} />}
          </Fragment>
        );
      })}
      <SupportChat chat={chat} onClose={closeChat} onError={failChat} />
    </>
  );
}

const createStyles = (theme: ThemeName) => {
  const { border, text } = themePalettes[theme];
  return StyleSheet.create({
    line: { borderTopWidth: 0.5, borderTopColor: border.primary, marginVertical: verticalScale(12) },
    warning: { color: text.warning },
    critical: { color: text.critical },
  });
};
