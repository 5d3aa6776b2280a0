/*
 * The entry to adding a wallet, which shows one of three things. With the keys already bound on
 * this device, it leads straight on to the success screen. With a wallet address on the account
 * but no keys here, it shows the account and offers only the import. Otherwise it presents slides
 * and offers both creating and importing. The back button logs the user out in the last two cases,
 * instead of returning to an earlier screen.
 */
import One from '@assets/scenes/create-wallet-init-1.svg';
import Two from '@assets/scenes/create-wallet-init-2.svg';
import Three from '@assets/scenes/create-wallet-init-3.svg';
import FoundAccount from '@assets/scenes/import-wallet-init.svg';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { Button } from '@/components/controls/Button/Button';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { Carousel } from '@/components/controls/Carousel/Carousel';
import { CarouselScrollView } from '@/components/controls/Carousel/CarouselScrollView';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { Avatar } from '@/components/players/Avatar/Avatar';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { useKeys } from '@/providers/WalletProvider/WalletProvider';
import type { ThemeName } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';

/**
 * The number picks the texts as well: slide 2 reads `titleSlide2` and `textSlide2`, so a further
 * slide needs both texts in the translations. `as const` keeps the numbers literal, which lets the
 * built keys be checked as `titleSlide1` and so on, rather than as any number.
 */
const slides = [
  { number: 1, Picture: One },
  { number: 2, Picture: Two },
  { number: 3, Picture: Three },
] as const;

function Slider() {
  const { t } = useTexts();
  // Slider and item share the window's width, so one slide fills the screen at a time and follows
  // a change of the window.
  const { windowWidth } = useDimensions();
  return (
    <Carousel
      data={slides}
      sliderWidth={windowWidth}
      itemWidth={windowWidth}
      fullHeight
      centredVertical
      pagination
      renderItem={({ number, Picture }) => (
        <CarouselScrollView>
          <BlockHeader
            type="emptyState"
            emptyStateIcon={<Picture />}
            title={t(`createWalletInit.slider.titleSlide${number}`)}
            text={t(`createWalletInit.slider.textSlide${number}`)}
          />
        </CarouselScrollView>
      )}
    />
  );
}

/** The account has a wallet, but this device doesn't hold its keys. */
function KnownAccount() {
  const { t } = useTexts();
  const themed = useThemedStyles(createStyles);
  // Email and pet count let the player recognise the account before importing its wallet. `user`
  // may be missing, and the line of the email then stays empty.
  const { user, petsCount } = useUser();
  return (
    <ScrollView contentContainerStyle={styles.account}>
      <BlockHeader
        type="emptyState"
        emptyStateIcon={<FoundAccount />}
        title={t('importWalletInit.title')}
        text={t('importWalletInit.text')}
      />
      <View style={themed.card}>
        <Avatar size={48} />
        <View style={styles.texts}>
          <TypoText type="SUBHEAD_BIG_BOLD" numberOfLines={1}>
            {user?.email}
          </TypoText>
          <TypoText type="SUBHEAD_SMALL_SEMIBOLD">
            {t('importWalletInit.pets')}: {petsCount}
          </TypoText>
        </View>
      </View>
    </ScrollView>
  );
}

/** Who has come back to here, but has a wallet already, is led on. */
function OwnWallet() {
  const { navigate } = useNavigation();
  // Runs on focus rather than on mount alone, so a player who returns here is led on again instead
  // of facing an empty screen. It has a component of its own because a hook can't be called
  // conditionally in the screen itself.
  useOnFocus(() => navigate(ROUTES.CREATE_WALLET_SUCCESS, { type: 'create' }));
  return null;
}

export function AddWalletInitialScreen() {
  const { t } = useTexts();
  const { navigate } = useNavigation();
  const { user, logout } = useUser();
  const { isBound } = useKeys();
  // Shared by both branches: the only button for a known account, the second one for a new wallet.
  const importWallet = () => navigate(ROUTES.IMPORT_WALLET);
  // Stands after all hooks, so their order stays the same when the keys become bound while this
  // screen is mounted. It also goes before the check of the address, because an account whose keys
  // are here needs no import.
  if (isBound) return <OwnWallet />;
  return (
    <Page>
      <NavigationBar filled={false} backIcon onBack={logout} />
      {user?.walletAddress ? (
        <>
          <KnownAccount />
          <ButtonsBottom safe title={t('importWalletInit.import')} onPress={importWallet} />
        </>
      ) : (
        <>
          <Slider />
          <ButtonsBottom
            safe
            title={t('createWalletInit.createButton')}
            onPress={() => navigate(ROUTES.CREATE_WALLET_FIRST)}
          >
            <Button
              type="outline"
              title={t('createWalletInit.importButton')}
              onPress={importWallet}
              containerStyle={styles.second}
            />
          </ButtonsBottom>
        </>
      )}
    </Page>
  );
}

/**
 * These don't depend on the theme and are made once; the card's border does, so its style is built
 * by `createStyles`.
 */
const styles = StyleSheet.create({
  account: { flexGrow: 1, justifyContent: 'center', padding: scale(20), gap: verticalScale(24) },
  texts: { flex: 1 },
  second: { marginTop: verticalScale(12) },
});

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    card: { ...stylesContainerWithBorderDefault(theme), flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  });
