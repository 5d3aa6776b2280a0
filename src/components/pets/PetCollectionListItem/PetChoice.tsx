import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/controls/Icon/Icon';
import { Tick } from '@/components/controls/Tick/Tick';
import { useTexts } from '@/i18n/useTexts';
import { scale, verticalScale } from '@/theme/scaling';

type Props = {
  isSelected: boolean;
  isOnCooldown: boolean;
  onCooldownClick?: () => void;
  /** What it has died of. */
  death?: 'isAgeDead' | 'isDead';
  onRestore: () => void;
};

/** Whether a pet is chosen, or why it can't be. */
export function PetChoice({ isSelected, isOnCooldown, onCooldownClick, death, onRestore }: Props) {
  const { t } = useTexts();
  return (
    <View style={styles.choice}>
      {!isOnCooldown && !death && <Tick isOn={isSelected} />}
      {isOnCooldown && (
        <Pressable role="button" aria-label={t('petOnCooldown.title')} hitSlop={8} onPress={onCooldownClick}>
          <Icon name="cooldown" />
        </Pressable>
      )}
      {death && (
        <Pressable role="button" aria-label={t('collectionsScreen.restore')} hitSlop={8} onPress={onRestore}>
          <Icon name={death} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  choice: { marginRight: scale(12), gap: verticalScale(8), pointerEvents: 'box-none' },
});
