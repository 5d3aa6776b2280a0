import Picture from '@assets/scenes/link-facebook-how-to.svg';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { HowItWorks } from '@/components/controls/HowItWorks/HowItWorks';
import { ExplanationSheet } from '@/components/dialogs/ExplanationSheet/ExplanationSheet';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { scale } from '@/theme/scaling';
import { waitForModal } from '@/utils/delays';

/** The picture's height in its width. */
const RATIO = 750 / 670;

/** Leads to how players find the name of their Facebook account, and from there to `onAction`. */
export function FacebookInfo({ onAction }: { onAction?: () => void }) {
  const { t } = useTexts();
  const { isVisible, open, close } = useVisibleHook();
  const { windowWidth, windowHeight } = useDimensions();
  const width = Math.min(windowWidth - 2 * scale(20), (windowHeight * 0.47) / RATIO); // or the text would be out of sight
  const goOn = async () => {
    close();
    if (!onAction) return;
    await waitForModal();
    onAction();
  };
  return (
    <>
      <HowItWorks textInfo={t('howConnectFacebookModal.info')} iconDirection="right" onPress={open} />
      <ExplanationSheet
        isVisible={isVisible}
        closeModal={close}
        modalHeight="96%"
        heading={t('howConnectFacebookModal.screenTitle')}
        picture={<Picture width={width} height={width * RATIO} />}
        title={t('howConnectFacebookModal.title')}
        text={t('howConnectFacebookModal.text')}
        buttons={<ButtonsBottom safe title={t('howConnectFacebookModal.button')} onPress={goOn} />}
      />
    </>
  );
}
