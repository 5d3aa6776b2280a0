import { mailLink } from '@/utils/mailLink';

/** In this tab, which stays: another would stay empty. Nobody learns what became of the mail. */
export const writeMail: typeof import('./mail').writeMail = async mail => {
  location.assign(mailLink(mail));
  return 'undetermined';
};
