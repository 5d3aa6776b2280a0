import { TypoText } from '@/components/controls/TypoText/TypoText';
import { ExplanationSheet } from '@/components/dialogs/ExplanationSheet/ExplanationSheet';
import type { Promotion } from './promotions';

type Props = { promotion: Promotion; isVisible: boolean; onClose: () => void };

export function PromotionSheet({ promotion, isVisible, onClose }: Props) {
  const [before, prize, after] = promotion.title;
  return (
    <ExplanationSheet
      isVisible={isVisible}
      closeModal={onClose}
      modalHeight="96%"
      picture={promotion.picture}
      title={
        <>
          {before}
          <TypoText type="HEADING_H4" colorType="ACCENT">
            {prize}
          </TypoText>
          {after}
        </>
      }
      text={promotion.text}
      buttons={promotion.buttons}
    >
      {promotion.content}
    </ExplanationSheet>
  );
}
