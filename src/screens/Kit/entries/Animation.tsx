/*
 * Shows all registered animations in a grid, with one button that starts or stops them together.
 * The list is read from the animations map, so a new one appears without a change here.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Animation } from '@/components/controls/Animation/Animation';
import { type AnimationName, animations } from '@/components/controls/Animation/animations';
import { Button } from '@/components/controls/Button/Button';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useTexts } from '@/i18n/useTexts';
import { Sample } from '../Sample';

export default function Animations() {
  const { t } = useTexts();
  const [isPlaying, setIsPlaying] = useState(true);
  // Object.keys returns plain strings, hence the cast to AnimationName. The button's title names
  // what a press will do, not the current state.
  return (
    <>
      <Button
        size="md"
        title={t(isPlaying ? 'general.BUTTONS.hide' : 'general.BUTTONS.start')}
        onPress={() => setIsPlaying(!isPlaying)}
      />
      <Sample name="all" row isCut>
        {(Object.keys(animations) as AnimationName[]).map(name => (
          <View key={name} style={{ width: 100 }}>
            <Animation animation={name} isPlaying={isPlaying} />
            <TypoText type="BODY_LITTLE">{name}</TypoText>
          </View>
        ))}
      </Sample>
    </>
  );
}
