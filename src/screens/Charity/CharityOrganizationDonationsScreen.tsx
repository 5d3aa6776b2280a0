/*
 * Lists the donations of one organisation page by page, under a header with its total and wallet
 * address. The donations need only the id from the route, while the header needs the whole record
 * from `useCharity`; the two load apart, and the header's content is left out until the record is
 * found.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { GET_DONATIONS_HISTORY } from '@/api/documents/wallet';
import { EmptyList } from '@/components/controls/EmptyList/EmptyList';
import { ModalPage } from '@/components/frame/ModalPage/ModalPage';
import { List } from '@/components/lists/List/List';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { usePagedList } from '@/providers/loaders/usePagedList';
import { scale, verticalScale } from '@/theme/scaling';
import { TotalOrganizationDonations } from './components/TotalOrganizationDonations';
import { UserDonate } from './components/UserDonate';
import { useCharity } from './useCharity';

type Props = ScreenProps<typeof ROUTES.CHARITY_ORGANIZATION_DONATIONS>;

/** Everything that an organisation has been given and paid. */
export function CharityOrganizationDonationsScreen({ route }: Props) {
  const { t } = useTexts();
  const { getCharityById } = useCharity();
  const charity = getCharityById(route.params.charity);
  // The route's id stands in until the record is there, so the donations don't have to wait for
  // it. The screens that lead here pass `charity.id`, so the query keeps the same id once the
  // record arrives.
  const charityId = charity?.id ?? route.params.charity;
  // Asks for 20 donations a page. The selector tells the list where the page lies in the answer,
  // and the screen's focus is passed on as `isActive`.
  const donations = usePagedList(
    GET_DONATIONS_HISTORY,
    { charityId, paginationInput: { limit: 20 } },
    data => data.donationsHistory,
    { isActive: useIsFocused(), onError: failure => errorsHandler(failure, true) },
  );
  return (
    <ModalPage title={t('charity.allDonations')}>
      <List
        source={donations}
        HeaderComponent={
          <View style={styles.total}>
            {charity && (
              <TotalOrganizationDonations
                totalDonations={charity.totalDonationsZlvpWei}
                walletAddress={charity.ethAddress}
              />
            )}
          </View>
        }
        renderItem={({ item }) => <UserDonate donation={item} containerStyle={styles.row} />}
        EmptyComponent={<EmptyList withAnimation="cry" emptyTitle={t('charity.noDonations')} />}
      />
    </ModalPage>
  );
}

/**
 * The margins are on the header and the rows themselves, so the list keeps the full width of the
 * page.
 */
const styles = StyleSheet.create({
  total: { marginHorizontal: scale(20), marginBottom: verticalScale(16) },
  row: { marginHorizontal: scale(20), marginBottom: verticalScale(12) },
});
