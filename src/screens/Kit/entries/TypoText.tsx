import {
  TYPO_TEXT,
  TYPO_TEXT_COLOR,
  TypoText,
  type TypoTextColor,
  type TypoTextType,
} from '@/components/controls/TypoText/TypoText';
import { Sample } from '../Sample';

export default function Texts() {
  return (
    <>
      <Sample name="types">
        {(Object.keys(TYPO_TEXT) as TypoTextType[]).map(type => (
          <TypoText key={type} type={type}>
            {type} Привет, Zażółć
          </TypoText>
        ))}
      </Sample>
      <Sample name="colours">
        {(Object.keys(TYPO_TEXT_COLOR) as TypoTextColor[]).map(color => (
          <TypoText key={color} colorType={color}>
            {color}
          </TypoText>
        ))}
      </Sample>
    </>
  );
}
