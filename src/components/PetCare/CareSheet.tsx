import type { Pet } from '@/api/types';
import { EmptyList } from '@/components/EmptyList/EmptyList';
import { ModalBottom } from '@/components/ModalBottom/ModalBottom';
import { useTexts } from '@/i18n/useTexts';
import type { RouteName } from '@/navigation/routes';
import { type CareOperation, careButtons } from './care';

/** The ways that a care flow takes, handed on from its sheet to its last screen. */
export type CareWays = {
  /** The caller's screen lies over others: it closes before the checkout opens. */
  fromScreenModal?: boolean;
  /** Where the success screen leads. */
  navigateBackOnUpgrade?: RouteName;
  /** Where the checkout's back button leads. */
  navigateBackFromCheckout?: RouteName;
};

type Props = CareWays & {
  operation: CareOperation;
  pet: Pet;
  isVisible: boolean;
  closeModal: () => void;
};

/** Explains one kind of care for a pet, and leads to its checkout. */
export function CareSheet({ operation, isVisible, closeModal }: Props) {
  const { t } = useTexts();
  return (
    <ModalBottom
      isVisible={isVisible}
      onClose={closeModal}
      modalHeight={400}
      titleText={t(careButtons[operation].title)}
    >
      <EmptyList emptyTitle={t('general.comingSoon')} emptyText={t('general.comingSoonDesc')} />
    </ModalBottom>
  );
}
