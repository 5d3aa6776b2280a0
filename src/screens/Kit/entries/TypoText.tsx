import { DropdownText } from '@/components/controls/DropdownText/DropdownText';
import { HowItWorks } from '@/components/controls/HowItWorks/HowItWorks';
import { Link } from '@/components/controls/Link/Link';
import {
  TYPO_TEXT,
  TYPO_TEXT_COLOR,
  TypoText,
  type TypoTextColor,
  type TypoTextType,
} from '@/components/controls/TypoText/TypoText';
import { useTexts } from '@/i18n/useTexts';
import { Sample } from '../Sample';

export default function Texts() {
  const { t } = useTexts();
  return (
    <>
      <Sample name="types">
        {(Object.keys(TYPO_TEXT) as TypoTextType[]).map(type => (
          <TypoText key={type} type={type}>
            {t('collectionsScreen.title')}
          </TypoText>
        ))}
      </Sample>
      <Sample name="colours">
        {(Object.keys(TYPO_TEXT_COLOR) as TypoTextColor[]).map(color => (
          <TypoText key={color} colorType={color}>
            {t('collectionsScreen.text')}
          </TypoText>
        ))}
      </Sample>
      <Sample name="links">
        <TypoText>
          {t('login.creatingAccount')} <Link onPress={() => {}}>{t('login.privacyPolicy')}</Link>
        </TypoText>
        <HowItWorks />
      </Sample>
      <Sample name="folded text" isCut>
        <DropdownText initNumberOfLines={2} text={t('detailedPet.headerSubtitle')} />
      </Sample>
    </>
  );
}
