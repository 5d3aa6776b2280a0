/*
 * Draws the marketplace's search input and, once it holds text, a cross that clears it. The text
 * is controlled by the parent: typing, clearing and submitting are passed up as callbacks.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '@/components/controls/Icon/Icon';
import { Input } from '@/components/controls/Input/Input';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { useTexts } from '@/i18n/useTexts';

type Props = {
  value: string;
  onChangeText: (text: string) => void;
  onClearPress: () => void;
  onSubmitEditing: () => void;
};

/**
 * The clear callback is taken out because it belongs to the cross; the remaining props go straight
 * to the input.
 */
export function MarketPlaceSearchField({ onClearPress, ...field }: Props) {
  const { t } = useTexts();
  return (
    <Input
      {...field}
      placeholder={t('MarketPlace.MarketPlaceSearch.placeHolder')}
      returnKeyType="search"
      iconName="search"
      component={
        field.value !== '' && (
          <Touchable aria-label={t('general.BUTTONS.clear')} hitSlop={12} onPress={onClearPress} style={styles.clear}>
            <Icon name="deleteSearch" size={20} />
          </Touchable>
        )
      }
      style={styles.entry}
      stylesContainer={styles.field}
    />
  );
}

/**
 * Pinned to top and bottom, the cross is centred on the field's height whatever that is.
 */
const styles = StyleSheet.create({
  field: { flex: 1 },
  entry: { paddingLeft: 44 },
  clear: { position: 'absolute', top: 0, bottom: 0, right: 14, justifyContent: 'center' },
});
