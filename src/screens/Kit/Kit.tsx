/// <reference types="expo/types/metro-require" />
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { type ReactNode, useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { of } from 'rxjs';
import { ToastNotification } from '@/components/dialogs/ToastNotification/ToastNotification';
import { completeTexts, LANGUAGES, setLanguage } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import { AccessibilitySettingsProvider } from '@/providers/AccessibilitySettingsProvider/AccessibilitySettingsProvider';
import { AppLoadingContext } from '@/providers/AppLoadingProvider/AppLoadingProvider';
import { AppStateContext, State, useAppState } from '@/providers/AppStateProvider/AppStateProvider';
import { DimensionsProvider } from '@/providers/DimensionsProvider/DimensionsProvider';
import { KeyboardProvider } from '@/providers/KeyboardProvider/KeyboardProvider';
import { ModalProvider } from '@/providers/ModalProvider/ModalProvider';
import type { WalletContextValue } from '@/providers/WalletProvider/types';
import { WalletContext } from '@/providers/WalletProvider/WalletProvider';
import { font } from '@/theme/font';
import { loadFonts } from '@/theme/fonts';
import type { ThemeName } from '@/theme/palettes';
import { ThemeContext } from '@/theme/ThemeProvider';
import { valueToWei } from '@/utils/amounts';

/** Each file in entries/ shows one control in its states. */
const files = require.context('./entries', false, /\.tsx$/);
/**
 * The key is the file name without its leading ./ and trailing .tsx, so ./Button.tsx becomes
 * Button, which is also the name used in the address. Calling files(path) runs each module right
 * here, and its default export has to be the component to show.
 */
const entries = Object.fromEntries(files.keys().map(path => [path.replace(/^\.\/|\.tsx$/g, ''), files(path).default]));

// Needs a browser document; a page without this element is left as it is.
document.getElementById('splash')?.remove();

const THEMES: ThemeName[] = ['light', 'dark'];
/**
 * Read once, when the module loads: #Button.dark splits into Button and dark, while no hash gives
 * Button and no theme. Later changes to the hash don't move the page.
 */
const [firstEntry = 'Button', firstTheme] = (globalThis.location?.hash.slice(1) || 'Button').split('.');

/**
 * The page on which the controls are looked at, in both themes; a phone shows one at a time.
 * An address like #Button or #Button.dark opens one of them.
 */
export function Kit() {
  const { locale } = useTexts();
  const [ready, setReady] = useState(false);
  const [chosen, setChosen] = useState(firstEntry);
  // Any second part other than dark means light. The value counts only on a narrow window, since a
  // wide one shows both themes.
  const [phoneTheme, setPhoneTheme] = useState(firstTheme === 'dark' ? 'dark' : 'light');
  // At 800 both panes stand side by side and the theme choices are hidden; at 799 one pane is left
  // and the choices appear.
  const isWide = useWindowDimensions().width >= 800;
  // A name in the address that matches no entry gives undefined here, and the panes are then drawn
  // without content.
  const Entry = entries[chosen];

  // Fonts, language and texts load side by side, and ready is set after all three have resolved,
  // so no control is drawn with half of them.
  useEffect(() => {
    void Promise.all([loadFonts(), setLanguage('en'), completeTexts()]).then(() => setReady(true));
  }, []);

  // Has to stay below the hooks, which React needs to run in the same order on every render.
  if (!ready) return null;
  return (
    <SafeAreaProvider style={styles.page}>
      <View testID="entries" style={styles.bar}>
        {Object.keys(entries).map(name => (
          <Choice key={name} title={name} active={name === chosen} onPress={() => setChosen(name)} />
        ))}
      </View>
      <View style={styles.bar}>
        {LANGUAGES.map(language => (
          <Choice key={language} title={language} active={language === locale} onPress={() => setLanguage(language)} />
        ))}
        {!isWide &&
          THEMES.map(theme => (
            <Choice key={theme} title={theme} active={theme === phoneTheme} onPress={() => setPhoneTheme(theme)} />
          ))}
      </View>
      <View style={styles.panes}>
        {THEMES.filter(theme => isWide || theme === phoneTheme).map(theme => (
          <Pane key={theme} theme={theme}>
            {Entry && <Entry />}
          </Pane>
        ))}
      </View>
    </SafeAreaProvider>
  );
}

/**
 * Every flag is on, so controls that wait for the app to start behave as they do afterwards. Kept
 * outside the component so that the context value stays the same object between renders.
 */
const LOADED = { isAppReady: true, isSplashReady: true, isSplashScreenHidden: true, isSplashAnimationComplete: true };

/**
 * Fixed wallet data for the entries. The cast through unknown turns off the check against
 * WalletContextValue, so when a control starts to read another field, the compiler won't ask for
 * it here and it has to be added by hand.
 */
const WALLET = {
  keys: { walletData: { wallet: { address: '0x70997970C51812dc3A010C7d01b50e0d17dc79C8' } } },
  balances: {
    walletBalance: {
      bnb: { presentationValueShort: '0.12' },
      zlvp: { presentationValueShort: '1.23M' },
      zlv: { presentationValueShort: '999' },
    },
    getCoinBalances: () => [
      { name: 'BNB', value: '0.12', presentationValueLong: '0.12' },
      { name: 'ZLV', value: '1234567.8912', presentationValueLong: '1234567.8912' },
    ],
    userBalance: { userBalance: { total: valueToWei(120), available: '0', locked: '0' } },
    // Async, so that callers can await them; the balances stay as they are.
    getUserBalance: async () => {},
    reloadBalance: async () => {},
  },
  rates: { priceInUsd: () => '0.01' },
  // The same fees come back whatever is passed in.
  operationsOf: () => ({ fee: { executeTransaction: { BNB: '0.0003', ZLV: '0.0001' } } }),
  purchases: {},
} as unknown as WalletContextValue;

/**
 * Answers every operation with the same data and never looks at what was asked, so nothing goes to
 * a network. A control with another query needs its fields added to this object.
 */
const link = new ApolloLink(() => of({ data: { zlvBalance: { available: '1234500000000000000000' } } }));
/**
 * Created once at module level, so its cache outlives renders and is shared by both panes.
 */
const CLIENT = new ApolloClient({ link, cache: new InMemoryCache() });

/**
 * Surrounds an entry with the contexts that controls read. The theme comes from a context per
 * pane, which is what lets light and dark stand side by side. updateTheme does nothing, so a
 * control can't switch its pane.
 */
function Pane({ theme, children }: { theme: ThemeName; children: ReactNode }) {
  // useAppState runs in Pane itself and so reads the state from above the AppStateContext set
  // here. The connected, logged-in values must follow the spread, or the outer ones would win. The
  // toast and the modals sit inside all the contexts and get this pane's theme.
  return (
    <ThemeContext value={{ theme, isLight: theme === 'light', isDark: theme === 'dark', updateTheme: async () => {} }}>
      <DimensionsProvider>
        <KeyboardProvider>
          <AccessibilitySettingsProvider>
            <AppLoadingContext value={LOADED}>
              <AppStateContext value={{ ...useAppState(), isConnected: true, state: State.loggedInWallet }}>
                <WalletContext value={WALLET}>
                  <ApolloProvider client={CLIENT}>
                    <ModalProvider>
                      <ScrollView testID="entry" contentContainerStyle={styles.content}>
                        {children}
                      </ScrollView>
                      <ToastNotification />
                    </ModalProvider>
                  </ApolloProvider>
                </WalletContext>
              </AppStateContext>
            </AppLoadingContext>
          </AccessibilitySettingsProvider>
        </KeyboardProvider>
      </DimensionsProvider>
    </ThemeContext>
  );
}

/**
 * Rendered above the panes, outside their contexts, so it uses plain Text with its own colours
 * instead of the themed controls.
 */
function Choice({ title, active, onPress }: { title: string; active: boolean; onPress: () => void }) {
  return (
    <Pressable role="button" onPress={onPress}>
      <Text style={[styles.choice, active && styles.active]}>{title}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#808592' },
  bar: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, padding: 8 },
  choice: { ...font({ size: 13, weight: '600' }), color: '#fff' },
  active: { textDecorationLine: 'underline' },
  panes: { flex: 1, flexDirection: 'row' },
  content: { padding: 20, gap: 20 },
});
