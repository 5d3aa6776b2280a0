/*
 * Lets the player pick a share between 1 and 100 percent and save it after a confirmation. A move
 * of the bar is kept locally in `moved` and hides the share in force; the save button shows only
 * while there is such a move. The button merely opens the dialog, and `save` is given to the
 * dialog to run.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { SeekBar } from '@/components/controls/SeekBar/SeekBar';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useConfirmationModal } from '@/components/dialogs/ConfirmationModal/useConfirmationModal';
import { useTexts } from '@/i18n/useTexts';
import type { ThemeName } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { Coin } from '@/utils/coins';

/**
 * Labels under the bar, spread evenly. The first is 1 and not 0, in step with the bar's `min`.
 */
const MARKS = [1, 20, 40, 60, 80, 100];

type Props = {
  /** The share in force. */
  defaultPercents: number;
  /** Answers whether the share is saved. */
  onSave: (percent: number) => Promise<boolean>;
};

/** How much of the daily rewards goes to the organisation. */
export function CharityPercent({ defaultPercents, onSave }: Props) {
  const { t } = useTexts();
  const themed = useThemedStyles(createStyles);
  /** What the player has moved it to since the last save. */
  const [moved, setMoved] = useState<number>();
  // `??` keeps the share in force on show until something is moved, and follows it when a new one
  // arrives. Moving away and back to the old number still counts as moved, so the button stays.
  const percents = moved ?? defaultPercents;
  const { setIsVisibleModalConfirm, renderItem } = useConfirmationModal(
    t('charity.modals.confirmPercentage.title'),
    t('charity.modals.confirmPercentage.text'),
  );

  const save = async () => {
    // The player may move the bar while the save runs. If 30 is being saved and the bar now stands
    // at 40, 40 is kept along with its button; if it still stands at 30, the move is cleared and
    // `defaultPercents` shows again. A refused save leaves the move as it was, ready for another
    // try.
    if (await onSave(percents)) setMoved(latest => (latest === percents ? undefined : latest));
  };

  return (
    <View style={themed.card}>
      <View style={styles.share}>
        <CoinIcon slug={Coin.zlvp} size={32} />
        <TypoText type="HEADING_H3">{percents}%</TypoText>
      </View>
      <TypoText type="BODY_SMALL" textAlign="center">
        {t('charity.dailyDonation')}
      </TypoText>
      <View>
        <SeekBar
          aria-label={t('charity.dailyDonation')}
          min={1}
          max={100}
          percents={percents}
          onChange={next => next !== percents && setMoved(next)}
        />
        <View aria-hidden style={styles.marks}>
          {MARKS.map(mark => (
            <TypoText key={mark} type="BODY_LITTLE">
              {mark}%
            </TypoText>
          ))}
        </View>
      </View>
      {moved !== undefined && (
        <Button title={t('charity.buttonSave')} debouncedPress onPress={() => setIsVisibleModalConfirm(true)} />
      )}
      {renderItem(save)}
    </View>
  );
}

const styles = StyleSheet.create({
  share: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: scale(8) },
  marks: { flexDirection: 'row', justifyContent: 'space-between', marginTop: verticalScale(4) },
});

/**
 * Made from the theme, unlike the styles above, because the card's border container depends on it.
 */
const createStyles = (theme: ThemeName) =>
  StyleSheet.create({ card: { ...stylesContainerWithBorderDefault(theme), gap: verticalScale(12) } });
