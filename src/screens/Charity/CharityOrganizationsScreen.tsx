/*
 * Shows the charities as a plain scrolling list of cards. `useCharity` supplies both the items and
 * the loading state, which the list receives separately.
 */
import { StyleSheet } from 'react-native';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { List } from '@/components/lists/List/List';
import { useTexts } from '@/i18n/useTexts';
import { scale, verticalScale } from '@/theme/scaling';
import { OrganizationCard } from './components/OrganizationCard';
import { useCharity } from './useCharity';

export function CharityOrganizationsScreen() {
  const { t } = useTexts();
  // Everything but the items goes to the list as its `source`; pulling to refresh is turned off
  // there.
  const { charities, ...loader } = useCharity();
  return (
    <Page>
      <NavigationBar backIcon="leftArrow" filled={false} title={t('charity.organizationsTitle')} />
      <List
        source={loader}
        items={charities}
        canRefresh={false}
        renderItem={({ item }) => <OrganizationCard charity={item} containerStyle={styles.card} />}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ card: { marginHorizontal: scale(20), marginBottom: verticalScale(16) } });
