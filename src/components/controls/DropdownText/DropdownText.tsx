import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { TypoText, type TypoTextColor, type TypoTextType } from '@/components/controls/TypoText/TypoText';
import { useTexts } from '@/i18n/useTexts';
import { verticalScale } from '@/theme/scaling';

type Props = {
  text?: string;
  textType?: TypoTextType;
  textColor?: TypoTextColor;
  initNumberOfLines?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A long paragraph, folded until the player wants to read it. */
export function DropdownText({
  text,
  textType = 'BODY_MEDIUM',
  textColor = 'SECONDARY',
  initNumberOfLines = 10,
  containerStyle,
}: Props) {
  const { t } = useTexts();
  const [isExpanded, setIsExpanded] = useState(false);
  if (!text) return null;
  return (
    <View style={[styles.block, containerStyle]}>
      <TypoText
        type={textType}
        colorType={textColor}
        textAlign="left"
        numberOfLines={isExpanded ? undefined : initNumberOfLines}
      >
        {text}
      </TypoText>
      <Button
        type="text"
        size="md"
        title={t(isExpanded ? 'general.BUTTONS.hide' : 'general.BUTTONS.readMore')}
        iconName={isExpanded ? 'arrowDropUp' : 'arrowDropDown'}
        iconSize={20}
        iconColor="accent"
        iconDirection="right"
        onPress={() => setIsExpanded(!isExpanded)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: verticalScale(8) } });
