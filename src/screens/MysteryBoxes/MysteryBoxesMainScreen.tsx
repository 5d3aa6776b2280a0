import { ComingSoon } from '@/components/ComingSoon/ComingSoon';
import { NavigationCollections } from '@/components/NavigationCollections/NavigationCollections';
import { SafeAreaCurvedTabContent } from '@/components/SafeAreaCurvedTabContent/SafeAreaCurvedTabContent';

export const MysteryBoxesMainScreen = () => (
  <SafeAreaCurvedTabContent>
    <NavigationCollections currentNavigation="MYSTERY" />
    <ComingSoon />
  </SafeAreaCurvedTabContent>
);
