/*
 * Renders a switch, selectable cards, selectors, a tick and copy buttons in named samples. Two
 * states link them: the switch's flag also puts the SelectorV2 field into loading, while one
 * chosen index marks the cards and selector items, picks the selector's text and drives the tick.
 * A choice made in one sample therefore shows in the others that read the same index. The copy
 * buttons depend on neither state.
 */
import { useState } from 'react';
import { CopyToClipboardButton } from '@/components/controls/CopyToClipboardButton/CopyToClipboardButton';
import { SelectableCard } from '@/components/controls/SelectableCard/SelectableCard';
import { Selector, SelectorItem } from '@/components/controls/Selector/Selector';
import { SelectorV2 } from '@/components/controls/SelectorV2/SelectorV2';
import { Switch } from '@/components/controls/Switch/Switch';
import { Tick } from '@/components/controls/Tick/Tick';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useTexts } from '@/i18n/useTexts';
import { Sample } from '../Sample';

export default function Choices() {
  const { t } = useTexts();
  const [isOn, setIsOn] = useState(false);
  // Index into texts, so it must stay 0 or 1. Both selectors step it with 1 - chosen, which turns
  // 0 into 1 and 1 into 0; with a third text, index 2 would give -1 and texts[-1] is undefined.
  // The tick is on at 1.
  const [chosen, setChosen] = useState(0);
  // These strings also serve as React keys for the cards and items, so the two translations must
  // differ.
  const texts = [t('detailedPet.health.title'), t('detailedPet.levelXP.title')];
  return (
    <>
      <Sample name="switch">
        <Switch
          id="faceId"
          isActive={isOn}
          title={t('passcode.settings.biometric.title')}
          description={t('passcode.settings.biometric.subTitle')}
          onChange={() => setIsOn(!isOn)}
        />
      </Sample>
      <Sample name="selectable cards">
        {texts.map((text, index) => (
          <SelectableCard key={text} isSelected={index === chosen} onPress={() => setChosen(index)}>
            <TypoText>{text}</TypoText>
          </SelectableCard>
        ))}
        <SelectableCard isSelected={false} disabled onPress={() => {}}>
          <TypoText>{t('general.comingSoon')}</TypoText>
        </SelectableCard>
      </Sample>
      <Sample name="selector">
        <Selector text={texts[chosen]} onPress={() => setChosen(1 - chosen)} containerStyle={{ alignSelf: 'center' }} />
        {texts.map((text, index) => (
          <SelectorItem key={text} text={text} isSelected={index === chosen} handleSelect={() => setChosen(index)} />
        ))}
      </Sample>
      <Sample name="field with a sheet">
        <SelectorV2
          isRequired
          label={t('general.loading')}
          placeHolder={texts[0]}
          loading={isOn}
          onPress={() => setChosen(1 - chosen)}
          selectedItem={chosen ? texts[chosen] : ''}
          modal={null}
        />
        <Tick isOn={chosen === 1} />
      </Sample>
      <Sample name="copy" row>
        <CopyToClipboardButton value="Miso" />
        <CopyToClipboardButton value="Miso" disabled />
        <CopyToClipboardButton value="Miso" isFramed />
      </Sample>
    </>
  );
}
