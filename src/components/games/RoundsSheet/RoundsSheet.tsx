import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { useOpenModalScreen } from '@/hooks/useOpenModalScreen';
import { useTexts } from '@/i18n/useTexts';
import { type GameId, gameOf } from '@/providers/MysteryGamesProvider/games';
import { scale, verticalScale } from '@/theme/scaling';

type Props = {
  type: GameId;
  isVisible: boolean;
  onClose: () => void;
  /** Shows it again to a player who comes back from the explanation. */
  openModal: () => void;
  /** The cards of the rounds. */
  children: ReactNode;
};

/** Lets the player choose a round wherever the game's header stands. */
export function RoundsSheet({ type, isVisible, onClose, openModal, children }: Props) {
  const { t } = useTexts();
  const { handleOpenModalScreen } = useOpenModalScreen({ modalClose: onClose, modalOpen: openModal });
  const title = t(`HomeScreen.GamesBlock.games.${type}.title`);
  return (
    <ModalBottom isVisible={isVisible} onClose={onClose} label={title} modalHeight={999}>
      <View style={styles.content}>
        <BlockHeader
          title={title}
          text={t(`HomeScreen.GamesBlock.games.${type}.text`)}
          textInfoOnPress={() => void handleOpenModalScreen(gameOf(type).explainer)}
        />
        {children}
      </View>
    </ModalBottom>
  );
}

const styles = StyleSheet.create({
  content: { gap: verticalScale(20), paddingHorizontal: scale(20), paddingVertical: verticalScale(32) },
});
