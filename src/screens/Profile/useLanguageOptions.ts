import { useState } from 'react';
import { useConfirmationModal } from '@/components/dialogs/ConfirmationModal/useConfirmationModal';
import { useLoadingHook } from '@/hooks/useLoadingHook';
import { useNavigation } from '@/hooks/useNavigation';
import { type Language, setLanguage } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import { useLanguage } from '@/providers/AppStateProvider/useLanguage';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { toastSuccess } from '@/providers/errors/toasts';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { isWeb, reloadApp } from '@/utils/env';

/** Asks before the language changes, and then changes it everywhere. */
export function useLanguageOptions() {
  const { t, locale } = useTexts();
  const { isFocused } = useNavigation();
  const { refetchConfig } = useConfig();
  const { reloadUser } = useUser();
  const { saveLanguageToBackend } = useLanguage();
  const [chosen, setChosen] = useState<Language>('en');
  const change = useLoadingHook();
  const name = { localeId: t(`profile.languageSettings.options.${chosen}.change`) };
  const confirmation = useConfirmationModal(
    t('profile.languageSettings.switchLanguageModal.title', name),
    t('profile.languageSettings.switchLanguageModal.description', name),
    'attention',
  );

  const changeEverywhere = async () => {
    await setLanguage(chosen);
    void refetchConfig();
    void reloadUser();
    await saveLanguageToBackend(chosen, true);
    toastSuccess();
    // Not under a player who has gone on with the browser's own way back.
    if (isWeb && isFocused()) await reloadApp();
  };
  const changeLanguage = async () => {
    change.startLoading();
    await changeEverywhere().catch(failure => errorsHandler(failure, true));
    change.stopLoading();
  };

  return {
    choose(code: Language) {
      if (code === locale) return;
      setChosen(code);
      confirmation.setIsVisibleModalConfirm(true);
    },
    isChanging: change.isLoading,
    renderConfirmation: () => confirmation.renderItem(changeLanguage),
  };
}
