import { ComingSoon } from '@/components/frame/ComingSoon/ComingSoon';
import { NavigationCollections } from '@/components/frame/NavigationCollections/NavigationCollections';
import { SafeAreaCurvedTabContent } from '@/components/frame/SafeAreaCurvedTabContent/SafeAreaCurvedTabContent';

export const MysteryBoxesMainScreen = () => (
  <SafeAreaCurvedTabContent>
    <NavigationCollections currentNavigation="MYSTERY" />
    <ComingSoon />
  </SafeAreaCurvedTabContent>
);
