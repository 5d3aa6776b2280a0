import 'react-native-get-random-values';
import '@/utils/console';
import { useEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { sessionEnded, sessionState, settleSession } from '@/api/session';
import { setLanguage } from '@/i18n/i18n';
import { ErrorReporting } from '@/platform/errorReporting';
import { signInReturn } from '@/platform/signInReturn';
import { neverKeepPage } from '@/platform/window';
import { AccessibilitySettingsProvider } from '@/providers/AccessibilitySettingsProvider/AccessibilitySettingsProvider';
import { AppLoadingProvider } from '@/providers/AppLoadingProvider/AppLoadingProvider';
import { AppStateProvider } from '@/providers/AppStateProvider/AppStateProvider';
import { ConfigProvider } from '@/providers/ConfigProvider/ConfigProvider';
import { DimensionsProvider } from '@/providers/DimensionsProvider/DimensionsProvider';
import { KeyboardProvider } from '@/providers/KeyboardProvider/KeyboardProvider';
import { MysteryGamesProvider } from '@/providers/MysteryGamesProvider/MysteryGamesProvider';
import { PlayProvider } from '@/providers/PlayProvider/PlayProvider';
import { RankProvider } from '@/providers/RankProvider/RankProvider';
import { endServices, forgetPlayer } from '@/providers/SessionProvider/forgetPlayer';
import { SessionProvider } from '@/providers/SessionProvider/SessionProvider';
import { StakingProvider } from '@/providers/StakingProvider/StakingProvider';
import { StorePurchaseProvider } from '@/providers/StorePurchaseProvider/StorePurchaseProvider';
import { TradeProvider } from '@/providers/TradeProvider/TradeProvider';
import { UserProvider } from '@/providers/UserProvider/UserProvider';
import { WalletProvider } from '@/providers/WalletProvider/WalletProvider';
import { ZlvApolloProvider } from '@/providers/ZlvApolloProvider/ZlvApolloProvider';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { NavigationContainer } from './NavigationContainer';

neverKeepPage();
signInReturn.read();
sessionEnded.subscribe(forgetPlayer);
setLanguage().catch(error => Console.error('[App] Language', error));
// Is read while everything is drawn for the first time.
void settleSession().then(() => {
  if (!sessionState.value.sessionToken) endServices(); // The last end may have met a closing app, or no connection.
});

/** The one tree of state services; each reads only those around it. */
export function App() {
  useEffect(() => {
    ErrorReporting.setup().catch(error => Console.error('[App] Crash reporting', error));
  }, []);

  return (
    <ThemeProvider>
      <SessionProvider>
        <ZlvApolloProvider>
          <ConfigProvider>
            <UserProvider>
              <StorePurchaseProvider>
                <RankProvider>
                  <WalletProvider>
                    <SafeAreaProvider>
                      <DimensionsProvider>
                        <KeyboardProvider>
                          <AppLoadingProvider>
                            <AppStateProvider>
                              <AccessibilitySettingsProvider>
                                <PlayProvider>
                                  <TradeProvider>
                                    <StakingProvider>
                                      <MysteryGamesProvider>
                                        <NavigationContainer />
                                      </MysteryGamesProvider>
                                    </StakingProvider>
                                  </TradeProvider>
                                </PlayProvider>
                              </AccessibilitySettingsProvider>
                            </AppStateProvider>
                          </AppLoadingProvider>
                        </KeyboardProvider>
                      </DimensionsProvider>
                    </SafeAreaProvider>
                  </WalletProvider>
                </RankProvider>
              </StorePurchaseProvider>
            </UserProvider>
          </ConfigProvider>
        </ZlvApolloProvider>
      </SessionProvider>
    </ThemeProvider>
  );
}
