/*
 * Shows the first pets of a list that the caller has loaded, with a button to the whole list when
 * some are left out. Nothing is fetched here: the result of useMintedPets comes in as a prop, and
 * a retry goes back through its reload. Below the pets come the notes for a failure, for loading
 * and for an empty wallet. They rely on an undefined list meaning "not loaded yet" and an empty
 * one meaning "no pets".
 */
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { EmptyList } from '@/components/controls/EmptyList/EmptyList';
import { InfoIcon } from '@/components/controls/InfoIcon/InfoIcon';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { careFlags } from '@/components/pets/PetCare/care';
import { PetCollectionListItem } from '@/components/pets/PetCollectionListItem/PetCollectionListItem';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';
import type { useMintedPets } from '../useMintedPets';

/**
 * Both the length of the slice and the limit for the button: with three pets there is no button,
 * with four there is one.
 */
const SHOWN = 3;

/** The newest pets, and the way to all of them. */
export function WalletNFTCollection({ source }: { source: ReturnType<typeof useMintedPets> }) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { navigate, navigateToPetDetails, navigateToMint } = useNavigation();
  // The default lets the code below count and slice before anything has loaded. The notes ask
  // source.items instead, since pets is an empty array in both cases.
  const { items: pets = [], isFailed, isRefreshing, reload } = source;
  const shown = pets.slice(0, SHOWN);
  // The frame depends on the list alone, so pets that are there stay visible above a failure's
  // retry. The note about an empty wallet waits until a refresh is over, as that may still bring a
  // pet. Rows are divided only between each other: of three, those at index 0 and 1 get a divider.
  return (
    <View style={styles.block}>
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {t('wallet.nft.myCollection')}
        </Text>
        <InfoIcon about={t('wallet.nft.myCollection')} tooltipContent={t('wallet.nft.tooltip')} />
        {pets.length > SHOWN && (
          <Button
            type="text"
            size="md"
            title={t('wallet.nft.viewAll')}
            onPress={() => navigate(ROUTES.WALLET_NFTS_LIST)}
            containerStyle={styles.all}
          />
        )}
      </View>
      {shown.length > 0 && (
        <View style={styles.frame}>
          {shown.map((pet, index) => (
            <PetCollectionListItem
              key={pet.id}
              pet={pet}
              {...careFlags(pet)}
              navigateBackOnUpgrade={ROUTES.WALLET_NFTS_MAIN}
              onPressPet={() => navigateToPetDetails(pet)}
              showDivider={index < shown.length - 1}
            />
          ))}
        </View>
      )}
      {isFailed && <LoadFailed onRetry={reload} />}
      {!source.items && !isFailed && <LoadingComponent />}
      {source.items?.length === 0 && !isRefreshing && (
        <EmptyList
          withAnimation="cry"
          emptyTitle={t('wallet.nft.noNFTYet')}
          emptyText={t('wallet.nft.noNFTYetInfo')}
          emptyButtonText={t('wallet.nft.mintNewNft')}
          onPressButton={() => navigateToMint(undefined, true)}
        />
      )}
    </View>
  );
}

/**
 * The automatic margin pushes the button to the header's far end. In the frame, the vertical
 * padding must come after the spread, or the shared style's larger one would win.
 */
const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    block: { gap: verticalScale(12), paddingHorizontal: scale(20) },
    header: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
    title: { ...font({ size: 18, height: 24, weight: '700' }), color: themePalettes[theme].text.primary },
    all: { marginLeft: 'auto' },
    frame: { ...stylesContainerWithBorderDefault(theme), paddingVertical: verticalScale(8) },
  });
