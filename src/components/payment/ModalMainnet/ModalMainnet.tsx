/*
 * Shows a picture, an explanation and a link to the exchange in a tall bottom sheet. It has no
 * state: the foot button and the sheet's own closing both call `onClose`, and the sheet goes only
 * when the caller then changes `isVisible`.
 */
import Picture from '@assets/scenes/feature-unavailable.svg';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { VerticalCentredContent } from '@/components/controls/VerticalCentredContent/VerticalCentredContent';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { useTexts } from '@/i18n/useTexts';
import { scale, verticalScale } from '@/theme/scaling';
import { BiswapLogo } from './BiswapLogo';

/** Says that something waits for the coin to be sold on exchanges. */
export function ModalMainnet({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const { t } = useTexts();
  // `BlockHeader` draws the title within the content, so the sheet gets the same text as its
  // `label` and not as `titleText`, which the other payment sheets use.
  return (
    <ModalBottom
      isVisible={isVisible}
      onClose={onClose}
      label={t('ModalMainnet.title')}
      modalHeight="90%"
      foot={<ButtonsBottom safe title={t('ModalMainnet.button')} onPress={onClose} />}
    >
      <VerticalCentredContent style={{ paddingHorizontal: scale(20), paddingTop: verticalScale(32) }}>
        <BlockHeader
          type="emptyState"
          emptyStateIcon={<Picture />}
          title={t('ModalMainnet.title')}
          text={t('ModalMainnet.text')}
          containerStyle={{ marginBottom: verticalScale(16) }}
        />
        <BiswapLogo withLink />
      </VerticalCentredContent>
    </ModalBottom>
  );
}
