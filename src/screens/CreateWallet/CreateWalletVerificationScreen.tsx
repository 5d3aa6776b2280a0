/*
 * Asks the player to pick the right word for several positions of the new phrase. The questions,
 * the choices made and the check itself live in `useWalletVerification`; this screen draws them
 * and reports taps through `choose` and `verify`. Each question is a row that acts as a radio
 * group, with one word chosen at most. Rows that the check found wrong get a critical border, and
 * the error is shown below them.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { useTexts } from '@/i18n/useTexts';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { useWalletVerification } from './useWalletVerification';

/** Checks that the phrase was written down, and only then binds the new wallet to the account. */
export function CreateWalletVerificationScreen() {
  const { t } = useTexts();
  const themed = useThemedStyles(createStyles);
  // `chosen` maps a position to its word, and `wrong` lists positions. The button waits for a word
  // in each row: with questions for positions 2, 5 and 9 and words for 2 and 5 only, it stays
  // disabled. A standing error disables it too, so the same answers can't be sent again until the
  // error is gone.
  const { questions, chosen, wrong, error, isBusy, choose, verify } = useWalletVerification();
  // Until the questions are there, only the header and the loader show; afterwards the loader
  // returns while the hook is busy. Within a row the words must differ: each is the React key of
  // its button and also decides which one is marked, so two equal words would both appear chosen.
  return (
    <Page>
      <NavigationBar filled={false} backIcon />
      <ScrollView contentContainerStyle={styles.content}>
        <BlockHeader title={t('createWalletVerification.title')} text={t('createWalletVerification.text')} />
        {questions?.map(({ position, choices }) => (
          <View
            key={position}
            role="radiogroup"
            aria-label={`${position}.`}
            style={[themed.row, wrong.includes(position) && themed.wrong]}
          >
            <TypoText type="SUBHEAD_SMALL_SEMIBOLD">{position}.</TypoText>
            {choices.map(word => (
              <Pressable
                key={word}
                role="radio"
                aria-checked={chosen[position] === word}
                onPress={() => choose(position, word)}
                style={[themed.word, chosen[position] === word && themed.chosen]}
              >
                <TypoText type="SUBHEAD_SMALL_BOLD" numberOfLines={1}>
                  {word}
                </TypoText>
              </Pressable>
            ))}
          </View>
        ))}
        {error && (
          <TypoText role="alert" type="SUBHEAD_MEDIUM_SEMIBOLD" colorType="INCORRECT">
            {error}
          </TypoText>
        )}
      </ScrollView>
      {questions && (
        <ButtonsBottom
          safe
          title={t('createWalletVerification.button')}
          disabled={questions.some(({ position }) => !chosen[position]) || !!error}
          onPress={verify}
        />
      )}
      <ModalLoader
        isVisible={isBusy || !questions}
        timeout={0}
        text={t(questions ? 'createWalletVerification.loading' : 'general.loading')}
      />
    </Page>
  );
}

/**
 * Independent of the theme, so made once for all renders.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: scale(20), paddingBottom: verticalScale(20), gap: verticalScale(12) },
});

/**
 * `wrong` and `chosen` are laid over `row` and `word` in style arrays, where the later entry wins.
 * They change nothing but the border's colour; its width stays 1, so marking a row or a word
 * doesn't shift the layout.
 */
const createStyles = (theme: ThemeName) => {
  const { border, text } = themePalettes[theme];
  return StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: scale(8),
      padding: scale(12),
      borderWidth: 1,
      borderColor: border.primary,
      borderRadius: moderateScale(12),
    },
    wrong: { borderColor: border.critical },
    word: {
      flex: 1,
      alignItems: 'center',
      paddingVertical: verticalScale(8),
      paddingHorizontal: scale(4),
      borderWidth: 1,
      borderColor: border.primary,
      borderRadius: 100,
    },
    chosen: { borderColor: text.accent },
  });
};
