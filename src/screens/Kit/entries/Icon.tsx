/*
 * Draws each icon in ICON_NAMES with its name under it, then a few icons in different colours and
 * sizes.
 */
import { View } from 'react-native';
import { Icon, ICON_NAMES } from '@/components/controls/Icon/Icon';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { Sample } from '../Sample';

/**
 * The grid is built from the icon list itself, so a new entry appears without a change here.
 * Colours are given both as names and as a hex value.
 */
export default function Icons() {
  return (
    <>
      <Sample name="all" row>
        {Object.values(ICON_NAMES).map(name => (
          <View key={name} style={{ width: 76, alignItems: 'center', gap: 4 }}>
            <Icon name={name} />
            <TypoText type="BODY_LITTLE">{name}</TypoText>
          </View>
        ))}
      </Sample>
      <Sample name="colours and sizes" row>
        <Icon name="settings" color="secondary" size={16} />
        <Icon name="settings" color="green" />
        <Icon name="settings" color="#8099FF" size={32} />
        <Icon name="google" color="#8099FF" size={48} />
      </Sample>
    </>
  );
}
