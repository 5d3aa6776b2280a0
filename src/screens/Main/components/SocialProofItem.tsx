import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { cubicBezier, useReducedMotion } from 'react-native-reanimated';
import { MYSTERY_GAMES } from '@/api/enums';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useTexts } from '@/i18n/useTexts';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { balanceFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { isWeb } from '@/utils/env';
import { priceString } from '@/utils/prices';
import { GamesNotificationsIcon } from './GamesNotificationsIcon';

/** In ms. */
const PASS_TIME = 13_000;

type Props = {
  /** What was won last. */
  zlvAmountWei: string;
  onPress: () => void;
};

/** One line that passes from right to left, again and again. A pass keeps its text; a later one has the latest. */
export function SocialProofItem({ zlvAmountWei, onPress }: Props) {
  const { t } = useTexts();
  const { windowWidth } = useDimensions();
  const isStill = useReducedMotion();
  const [pass, setPass] = useState({ number: 0, wei: zlvAmountWei });

  const begin = useEffectEvent(() => setPass({ number: pass.number + 1, wei: zlvAmountWei }));
  const isNew = pass.wei !== zlvAmountWei; // what is new waits its time from when it came
  useEffect(() => {
    const timer = setTimeout(() => begin(), PASS_TIME);
    return () => clearTimeout(timer);
  }, [pass, isNew]);

  const line = t('HomeScreen.GamesBlock.games.socialProof', {
    amount: priceString(balanceFromWei(isStill ? zlvAmountWei : pass.wei).valueShort, Coin.vzlv),
    game: t('HomeScreen.GamesBlock.games.MysteriousLikes.title'),
  });
  return (
    <View style={[styles.row, !isStill && styles.endless]}>
      <Animated.View key={pass.number} style={!isStill && passFrom(windowWidth)}>
        <Touchable onPress={onPress} style={styles.line}>
          <GamesNotificationsIcon slug={MYSTERY_GAMES.mysteryLikes} />
          <TypoText
            type="SUBHEAD_MEDIUM_BOLD"
            colorType="ON_DARK"
            numberOfLines={1}
            allowFontScaling={false}
            additionalStyles={styles.text}
          >
            {line}
          </TypoText>
        </Touchable>
      </Animated.View>
    </View>
  );
}

/** The browser and the phone's own thread run it: nothing is drawn anew on the way. */
const passFrom = (windowWidth: number) =>
  ({
    animationName: { from: { transform: [{ translateX: windowWidth }] }, to: { transform: [{ translateX: '-100%' }] } },
    animationDuration: PASS_TIME,
    animationTimingFunction: isWeb ? 'cubic-bezier(0.455, 0.03, 0.515, 0.955)' : cubicBezier(0.455, 0.03, 0.515, 0.955),
    animationFillMode: 'forwards',
  }) as object;

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  /** Room for any text. */
  endless: { width: 5000 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 24 },
  text: { flexShrink: 1 },
});
