import type { TextKey } from '@/i18n/i18n';
import type { IconName } from './drawings';

/** What a screen reader says of a button that has only an icon. */
export const iconLabels: Partial<Record<IconName, TextKey>> = {
  arrowLeft: 'general.back',
  close: 'modal.askForLocationPermissionsWeb.button',
  settings: 'qrCodeScanner.openSettings',
  share: 'ModalShareOrSave.share',
  question: 'general.BUTTONS.learnMore',
  pencil: 'playScreen.edit',
  fullSize: 'modal.nftPreview.title',
};
