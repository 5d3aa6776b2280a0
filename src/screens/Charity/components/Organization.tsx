/*
 * Puts together the body that the two detail screens share: the organisation's facts, its total,
 * and its three latest donations. The caller hands over a loaded record, so only the donations are
 * fetched here, and the rest shows without waiting for them. The full history opens on a screen of
 * its own, which gets just the id.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { GET_DONATIONS_HISTORY } from '@/api/documents/wallet';
import { Divider } from '@/components/controls/Divider/Divider';
import { Placeholder } from '@/components/controls/Placeholder/Placeholder';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { useRecord } from '@/providers/loaders/useRecord';
import { verticalScale } from '@/theme/scaling';
import type { Organization as Charity } from '../useCharity';
import { OrganizationInfo } from './OrganizationInfo';
import { SectionRow } from './SectionRow';
import { TotalOrganizationDonations } from './TotalOrganizationDonations';
import { UserDonate } from './UserDonate';

/** Of the donations that show here. */
const LATEST = { page: 1, limit: 3 };

/** All about an organisation, with its latest donations. */
export function Organization({ charity, isSelected }: { charity: Charity; isSelected?: boolean }) {
  const { t } = useTexts();
  const { navigate } = useNavigation();
  // The same query as the full history uses, but for its first page with 3 items. Loading, failure
  // and donations are rendered independently of each other, and a failure offers a retry in place
  // without touching the facts above.
  const { data, isLoading, isFailed, reload } = useRecord(
    GET_DONATIONS_HISTORY,
    { charityId: charity.id, paginationInput: LATEST },
    { isActive: useIsFocused(), onError: failure => errorsHandler(failure, true) },
  );
  return (
    <View style={styles.body}>
      <OrganizationInfo charity={charity} isSelected={isSelected} />
      <Divider />
      <SectionRow
        title={t('charity.donations')}
        button={t('charity.viewAll')}
        onPress={() => navigate(ROUTES.CHARITY_ORGANIZATION_DONATIONS, { charity: charity.id })}
      />
      <TotalOrganizationDonations totalDonations={charity.totalDonationsZlvpWei} walletAddress={charity.ethAddress} />
      {isLoading && <Placeholder height={240} />}
      {isFailed && <LoadFailed isSmall onRetry={reload} />}
      {data?.donationsHistory.items.map(donation => (
        <UserDonate key={donation.id} donation={donation} />
      ))}
    </View>
  );
}

/**
 * The donations are direct children of this view, so the one gap parts them from each other as
 * well as from the sections above.
 */
const styles = StyleSheet.create({ body: { gap: verticalScale(16) } });
