import { Fragment } from 'react';
import { Divider } from '@/components/controls/Divider/Divider';
import { scale } from '@/theme/scaling';
import { AdminPage } from './components/AdminPage';
import { NotificationForm } from './components/NotificationForm';
import { NotificationLanguages } from './components/NotificationLanguages';
import { useBroadcast } from './useBroadcast';

/** Sends a notification to all players. */
export function AdminSendPushNotificationScreen() {
  const { control, languages, choose, hasErrors, isSending, send } = useBroadcast();
  return (
    <AdminPage
      texts="adminSendPushNotification"
      disabled={hasErrors || isSending || !languages.length}
      loading={isSending}
      onPress={send}
    >
      <NotificationLanguages languages={languages} onSave={choose} />
      {languages.map((language, index) => (
        <Fragment key={language}>
          {index > 0 && <Divider customStyles={{ marginHorizontal: -scale(20) }} />}
          <NotificationForm control={control} language={language} index={index} />
        </Fragment>
      ))}
    </AdminPage>
  );
}
