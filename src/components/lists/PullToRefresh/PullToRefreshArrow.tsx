import { StyleSheet, View } from 'react-native';
import { Icon, ICON_NAMES } from '@/components/controls/Icon/Icon';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { font } from '@/theme/font';

type Props = { arrowType: boolean; textPulling: string; textReleasing: string };

/** What a pull does: go on, or let go (`arrowType`). */
export function PullToRefreshArrow({ arrowType, textPulling, textReleasing }: Props) {
  return (
    <View style={styles.group}>
      <Icon name={arrowType ? ICON_NAMES.ARROW_UP : ICON_NAMES.ARROW_DOWN} size={16} color="secondary" />
      <TypoText additionalStyles={styles.text}>{arrowType ? textReleasing : textPulling}</TypoText>
    </View>
  );
}

const styles = StyleSheet.create({
  group: { alignItems: 'center', gap: 4 },
  text: { ...font({ size: 11, height: 16, weight: '600' }), textAlign: 'center' },
});
