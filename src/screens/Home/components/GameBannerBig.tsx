import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useTexts } from '@/i18n/useTexts';
import { scale, verticalScale } from '@/theme/scaling';
import type { GameCardProps } from '../useGamesBlock';
import { GamePicture } from './GamePicture';
import { PlayersChip } from './PlayersChip';

/** A game as a slide of its own, for small screens. */
export function GameBannerBig({
  id,
  color,
  usersText,
  isComingSoon,
  isUnfinished,
  isOpening,
  disabled,
  onPress,
  width,
}: GameCardProps & { width: number }) {
  const { t } = useTexts();
  const button = isComingSoon ? 'buttonComingSoon' : isUnfinished ? 'buttonContinue' : 'button';
  return (
    <View style={[styles.card, { width, backgroundColor: color }]}>
      <GamePicture id={id} style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.head}>
          <TypoText
            type="HEADING_H6"
            colorType="ON_DARK"
            numberOfLines={2}
            allowFontScaling={false}
            additionalStyles={styles.title}
          >
            {t(`HomeScreen.GamesBlock.games.${id}.title`)}
          </TypoText>
          {usersText !== undefined && <PlayersChip text={usersText} />}
        </View>
        <TypoText type="BODY_SMALL" colorType="ON_DARK" allowFontScaling={false}>
          {t(`HomeScreen.GamesBlock.games.${id}.text`)}
        </TypoText>
      </View>
      <Button
        type="outline"
        size="md"
        isOneColor
        debouncedPress
        title={t(`HomeScreen.GamesBlock.${button}`)}
        disabled={disabled}
        loading={isOpening}
        onPress={onPress}
        containerStyle={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, justifyContent: 'space-between', gap: 16, padding: 16, borderRadius: 16, overflow: 'hidden' },
  picture: { position: 'absolute', right: 0, bottom: -18, width: 115 },
  texts: { gap: verticalScale(4) },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: scale(8) },
  title: { flexShrink: 1, maxWidth: '75%' },
  button: { alignSelf: 'flex-start' },
});
