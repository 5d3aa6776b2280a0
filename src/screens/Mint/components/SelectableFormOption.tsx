import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { Text2ImageAttribute } from '@/api/types';
import { Icon } from '@/components/controls/Icon/Icon';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { textKey } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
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
    <View>
      <Text style={themed.label}>
        {text('label')}
        {isRequired && <Text style={themed.star}> *</Text>}
      </Text>
      <View style={themed.box}>
        <Pressable
          role="button"
          aria-label={text('label')}
          aria-haspopup="dialog"
          onPress={sheet.open}
          style={styles.opener}
        />
        {chips.length ? (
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
        ) : (
          <Text numberOfLines={1} style={[themed.value, !single && themed.placeholder]}>
            {single || text('placeHolder')}
          </Text>
        )}
        {single ? (
          <Touchable
            aria-label={`${t('nftSelectGeneration.clear')}: ${single}`}
            hitSlop={12}
            onPress={() => setFieldValue(id, '')}
          >
            <Icon name="close" size={16} color="secondary" />
          </Touchable>
        ) : (
          <View style={styles.arrow}>
            <Icon name="downArrow" size={16} color="secondary" />
          </View>
        )}
      </View>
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
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexGrow: 0, flexShrink: 1, marginRight: 'auto' },
  arrow: { pointerEvents: 'none' },
  opener: { ...StyleSheet.absoluteFill, borderRadius: moderateScale(12) },
});

const createStyles = (theme: ThemeName) => {
  const { backgroundPrimary, border, inputBackground, text } = themePalettes[theme];
  return StyleSheet.create({
    label: {
      ...font({ size: 14, height: 20, weight: '600' }),
      marginBottom: verticalScale(6),
      color: text.primary,
    },
    star: { color: text.critical },
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: scale(12),
      minHeight: verticalScale(48),
      paddingHorizontal: scale(16),
      borderWidth: 1,
      borderRadius: moderateScale(12),
      borderColor: border.primary,
      backgroundColor: inputBackground,
    },
    value: { ...font({ size: 15, height: 22 }), flex: 1, color: text.primary, pointerEvents: 'none' },
    placeholder: { color: text.secondary },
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
