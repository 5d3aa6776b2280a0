import { StyleSheet } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { Icon } from '@/components/controls/Icon/Icon';
import { Tooltip } from '@/components/controls/Tooltip/Tooltip';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { useHaptic } from '@/hooks/useHaptic';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { clipboard } from '@/platform/clipboard';

type Props = {
  value: string;
  disabled?: boolean;
  /** Lies over a text. */
  isFramed?: boolean;
};

export function CopyToClipboardButton({ value, disabled = false, isFramed = false }: Props) {
  const { t } = useTexts();
  const { triggerHeavy } = useHaptic();
  const confirmation = useVisibleHook();

  const copy = () => clipboard.write(value).then(confirmation.open, () => Console.error('[Clipboard] refused'));

  return (
    <Tooltip
      isVisible={confirmation.isVisible}
      onClose={confirmation.close}
      text={t('general.copiedToClipboard')}
      timeout={1000}
    >
      {isFramed ? (
        <Button
          aria-label={t('general.copy')}
          type="outline"
          size="md"
          iconName="copy"
          iconColor={confirmation.isVisible ? 'green' : 'primary'}
          disabled={disabled}
          onPress={copy}
        />
      ) : (
        <Touchable
          aria-label={t('general.copy')}
          disabled={disabled}
          onPress={async () => {
            await triggerHeavy();
            await copy();
          }}
          hitSlop={8}
          style={disabled && styles.disabled}
        >
          <Icon name="copy" color={confirmation.isVisible ? 'green' : 'secondary'} />
        </Touchable>
      )}
    </Tooltip>
  );
}

const styles = StyleSheet.create({ disabled: { opacity: 0.4 } });
