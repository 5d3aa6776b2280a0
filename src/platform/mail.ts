import { composeAsync, isAvailableAsync } from 'expo-mail-composer';
import { Linking } from 'react-native';
import { isAndroid } from '@/utils/env';
import { type Mail, mailLink } from '@/utils/mailLink';

/** Undetermined where only the opening of the mail application is known. */
export type MailStatus = 'sent' | 'saved' | 'cancelled' | 'undetermined';

/** Lets the player send a mail with the device's own application. Fails where there is none. */
export async function writeMail(mail: Mail): Promise<MailStatus> {
  if (!(await isAvailableAsync())) {
    Console.log('[Mail] No composer, a link is used instead');
    await Linking.openURL(mailLink(mail));
    return 'undetermined';
  }
  const { to, copy, subject, body } = mail;
  const { status } = await composeAsync({ recipients: [to], ccRecipients: copy ? [copy] : [], subject, body });
  return isAndroid ? 'undetermined' : status;
}
