/*
 * Collects a recovery phrase in twelve fields and passes it to the import flow, with a private key
 * sheet as the other way in. Text from a field goes through readEntry, which tells a typed word
 * from a pasted phrase, and the result lands in one array of twelve words that the inputs show. On
 * submit the words are joined and given to start, which reads the wallet, imports it and navigates
 * on. Entry and import write to the same error, and while it is set the import button stays
 * disabled, so editing a word or clearing the fields must reset it.
 */
import { useRef, useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, type TextInput, View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { Button } from '@/components/controls/Button/Button';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { Input } from '@/components/controls/Input/Input';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { useHaptic } from '@/hooks/useHaptic';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { loadLibrary } from '@/providers/WalletProvider/loadLibrary';
import { useKeys } from '@/providers/WalletProvider/WalletProvider';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { stylesSafeArea } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { isIOS } from '@/utils/env';
import { ImportPrivateKeyModal } from './components/ImportPrivateKeyModal';
import { EMPTY_PHRASE, PHRASE_LENGTH, readEntry, spread } from './phraseEntry';
import { useImportWallet } from './useImportWallet';

/** The twelve fields, into any of which a whole phrase can be pasted. */
function usePhraseEntry(setError: (error?: string) => void) {
  const { t } = useTexts();
  // Holds the inputs by their index, so that focus can move from one field to the following one.
  // Entries may be null because React passes null to a ref when an input goes away.
  const fields = useRef<(TextInput | null)[]>([]);
  const [words, setWords] = useState(EMPTY_PHRASE);

  // Fills the fields from the first one on, whichever of them took the text: three pasted words
  // leave the other nine empty. The wallet library is loaded only for more than twelve words,
  // since the length is tested first. If it accepts the long text as a phrase, the fields stay as
  // they are and an error shows; otherwise the first twelve words are kept.
  const paste = async (pasted: string[]) => {
    // A longer phrase is another wallet than its first twelve words.
    if (pasted.length > PHRASE_LENGTH && (await loadLibrary()).isPhrase(pasted.join(' '))) {
      setError(t('importWalletScreen.errors.mnemonicError'));
    } else setWords(spread(pasted));
  };
  // Handles each change of a field. With "apple" in field 0, a typed blank gives "apple " and
  // readEntry answers the word "apple" with isNext: focus goes to field 1, and since the word is
  // stored already, the state stays untouched and the blank never enters it.
  const enter = (index: number, text: string) => {
    const { phrase, word, isNext } = readEntry(text);
    // After the last field there is no input at index + 1, so the optional call does nothing.
    if (isNext) fields.current[index + 1]?.focus();
    if (phrase) {
      // Reset before paste runs, because paste may set an error of its own after loading the
      // library, and that one has to remain.
      setError(undefined);
      void paste(phrase);
    } else if (word !== undefined && word !== words[index]) {
      // An undefined word means that the text says nothing about this field, as with a lone blank,
      // so the stored word is kept. An emptied field gives '' instead, which is stored.
      setError(undefined);
      // A copy is needed here: the state starts out as the shared EMPTY_PHRASE, and a change in
      // place would spoil it for clear and spread, besides going unnoticed by React.
      setWords(words.with(index, word));
    }
  };
  const clear = () => {
    setError(undefined);
    setWords(EMPTY_PHRASE);
  };
  return { words, fields, enter, clear };
}

export function ImportWalletScreen() {
  const { t } = useTexts();
  const themed = useThemedStyles(createStyles);
  const { fromMnemonic } = useKeys();
  const { error, setError, isBusy, start } = useImportWallet();
  // The entry hook writes to the error of the import hook, so a phrase that is too long and a
  // failed import show in the same place and block the same button.
  const { words, fields, enter, clear } = usePhraseEntry(setError);
  const { triggerLight } = useHaptic();
  const keySheet = useVisibleHook(false, () => void triggerLight());

  // The button allows this only when all twelve words have at least two characters, no error is
  // shown and no import is running.
  const submit = () =>
    start({
      // Passed as a function, so that reading starts inside the chain of start and its failure
      // ends up in the handler there.
      read: () => fromMnemonic(words.join(' ')),
      unreadable: t('importWalletScreen.errors.mnemonicError'),
    });

  return (
    <KeyboardAvoidingView behavior={isIOS ? 'padding' : 'height'} style={themed.page}>
      <NavigationBar filled={false} backIcon />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <BlockHeader title={t('importWalletScreen.title')} text={t('importWalletScreen.text')} />
        <Button
          type="text"
          size="md"
          iconName="key"
          title={t('importWalletScreen.privateKeyButton')}
          withHaptic={false}
          onPress={keySheet.open}
          containerStyle={styles.keyButton}
        />
        <View style={styles.listHead}>
          <TypoText type="SUBHEAD_BIG_BOLD">{t('importWalletScreen.listTitle')}</TypoText>
          <Button type="text" size="sm" title={t('importWalletScreen.clearAll')} onPress={clear} />
        </View>
        <View style={themed.box}>
          {words.map((word, index) => (
            <Input
              key={index}
              forwardedRef={input => {
                fields.current[index] = input;
              }}
              placeholder={`${index + 1}. ${t('importWalletScreen.inputPlaceholder')}`}
              value={word.toLowerCase()}
              onChangeText={text => enter(index, text)}
              returnKeyType="next"
              submitBehavior="submit"
              onSubmitEditing={() => fields.current[index + 1]?.focus()}
              stylesContainer={styles.field}
            />
          ))}
        </View>
      </ScrollView>
      <View style={themed.foot}>
        {Boolean(error) && (
          <TypoText role="alert" type="SUBHEAD_MEDIUM_BOLD" colorType="INCORRECT" additionalStyles={styles.error}>
            {error}
          </TypoText>
        )}
        <ButtonsBottom
          safe
          title={t('importWalletScreen.importWallet')}
          disabled={words.some(word => word.length < 2) || !!error || isBusy}
          onPress={submit}
        />
      </View>
      <ModalLoader isVisible={isBusy} text={t('importWalletInit.loading')} />
      <ImportPrivateKeyModal isVisible={keySheet.isVisible} onClose={keySheet.close} />
    </KeyboardAvoidingView>
  );
}

/**
 * Fields are 48% wide, so two fit in a row of the wrapping box, and space-between turns the
 * remaining 4% into the gap between them.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: scale(20), paddingBottom: verticalScale(20), gap: verticalScale(12) },
  keyButton: { alignSelf: 'flex-start' },
  listHead: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  field: { width: '48%' },
  error: { paddingHorizontal: scale(20) },
});

/**
 * Kept apart from the fixed styles above, because these need the colours of the current theme.
 */
const createStyles = (theme: ThemeName) => {
  const { border, controlSecondary } = themePalettes[theme];
  return StyleSheet.create({
    page: stylesSafeArea(theme),
    box: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      rowGap: verticalScale(8),
      padding: scale(12),
      borderWidth: 1,
      borderColor: border.primary,
      borderRadius: moderateScale(12),
      backgroundColor: controlSecondary,
    },
    foot: { paddingTop: verticalScale(8), borderTopWidth: 1, borderTopColor: border.primary },
  });
};
