import { StyleSheet } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import type { IconName } from '@/components/controls/Icon/Icon';
import { useTexts } from '@/i18n/useTexts';
import { verticalScale } from '@/theme/scaling';

type Props = {
  onPress?: () => void;
  textInfo?: string;
  iconName?: IconName;
  iconSize?: number;
  iconDirection?: 'left' | 'right';
};

/** The link to an explanation. */
export function HowItWorks({ onPress, textInfo, iconName = 'question', iconSize = 24, iconDirection }: Props) {
  const { t } = useTexts();
  return (
    <Button
      type="text"
      title={textInfo ?? t('general.howItWorks')}
      iconName={iconName}
      iconSize={iconSize}
      iconDirection={iconDirection}
      debouncedPress
      onPress={onPress}
      containerStyle={styles.link}
    />
  );
}

const styles = StyleSheet.create({ link: { marginTop: verticalScale(12) } });
