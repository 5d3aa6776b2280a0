import type { en } from './catalogues/en';
import type { es } from './catalogues/es';
import type { id } from './catalogues/id';
import type { pl } from './catalogues/pl';
import type { ru } from './catalogues/ru';
import type { tr } from './catalogues/tr';
import type { uk } from './catalogues/uk';

/** The dotted paths of all texts in a catalogue. */
export type Keys<Catalogue> = {
  [Name in keyof Catalogue & string]: Catalogue[Name] extends string ? Name : `${Name}.${Keys<Catalogue[Name]>}`;
}[keyof Catalogue & string];

/** Shown in English whatever the language. */
type Untranslated =
  | 'wallet.gaming.WithdrawInputAmount.screenTitle'
  | 'passcode.success.startPlaying'
  | 'passcode.success.backToSettings'
  | 'socializeToEarn.shareYourPetPhoto.link'
  | Extract<
      Keys<typeof en>,
      `profile.${'menuItems.nftRoyaleRevokeBan' | 'adminNftRoyaleRevokeBan' | 'userIdInput'}.${string}`
    >
  | 'general.BUTTONS.finishGame'
  | Extract<Keys<typeof en>, `HomeScreen.MysteryGameNotification.${string}`>;

/** The keys that a translation lacks or has too many: none may be left. */
type Wrong<Catalogue, Lacks = never, Adds = never> =
  | Exclude<Keys<typeof en>, Keys<Catalogue> | Untranslated | Lacks>
  | Exclude<Keys<Catalogue>, Exclude<Keys<typeof en>, Untranslated | Lacks> | Adds>;
type None<Key extends never> = Key;

type Unread = `profile.menuItems.wallet.${'title' | 'description'}`;

export type Checked = [
  None<Wrong<typeof es, 'profile.accessibilitySettings.faceId', Unread>>,
  None<Wrong<typeof id>>,
  None<Wrong<typeof pl>>,
  None<Wrong<typeof ru, `MarketPlace.MarketPlaceOverviewOwnerHistoryScreen.empty.${'title' | 'text'}`>>,
  None<Wrong<typeof tr, 'profile.accessibilitySettings.faceId' | 'socializeToEarn.petCardId.binanceMessage', Unread>>,
  None<Wrong<typeof uk>>,
];
