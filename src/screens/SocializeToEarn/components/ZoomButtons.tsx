import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { ICON_NAMES } from '@/components/controls/Icon/Icon';
import { verticalScale } from '@/theme/scaling';

type Props = { onPressPlus: () => void; onPressMinus: () => void };

/** For those who have no two fingers on the picture. */
export function ZoomButtons({ onPressPlus, onPressMinus }: Props) {
  return (
    <View style={styles.buttons}>
      <Button type="outline" size="md" iconName={ICON_NAMES.PLUS} aria-label="+" onPress={onPressPlus} />
      <Button type="outline" size="md" iconName={ICON_NAMES.MINUS} aria-label="−" onPress={onPressMinus} />
    </View>
  );
}

const styles = StyleSheet.create({ buttons: { gap: verticalScale(12), marginTop: verticalScale(47) } });
