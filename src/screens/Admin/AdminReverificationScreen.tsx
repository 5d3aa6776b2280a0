import type { SocialId } from '@/components/players/SocialIcons/socials';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { AdminPage } from './components/AdminPage';
import { CheckProfileDetails } from './components/CheckProfileDetails';
import { useSocialSelect, useUsernameInput } from './fields';

/** Has a player's social account verified anew. */
export function AdminReverificationScreen() {
  const platform = useSocialSelect();
  const username = useUsernameInput();
  const sheet = useVisibleHook();
  return (
    <AdminPage
      texts="adminReverification"
      buttonType="critical"
      disabled={!username.value}
      onPress={sheet.open}
      dialogs={
        username.value && (
          <CheckProfileDetails
            visible={sheet.isVisible}
            onClose={sheet.close}
            selectedSocial={platform.value as SocialId}
            selectedUsername={username.value}
            reset={() => {
              platform.reset();
              username.reset();
            }}
          />
        )
      }
    >
      {platform.render()}
      {username.render()}
    </AdminPage>
  );
}
