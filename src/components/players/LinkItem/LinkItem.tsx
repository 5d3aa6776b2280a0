import { FlagIcons } from '@/components/controls/FlagIcons/FlagIcons';
import { Icon, iconSize } from '@/components/controls/Icon/Icon';
import { MenuItem } from '@/components/controls/MenuItem/MenuItem';
import { SocialIcons } from '@/components/players/SocialIcons/SocialIcons';
import { textKey } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import { openUrlOrShowError } from '@/providers/errors/openUrlOrShowError';
import type { LinkEntry } from './links';

type Props = {
  item: LinkEntry;
  type: 'communities' | 'media' | 'telegram';
  /** Telegram itself leads to the list of its chats, not to an address. */
  onTelegramPress?: () => void;
};

/** One of the game's channels and chats. */
export function LinkItem({ item: { id, url }, type, onTelegramPress }: Props) {
  const { t } = useTexts();
  const isChat = type === 'telegram';
  const opensList = id === 'telegram';
  const title = textKey(`profile.socialMediaSettings.${type}.${isChat ? '' : 'socials.'}${id}`);
  return (
    <MenuItem
      haptic="medium"
      leftIcon={isChat && id !== 'main' ? <FlagIcons slug={id} /> : <SocialIcons slug={isChat ? 'telegram' : id} />}
      title={title ? t(title) : id}
      rightComponent={
        <Icon name={opensList ? 'arrowRightSecondary' : 'explore'} color="secondary" size={iconSize.default} />
      }
      onPress={() => (opensList ? onTelegramPress?.() : openUrlOrShowError(url))}
    />
  );
}
