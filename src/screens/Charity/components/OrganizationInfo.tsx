import Email from '@assets/icons/menu-supportEmail.svg';
import Address from '@assets/icons/row-address.svg';
import Website from '@assets/icons/social-website.svg';
import Twitter from '@assets/icons/twitter.svg';
import { StyleSheet, View } from 'react-native';
import { CurrentLabel } from '@/components/controls/CurrentLabel/CurrentLabel';
import { DropdownText } from '@/components/controls/DropdownText/DropdownText';
import { Icon } from '@/components/controls/Icon/Icon';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useTexts } from '@/i18n/useTexts';
import { verticalScale } from '@/theme/scaling';
import type { Organization } from '../useCharity';
import { InfoRow } from './InfoRow';

const SIZE = 24;

type Props = { charity: Organization; isSelected?: boolean };

/** What an organisation does, and how to reach it. */
export function OrganizationInfo({ charity, isSelected = false }: Props) {
  const { t } = useTexts();
  return (
    <View style={styles.block}>
      {isSelected && <CurrentLabel text={t('charity.current')} />}
      <TypoText role="heading" type="HEADING_H4">
        {charity.name}
      </TypoText>
      <DropdownText text={charity.description} initNumberOfLines={3} />
      <InfoRow
        image={<Address width={SIZE} height={SIZE} />}
        title={t('charity.infoRows.address')}
        info={charity.friendlyAddress}
      />
      <InfoRow
        image={<Website width={SIZE} height={SIZE} />}
        title={t('charity.infoRows.website')}
        info={charity.website}
        linkType="web"
      />
      <InfoRow
        image={<Email width={SIZE} height={SIZE} />}
        title={t('charity.infoRows.email')}
        info={charity.email}
        linkType="email"
      />
      <InfoRow
        image={<Icon name="instagram" size={SIZE} />}
        title={t('charity.infoRows.instagram')}
        info={charity.instagram}
        linkType="instagram"
      />
      <InfoRow
        image={<Twitter width={SIZE} height={SIZE} />}
        title={t('charity.infoRows.twitter')}
        info={charity.twitter}
        linkType="twitter"
      />
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: verticalScale(16) } });
