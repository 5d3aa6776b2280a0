import type { Pet } from '@/api/types';
import type { ButtonType } from '@/components/controls/Button/Button';
import { ICON_NAMES, type IconName } from '@/components/controls/Icon/Icon';
import type { TextKey } from '@/i18n/i18n';
import type { RouteName } from '@/navigation/routes';

/** What a pet may need, the most urgent first. */
export const CARE_OPERATIONS = ['ageRevive', 'revive', 'healUp', 'rankUp', 'levelUp'] as const;
export type CareOperation = (typeof CARE_OPERATIONS)[number];

/** The ways that a care flow takes, handed on from its sheet to its last screen. */
export type CareWays = {
  /** The caller's screen lies over others: it closes before the checkout opens. */
  fromScreenModal?: boolean;
  /** Where the success screen leads. */
  navigateBackOnUpgrade?: RouteName;
  /** Where the checkout's back button leads. */
  navigateBackFromCheckout?: RouteName;
};

export type CareSheetProps = CareWays & {
  pet: Pet;
  isVisible: boolean;
  closeModal: () => void;
  /** Loads what the sheet tells of the upgrade before it opens. */
  fetch?: boolean;
};

type Look = { title: TextKey; icon: IconName; type?: ButtonType };

export const careButtons: Record<CareOperation, Look> = {
  ageRevive: { title: 'collectionsScreen.restore', icon: ICON_NAMES.IS_AGE_DEAD, type: 'critical' },
  revive: { title: 'collectionsScreen.restore', icon: ICON_NAMES.IS_DEAD, type: 'critical' },
  healUp: { title: 'collectionsScreen.feed', icon: ICON_NAMES.FEED },
  rankUp: { title: 'collectionsScreen.rankUp', icon: ICON_NAMES.ARROW_UPGRADE },
  levelUp: { title: 'collectionsScreen.levelUp', icon: ICON_NAMES.ARROW_UPGRADE },
};

/** What of it is needed, the most urgent first. */
export const neededCare = (needs: Partial<Record<CareOperation, boolean>>): CareOperation[] =>
  CARE_OPERATIONS.filter(operation => needs[operation]);

/** The flags of a pet's row, as the pet itself stands. */
export const careFlags = (pet: Pet) => ({
  isAgeDead: pet.reviveAgeAvailable,
  isDead: pet.reviveAvailable,
  isNeedToFeed: pet.healUpAvailable,
  canRankUp: pet.rankUpAvailable,
  canLvlUp: pet.levelUpAvailable,
});
