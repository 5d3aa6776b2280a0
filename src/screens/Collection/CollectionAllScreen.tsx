/*
 * Shows the player's pets in a grid of two columns, along with breed drafts and empty places.
 * Sizes flow back from layout: the first pet's card is measured, and the other kinds of card are
 * drawn to that size. The height of the view is measured as well, for the notice shown to a player
 * without pets. Data, sizes and handlers all live in the hook.
 */
import { StyleSheet, View } from 'react-native';
import { NavigationCollections } from '@/components/frame/NavigationCollections/NavigationCollections';
import { SafeAreaCurvedTabContent } from '@/components/frame/SafeAreaCurvedTabContent/SafeAreaCurvedTabContent';
import { List } from '@/components/lists/List/List';
import { NoPets } from '@/components/pets/NoPets/NoPets';
import { useTexts } from '@/i18n/useTexts';
import { scale } from '@/theme/scaling';
import { CollectionHeader } from './components/CollectionHeader';
import { PetCollectionBreedDraftCard } from './components/PetCollectionBreedDraftCard';
import { PetCollectionCard } from './components/PetCollectionCard';
import { PetCollectionEmptyCard } from './components/PetCollectionEmptyCard';
import { type GridItem, isPet } from './gridItems';
import { useCollectionAllScreen } from './useCollectionAllScreen';

/** The home of the player's pets. */
export function CollectionAllScreen() {
  const { t } = useTexts();
  const { pets, list, refreshDrafts, openPet, startMint, viewHeight, measureView, cardSize, measureCard } =
    useCollectionAllScreen();

  // Found in the same array that the list draws from, so comparing by reference below picks out
  // exactly one card.
  const firstPet = list.items?.find(isPet);
  const drawItem = (item: GridItem) => {
    // Pets come before the check of cardSize because their cards need no size, and one of them is
    // what gets measured.
    if (isPet(item)) {
      return (
        <PetCollectionCard
          key={item.id} // in its place may have been another pet, whose figures don't run to this one's
          pet={item}
          onPressPet={openPet}
          onLayout={item === firstPet ? measureCard : undefined}
        />
      );
    }
    // Drafts and empty places can't be drawn until a size is known, so they stay blank until then.
    if (!cardSize) return null;
    // An item that is a string marks an empty place; what remains after both checks is a draft.
    if (typeof item === 'string') return <PetCollectionEmptyCard size={cardSize} />;
    return <PetCollectionBreedDraftCard size={cardSize} pet={item} />;
  };

  // While pets is undefined the header has only the navigation. An empty array brings NoPets, but
  // not before viewHeight is above zero, so it never gets a height of 0. One pet or more brings
  // CollectionHeader instead.
  return (
    <SafeAreaCurvedTabContent>
      <View style={styles.view} onLayout={measureView}>
        <List
          source={list}
          renderItem={({ item }) => drawItem(item)}
          numOfColumns={2}
          columnWrapperStyle={styles.columns}
          onRefresh={refreshDrafts}
          textLoading={t('pullToRefresh.reloadPets.text')}
          HeaderComponent={
            <>
              <NavigationCollections currentNavigation="COLLECTIONS" />
              {pets?.length === 0 && viewHeight > 0 && <NoPets viewHeight={viewHeight} onMint={startMint} />}
              {pets && pets.length > 0 && <CollectionHeader pets={pets} onMint={startMint} />}
            </>
          }
        />
      </View>
    </SafeAreaCurvedTabContent>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1 },
  columns: { justifyContent: 'space-between', marginHorizontal: scale(20) },
});
