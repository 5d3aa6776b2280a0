import { StyleSheet, View } from 'react-native';
import { LanguageLabel } from '@/components/controls/LanguageLabel/LanguageLabel';
import { Tick } from '@/components/controls/Tick/Tick';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { LANGUAGES } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { useLanguageOptions } from '../useLanguageOptions';

export function LanguageOptions() {
  const { locale } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { choose, isChanging, renderConfirmation } = useLanguageOptions();
  return (
    <>
      <View role="radiogroup">
        {LANGUAGES.map((code, index) => {
          const isCurrent = code === locale;
          return (
            <Touchable
              key={code}
              role="radio"
              aria-checked={isCurrent}
              onPress={() => choose(code)}
              style={[
                styles.row,
                index === 0 && styles.first,
                index === LANGUAGES.length - 1 && styles.last,
                isCurrent && styles.current,
              ]}
            >
              <LanguageLabel code={code} />
              <Tick isOn={isCurrent} />
            </Touchable>
          );
        })}
      </View>
      {renderConfirmation()}
      <ModalLoader isVisible={isChanging} timeout={0} />
    </>
  );
}

const createStyles = (theme: ThemeName) => {
  const { backgroundSelectable, border, radio } = themePalettes[theme];
  const corner = moderateScale(12);
  return StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginBottom: -1, // neighbours share a line
      padding: scale(16),
      borderWidth: 1,
      borderColor: border.primary,
    },
    first: { borderTopLeftRadius: corner, borderTopRightRadius: corner },
    last: { borderBottomLeftRadius: corner, borderBottomRightRadius: corner },
    current: { zIndex: 1, borderColor: radio.borderActive, backgroundColor: backgroundSelectable },
  });
};
