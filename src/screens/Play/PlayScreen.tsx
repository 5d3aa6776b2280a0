import { StyleSheet, View } from 'react-native';
import { Placeholder } from '@/components/controls/Placeholder/Placeholder';
import { SafeAreaCurvedTabContent } from '@/components/frame/SafeAreaCurvedTabContent/SafeAreaCurvedTabContent';
import { List } from '@/components/lists/List/List';
import { useTexts } from '@/i18n/useTexts';
import { scale, verticalScale } from '@/theme/scaling';
import { PlayNFTBlock } from './components/PlayNFTBlock';
import { PlayNFTBlockFooter } from './components/PlayNFTBlockFooter';
import { PlayNFTBlockHeader } from './components/PlayNFTBlockHeader';
import { usePlayScreen } from './usePlayScreen';

/** The player's desk for the day's tasks: how long it lasts, how far they are, and the pets that play. */
export function PlayScreen() {
  const { t } = useTexts();
  const { list, petsLoaded, onRefresh, renderStakingModal } = usePlayScreen();
  return (
    <SafeAreaCurvedTabContent>
      <List
        source={list}
        renderItem={({ item }) => <PlayNFTBlock key={item.id} item={item} />}
        canRefresh={petsLoaded}
        onRefresh={onRefresh}
        textLoading={t('pullToRefresh.reloadPets.text')}
        AwaitedComponent={
          <View style={styles.awaited}>
            <Placeholder height={256} />
            <Placeholder height={350} />
          </View>
        }
        HeaderComponent={petsLoaded ? <PlayNFTBlockHeader /> : null}
        FooterComponent={petsLoaded ? <PlayNFTBlockFooter /> : null}
        contentContainerStyle={styles.content}
      />
      {renderStakingModal()}
    </SafeAreaCurvedTabContent>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: scale(20) },
  awaited: { gap: verticalScale(20), paddingTop: verticalScale(20) },
});
