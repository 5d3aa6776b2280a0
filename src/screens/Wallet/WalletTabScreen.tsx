import { StyleSheet, View } from 'react-native';
import { ComingSoon } from '@/components/frame/ComingSoon/ComingSoon';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { useNavigation } from '@/hooks/useNavigation';

/** A tab of the wallet that isn't built yet: it leads to the wallet's settings all the same. */
export function WalletTabScreen() {
  const { navigateToWalletSettings } = useNavigation();
  return (
    <View style={styles.page}>
      <NavigationBar backIcon settingsIcon onPressSettings={navigateToWalletSettings} />
      <ComingSoon />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
