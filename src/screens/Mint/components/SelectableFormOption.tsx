import { ScrollView, StyleSheet, Text } from 'react-native';
import type { Text2ImageAttribute } from '@/api/types';
import { Icon } from '@/components/controls/Icon/Icon';
import { SelectorV2 } from '@/components/controls/SelectorV2/SelectorV2';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { textKey } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { ModalAiForm } from './ModalAiForm';

const TALL = ['animal', 'accessories'];

type Props = {
  attribute: Text2ImageAttribute;
  value: string | string[];
  setFieldValue: (id: string, value: string | string[]) => void;
};

/** One thing that the player can say about the pet. */
export function SelectableFormOption({ attribute, value, setFieldValue }: Props) {
  const { t } = useTexts();
  const themed = useThemedStyles(createStyles);
  const sheet = useVisibleHook();
  const { id, name, isRequired, options, maxSelections } = attribute;
  const text = (kind: 'label' | 'modalTitle' | 'placeHolder') => {
    const key = textKey(`nftSelectGeneration.form.${id}.${kind}`);
    return key ? t(key) : name;
  };
  const choose = (chosen: string | string[]) => {
    setFieldValue(id, chosen);
    sheet.close();
  };
  const chips = Array.isArray(value) ? value : [];
  const single = Array.isArray(value) ? '' : value;

  return (
    <SelectorV2
      label={text('label')}
      isRequired={isRequired}
      placeHolder={text('placeHolder')}
      selectedItem={single || chips.join()}
      onPress={sheet.open}
      end={
        single ? (
          <Touchable
            aria-label={`${t('nftSelectGeneration.clear')}: ${single}`}
            hitSlop={12}
            onPress={() => setFieldValue(id, '')}
          >
            <Icon name="close" size={16} color="secondary" />
          </Touchable>
        ) : undefined
      }
      modal={
        <ModalAiForm
          isVisible={sheet.isVisible}
          onClose={sheet.close}
          titleText={text('modalTitle')}
          modalHeight={TALL.includes(id) ? '85%' : 600}
          data={options}
          selectedItem={value}
          onSelectItemPress={chosen => choose(chosen === value ? '' : chosen)}
          onMultiItemPress={choose}
          maxSelections={maxSelections}
        />
      }
    >
      {chips.length > 0 && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.chips}>
          {chips.map(chip => (
            <Touchable
              key={chip}
              aria-label={`${t('nftSelectGeneration.clear')}: ${chip}`}
              onPress={() =>
                setFieldValue(
                  id,
                  chips.filter(other => other !== chip),
                )
              }
              style={themed.chip}
            >
              <Text style={themed.chipText}>{chip}</Text>
              <Icon name="close" size={12} />
            </Touchable>
          ))}
        </ScrollView>
      )}
    </SelectorV2>
  );
}

const styles = StyleSheet.create({ chips: { flexGrow: 0, flexShrink: 1, marginRight: 'auto' } });

const createStyles = (theme: ThemeName) => {
  const { backgroundPrimary, text } = themePalettes[theme];
  return StyleSheet.create({
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: scale(6),
      marginRight: scale(8),
      paddingVertical: verticalScale(4),
      paddingHorizontal: scale(10),
      borderRadius: 100,
      backgroundColor: backgroundPrimary,
    },
    chipText: { ...font({ size: 13, height: 18, weight: '600' }), color: text.primary },
  });
};
