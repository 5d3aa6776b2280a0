import { useApolloClient, useQuery } from '@apollo/client/react';
import { NOTIFICATION_SETTINGS } from '@/api/documents/account';
import { useTexts } from '@/i18n/useTexts';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { toastSuccess } from '@/providers/errors/toasts';
import { useRecord } from '@/providers/loaders/useRecord';
import { type Notice, saveNotice } from './notificationSettings';

export function useNotificationsSettings() {
  const { t } = useTexts();
  const client = useApolloClient();
  const { data, isLoading, reload } = useRecord(NOTIFICATION_SETTINGS, {}, { fetchPolicy: 'network-only' });
  const { data: latest = data } = useQuery(NOTIFICATION_SETTINGS, { fetchPolicy: 'cache-only' });
  return {
    settings: data && latest?.notificationSettings,
    isLoading,
    reload,
    async change(field: Notice, isOn: boolean) {
      try {
        await saveNotice(client, field, isOn);
        toastSuccess(undefined, t('profile.notificationsSettings.saved'));
      } catch (failure) {
        errorsHandler(failure, true);
      }
    },
  };
}
