import { useRoute } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { parentsOf, ROUTES, type RouteName } from '@/navigation/routes';
import { themePalettes, type ThemeName } from '@/theme/palettes';
import { useThemedStyles } from '@/theme/useThemedStyles';

/** Stands for a screen that isn't built yet. */
export function ComingSoon() {
  const styles = useThemedStyles(createStyles);
  const { t } = useTexts();
  const navigation = useNavigation();
  const name = useRoute().name as RouteName;
  const isTab = parentsOf(name)[0] === ROUTES.MAIN;
  return (
    <View style={styles.screen}>
      <Text role="heading" style={styles.title}>
        {name.replace(/(?<=[a-z])(?=[A-Z])/g, ' ')}
      </Text>
      <Text style={styles.text}>{t('general.comingSoonDesc')}</Text>
      {!isTab && (
        <Pressable role="button" onPress={navigation.goBack}>
          <Text style={styles.back}>{t('general.back')}</Text>
        </Pressable>
      )}
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { background, text } = themePalettes[theme];
  return StyleSheet.create({
    screen: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: 12,
      padding: 20,
      backgroundColor: background,
    },
    title: { fontSize: 22, fontWeight: '700', textAlign: 'center', color: text.primary },
    text: { fontSize: 15, textAlign: 'center', color: text.secondary },
    back: { padding: 12, fontSize: 15, fontWeight: '700', color: text.accent },
  });
};
