/*
 * Shows one organisation under a large picture of its logo, with the navigation bar laid over it.
 * The route carries only an id, which is looked up among the loaded charities; until it is found,
 * `OrganizationAwaited` takes the place of the content.
 */
import { StyleSheet } from 'react-native';
import { ImageHeaderScreen } from '@/components/frame/ImageHeaderScreen/ImageHeaderScreen';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { Organization } from './components/Organization';
import { OrganizationAwaited } from './components/OrganizationAwaited';
import { useCharity } from './useCharity';

export function CharityDetailedOrganizationScreen({ route }: ScreenProps<typeof ROUTES.CHARITY_DETAILED_ORGANIZATION>) {
  const { user } = useUser();
  // What remains of the hook's result goes whole to `OrganizationAwaited`, so that it can tell how
  // the loading stands.
  const { getCharityById, ...loader } = useCharity();
  const charity = getCharityById(route.params.charity);
  return (
    <Page>
      <NavigationBar backIcon="leftArrow" filled={false} containerStyle={styles.bar} />
      {charity ? (
        <ImageHeaderScreen image={charity.logoUrl} imageHeight={300}>
          <Organization charity={charity} isSelected={user?.charity?.id === charity.id} />
        </ImageHeaderScreen>
      ) : (
        <OrganizationAwaited {...loader} />
      )}
    </Page>
  );
}

/**
 * Taken out of the layout, so the picture begins at the top of the page and not below the bar.
 */
const styles = StyleSheet.create({ bar: { position: 'absolute', top: 0, left: 0, right: 0 } });
