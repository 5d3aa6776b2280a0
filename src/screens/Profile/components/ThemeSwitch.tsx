import { useState } from 'react';
import { NavigationSwitcher } from '@/components/controls/NavigationSwitcher/NavigationSwitcher';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { useTexts } from '@/i18n/useTexts';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import type { ThemeName } from '@/theme/palettes';
import { useTheme } from '@/theme/ThemeProvider';
import { wait } from '@/utils/delays';

/** Marks the chosen theme at once; a busy dialog covers the moment in which everything is drawn anew. */
export function ThemeSwitch() {
  const { t } = useTexts();
  const { theme, updateTheme } = useTheme();
  const [next, setNext] = useState<ThemeName>();

  const changeTheme = async (name: ThemeName) => {
    setNext(name);
    await wait(500);
    await updateTheme(name).catch(failure => errorsHandler(failure));
    setNext(undefined);
  };

  return (
    <>
      <NavigationSwitcher
        isChoice
        items={[
          { id: 'light', title: t('profile.lightTheme') },
          { id: 'dark', title: t('profile.darkTheme') },
        ]}
        current={next ?? theme}
        onSelect={changeTheme}
      />
      <ModalLoader isVisible={next !== undefined} />
    </>
  );
}
