import { Linking } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { clipboard } from '@/platform/clipboard';
import { openUrlOrShowError } from '@/providers/errors/openUrlOrShowError';
import { toastSuccess } from '@/providers/errors/toasts';
import { socialProfileLink } from './socials';

/** Shows an account's public profile; where the device can't, its name is copied. */
export async function openSocialProfile(platform: string, username: string) {
  const link = socialProfileLink(platform, username);
  if (await Linking.canOpenURL(link)) return openUrlOrShowError(link);
  await clipboard.write(username);
  toastSuccess(i18n.t('socializeToEarn.shareYourPetPhoto.copyToClipboard'));
}
