/*
 * Frames both pages about an offer: the navigation bar lies over the pet's picture, the switcher
 * and the page's own content follow, and the buttons stay below the image frame. The `offer`
 * object feeds all of it and is handed on when the player changes page.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationSwitcher } from '@/components/controls/NavigationSwitcher/NavigationSwitcher';
import { ImageHeaderScreen } from '@/components/frame/ImageHeaderScreen/ImageHeaderScreen';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { type RouteParams, ROUTES } from '@/navigation/routes';
import { verticalScale } from '@/theme/scaling';
import { OverviewButtons } from './OverviewButtons';

/**
 * Taken from the history route's parameters, so the whole object can be passed to that route
 * unchanged. Altering those parameters alters what this page and OverviewButtons receive.
 */
export type OfferDetails = RouteParams[typeof ROUTES.MARKETPLACE_OVERVIEW_OWNER_HISTORY];

type Id = 'OVERVIEW' | 'OWNER_HISTORY';
const IDS: Id[] = ['OVERVIEW', 'OWNER_HISTORY'];

type Props = { currentNavigation: Id; offer: OfferDetails; children: ReactNode };

/** What both pages about an offer share: the picture, the way between them, and what can be done. */
export function OverviewPage({ currentNavigation, offer, children }: Props) {
  const { t } = useTexts();
  const { navigate } = useNavigation();
  const { pet, order, cancelTransactionValuesStringified } = offer;
  // The overview needs just the pet's id and the cancel values, while the history gets the full
  // offer. When there is no order, choosing OWNER_HISTORY does nothing and the player stays where
  // they are.
  const open = (id: Id) => {
    if (id === 'OVERVIEW') navigate(ROUTES.MARKETPLACE_OVERVIEW, { petId: pet.id, cancelTransactionValuesStringified });
    else if (order) navigate(ROUTES.MARKETPLACE_OVERVIEW_OWNER_HISTORY, offer);
  };
  return (
    <View style={styles.screen}>
      <NavigationBar backIcon="leftArrow" filled={false} containerStyle={styles.bar} />
      <ImageHeaderScreen image={pet.imageUrl} isGrey={pet.dead || pet.ageDead}>
        <NavigationSwitcher
          items={IDS.map(id => ({ id, title: t(`MarketPlace.navigationBarOverview.${id}`) }))}
          current={currentNavigation}
          onSelect={open}
          isWide
          containerStyle={styles.switcher}
        />
        {children}
      </ImageHeaderScreen>
      <OverviewButtons offer={offer} />
    </View>
  );
}

/**
 * `bar` is positioned absolutely, so it takes no height and the picture starts at the top of the
 * screen behind it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
  switcher: { marginBottom: verticalScale(20) },
});
