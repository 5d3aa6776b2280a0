import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { useTexts } from '@/i18n/useTexts';
import { type GameId, gameOf } from '@/providers/MysteryGamesProvider/games';
import { scale, verticalScale } from '@/theme/scaling';
import type { RoundChoice } from './useRoundChoice';

type Props = {
  type: GameId;
  sheet: RoundChoice<{ id: string }>['sheet'];
  /** The cards of the rounds. */
  children: ReactNode;
};

/** Lets the player choose a round wherever the game's header stands. */
export function RoundsSheet({ type, sheet, children }: Props) {
  const { t } = useTexts();
  const title = t(`HomeScreen.GamesBlock.games.${type}.title`);
  return (
    <ModalBottom isVisible={sheet.isVisible} onClose={sheet.close} label={title} modalHeight={999}>
      <View style={styles.content}>
        <BlockHeader
          title={title}
          text={t(`HomeScreen.GamesBlock.games.${type}.text`)}
          textInfoOnPress={() => void sheet.leaveFor(gameOf(type).explainer)}
        />
        {children}
      </View>
    </ModalBottom>
  );
}

const styles = StyleSheet.create({
  content: { gap: verticalScale(20), paddingHorizontal: scale(20), paddingVertical: verticalScale(32) },
});
