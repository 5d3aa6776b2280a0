import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { GET_MYSTERY_LIKES_GAME_LAST_GAME } from '@/api/documents/duels';
import { useHaptic } from '@/hooks/useHaptic';
import { useNavigation } from '@/hooks/useNavigation';
import { ROUTES } from '@/navigation/routes';
import { useRecord } from '@/providers/loaders/useRecord';
import { themePalettes } from '@/theme/palettes';
import { scale } from '@/theme/scaling';
import { useTheme } from '@/theme/ThemeProvider';
import { isWeb } from '@/utils/env';
import { SocialProofItem } from './SocialProofItem';

/** In ms. */
const POLL_INTERVAL = 10_000;

/** Tells all players, under the top bar, what somebody has just won. It rests while another screen covers the tabs. */
export function SocialProof() {
  const { theme } = useTheme();
  const { navigate } = useNavigation();
  const { triggerHeavy } = useHaptic();
  const isSeen = useIsFocused();
  const { data } = useRecord(GET_MYSTERY_LIKES_GAME_LAST_GAME, {}, { isActive: isSeen, pollInterval: POLL_INTERVAL });
  const wei = data?.mysteryLikesGameLastGame?.zlvAmountWei;
  const open = () => {
    void triggerHeavy();
    navigate(ROUTES.WELCOME_HOW_MYSTERY_LIKES_WORK);
  };
  return (
    <View style={[styles.strip, { backgroundColor: themePalettes[theme].navigationBar.accent }]}>
      <View style={styles.shade}>
        <View style={styles.lane}>{isSeen && wei && <SocialProofItem zlvAmountWei={wei} onPress={open} />}</View>
      </View>
    </View>
  );
}

const corners = { borderBottomLeftRadius: 20, borderBottomRightRadius: 20 };
const styles = StyleSheet.create({
  strip: corners,
  shade: { ...corners, paddingVertical: scale(12), paddingLeft: 20, backgroundColor: 'rgba(34, 36, 42, 0.20)' },
  // In the browser, a hidden overflow would scroll to the line when that takes the focus.
  lane: { height: 24, overflow: isWeb ? ('clip' as 'hidden') : 'hidden' },
});
