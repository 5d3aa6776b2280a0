import Ticket from '@assets/scenes/lucky-strike-ticket.svg';
import { StyleSheet, View } from 'react-native';
import { MYSTERY_GAMES } from '@/api/enums';
import { Icon, ICON_NAMES } from '@/components/controls/Icon/Icon';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { outcomeColors } from '@/components/games/GameResult/GameResult';
import { useHaptic } from '@/hooks/useHaptic';
import { usePressGuard } from '@/hooks/usePressGuard';
import { useTexts } from '@/i18n/useTexts';
import { gameOf } from '@/providers/MysteryGamesProvider/games';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = {
  /** None for a place that can still be filled. */
  item?: { number: number; isWon: boolean };
  /** The round hasn't been drawn yet. */
  fromWait?: boolean;
  onPress?: () => void;
  /** Of an empty place. */
  height: number;
  /** Takes the height of a ticket. */
  setHeight: (height: number) => void;
};

const { onLight, white } = themePalettes.light.text;
const WAITING = { ground: gameOf(MYSTERY_GAMES.luckyStrike).color, color: onLight };
const WON = { ground: white, color: outcomeColors.Won };
const LOST = { ground: outcomeColors.Lost, color: onLight };

/** One of the player's tickets, or a place for one. */
export function LuckyStrikeTicketItem({ item, fromWait = false, onPress, height, setHeight }: Props) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { triggerMedium } = useHaptic();
  const counts = usePressGuard(2000);
  if (!item) {
    return (
      <Touchable
        aria-label={t('general.BUTTONS.purchaseMore')}
        onPress={() => {
          if (!counts()) return;
          void triggerMedium();
          onPress?.();
        }}
        style={[styles.cell, { height }]}
      >
        <Icon name={ICON_NAMES.PLUS} color="green" />
      </Touchable>
    );
  }
  const isWon = item.isWon && !fromWait;
  const { ground, color } = fromWait ? WAITING : isWon ? WON : LOST;
  return (
    <View
      {...(isWon && { 'aria-current': true })}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.cell, isWon && styles.won]}
    >
      <Ticket />
      <View style={[styles.pill, { backgroundColor: ground }]}>
        <TypoText type="SUBHEAD_LITTLE_BOLD" numberOfLines={1} additionalStyles={{ color }}>
          {`#${item.number}`}
        </TypoText>
      </View>
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { border, controlSecondary } = themePalettes[theme];
  return StyleSheet.create({
    cell: {
      width: '48%',
      alignItems: 'center',
      justifyContent: 'center',
      gap: verticalScale(12),
      marginBottom: verticalScale(12),
      paddingVertical: verticalScale(16),
      borderWidth: 1,
      borderStyle: 'dashed',
      borderRadius: moderateScale(12),
      borderColor: border.primary,
      backgroundColor: controlSecondary,
    },
    won: { backgroundColor: outcomeColors.Won },
    pill: { paddingHorizontal: 12, paddingVertical: 4, borderRadius: 100 },
  });
};
