/*
 * Lets the player set the slippage tolerance, by a card with a fixed percent or by typing one.
 * Both ways write to the same `text`, and `isTyped` tells which of them shows it, so a selected
 * card and a filled field exclude each other. Nothing reaches `useTrade` before the save button is
 * pressed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AlertCard } from '@/components/controls/AlertCard/AlertCard';
import { Button } from '@/components/controls/Button/Button';
import { ClickableSelectCard } from '@/components/controls/ClickableSelectCard/ClickableSelectCard';
import { Input } from '@/components/controls/Input/Input';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useTexts } from '@/i18n/useTexts';
import { toastSuccess } from '@/providers/errors/toasts';
import { useTrade } from '@/providers/TradeProvider/TradeProvider';
import { scale, verticalScale } from '@/theme/scaling';
import { inputNumberFormatter } from '@/utils/amounts';

/**
 * Strings, because they are compared with `text` as it stands.
 */
const slippageOptions = ['1', '2', '3'];
const minSlippage = 1;
const maxSlippage = 5;

/** By how much a price may get worse before a swap is given up. */
export function TradeSetting({ handleClose }: { handleClose: () => void }) {
  const { t } = useTexts();
  const { slippage, setSlippage } = useTrade();
  /** In percent, as one of the options or as it is typed. */
  const [text, setText] = useState(String(slippage));
  // The stored value decides where it shows at the start: 2 becomes '2' and selects its card,
  // while 2.5 matches none and stands in the field.
  const [isTyped, setIsTyped] = useState(!slippageOptions.includes(text));
  const percent = Number(text);
  // `Number('')` is 0, which is below the minimum, so an empty text is left out to keep a cleared
  // field from showing an error. The save button has its own check for it.
  const isWrong = Boolean(text) && (percent < minSlippage || percent > maxSlippage);

  const type = (entry: string) => {
    const cleaned = inputNumberFormatter(entry, 3);
    setIsTyped(true);
    // Entries of 10 or more are dropped and the field keeps its last text, while those above 5 get
    // in and are marked as wrong: adding 2 to "1" leaves "1", but "7" brings the warning.
    if (Number(cleaned) < 10) setText(cleaned);
  };
  const save = () => {
    // An unchanged percent closes without a write or a toast.
    if (percent !== slippage) {
      setSlippage(percent);
      toastSuccess();
    }
    handleClose();
  };

  return (
    <View style={styles.column}>
      <View>
        <TypoText type="SUBHEAD_BIG_BOLD">{t('trade.settingTitle')}</TypoText>
        <TypoText type="BODY_SMALL">{t('trade.slippageMainText')}</TypoText>
      </View>
      <View role="radiogroup" style={styles.row}>
        {slippageOptions.map(option => (
          <ClickableSelectCard
            key={option}
            title={`${option}%`}
            isSelect={!isTyped && option === text}
            debounceTime={0}
            onPress={() => {
              setIsTyped(false);
              setText(option);
            }}
            containerStyle={styles.option}
          />
        ))}
      </View>
      <Input
        placeholder={t('trade.percentFour')}
        inputMode="decimal"
        value={isTyped ? text : ''}
        error={isWrong}
        onFocus={() => {
          // Moving from a card to the field empties `text`, so saving is disabled until a percent
          // is typed or a card is pressed.
          if (!isTyped) type('');
        }}
        onChangeText={type}
        component={
          isTyped &&
          Boolean(text) && (
            <View style={styles.clear}>
              <Button
                type="text"
                size="sm"
                iconName="cancelRound"
                aria-label={t('trade.cancel')}
                onPress={() => setText('')}
              />
            </View>
          )
        }
      />
      {isWrong && (
        <AlertCard type="error" text={t('trade.inputWarning', { minAmount: minSlippage, maxAmount: maxSlippage })} />
      )}
      <Button title={t('trade.save')} disabled={isWrong || !text} onPress={save} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: verticalScale(16) },
  row: { flexDirection: 'row', gap: scale(12) },
  option: { flex: 1 },
  clear: { position: 'absolute', top: 0, bottom: 0, right: scale(10), justifyContent: 'center' },
});
