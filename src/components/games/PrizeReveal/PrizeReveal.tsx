import Stars from '@assets/scenes/mystery-box-stars.svg';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { Moving, play } from '@/components/controls/Moving/Moving';
import { PrizeStage, STAGE_OPENS } from '@/components/dialogs/PrizeStage/PrizeStage';
import { useReveal } from '@/components/games/Stake/useReveal';
import { useOnOpen } from '@/hooks/useOnOpen';
import type { Holdings } from '@/providers/WalletProvider/charges/holdings';

const GROWTH = 1500;
const FLASH = 1000;
const FLASHES = 5;
const END = STAGE_OPENS + GROWTH + FLASHES * FLASH;

type Props = {
  isVisible: boolean;
  onClose: () => void;
  /** Those of the stake that has paid for it: it counts as seen now, see `isSecret` of `useGameStake`. */
  holdings?: Pick<Holdings<unknown>, 'id'>;
  /** The prize in words, for a screen reader. */
  label: string;
  /** The same as a picture, 150 wide. */
  children: ReactNode;
  /** Leads on from the prize, at any time. Without it the dialog closes by itself. */
  button?: { title: string; onPress: () => void };
  /** A sheet that opens over the prize: iOS shows it only from inside. */
  sheet?: ReactNode;
};

/** Shows what a game has brought: a rank, a coin. It can be tapped away once all has been seen. */
export const PrizeReveal = ({ isVisible, ...prize }: Props) => (
  <PrizeStage isVisible={isVisible} label={prize.label} animationOut="slideInDown">
    <Prize {...prize} />
  </PrizeStage>
);

function Prize({ onClose, holdings, label, children, button, sheet }: Omit<Props, 'isVisible'>) {
  const reveal = useReveal(holdings?.id);
  useOnOpen(reveal);
  const isStill = useReducedMotion();
  const [isLeft, setIsLeft] = useState(false);
  const [isSeen, setIsSeen] = useState(false);

  const end = useEffectEvent(() => {
    setIsSeen(true);
    if (!button) onClose();
  });
  useEffect(() => {
    const timer = setTimeout(() => end(), END);
    return () => clearTimeout(timer);
  }, []);

  const moves = !isStill && !isLeft;
  return (
    <>
      <Pressable role="button" aria-label={label} disabled={!isSeen} onPress={onClose} style={styles.middle}>
        <Moving {...(moves ? play(growing, GROWTH, STAGE_OPENS) : {})}>{children}</Moving>
        <Moving isCentred {...(moves ? play(flashing, FLASH, STAGE_OPENS + GROWTH, FLASHES) : {})}>
          <Stars width={340} height={340} />
        </Moving>
      </Pressable>
      {button && (
        <View>
          <ButtonsBottom
            safe
            title={button.title}
            onPress={() => {
              setIsLeft(true);
              button.onPress();
            }}
            containerStyle={styles.foot}
          />
        </View>
      )}
      {sheet}
    </>
  );
}

/** What begins with no size at all, browsers may forget to draw. */
const growing = { from: { transform: [{ scale: 0.01 }] }, to: { transform: [{ scale: 1 }] } };
const flashing = { from: { opacity: 0 }, to: { opacity: 1 } };

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  foot: { backgroundColor: 'transparent' },
});
