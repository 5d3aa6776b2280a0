/*
 * Lists an organisation's name, its expandable description and a row for each way to reach it. The
 * contact rows are driven by a constant table, so the markup is written once and the table decides
 * order, icon, title and link. Whether this is the player's current organisation is told by the
 * parent and not looked up here.
 */
import Instagram from '@assets/icons/instagram.svg';
import Email from '@assets/icons/menu-supportEmail.svg';
import Address from '@assets/icons/row-address.svg';
import Website from '@assets/icons/social-website.svg';
import Twitter from '@assets/icons/twitter.svg';
import { StyleSheet, View } from 'react-native';
import { CurrentLabel } from '@/components/controls/CurrentLabel/CurrentLabel';
import { DropdownText } from '@/components/controls/DropdownText/DropdownText';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useTexts } from '@/i18n/useTexts';
import { verticalScale } from '@/theme/scaling';
import type { Organization } from '../useCharity';
import { InfoRow } from './InfoRow';

/**
 * Each entry names the title's text key in field and the property to read in info. They differ for
 * the address, which is titled by 'address' but shows friendlyAddress. The literal types kept by
 * "as const" let the compiler check both charity[info] and the built text key. An undefined
 * linkType gives the row no kind of link.
 */
const rows = [
  { field: 'address', Picture: Address, info: 'friendlyAddress', linkType: undefined },
  { field: 'website', Picture: Website, info: 'website', linkType: 'web' },
  { field: 'email', Picture: Email, info: 'email', linkType: 'email' },
  { field: 'instagram', Picture: Instagram, info: 'instagram', linkType: 'instagram' },
  { field: 'twitter', Picture: Twitter, info: 'twitter', linkType: 'twitter' },
] as const;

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
      {rows.map(({ field, Picture, info, linkType }) => (
        <InfoRow
          key={field}
          image={<Picture width={24} height={24} />}
          title={t(`charity.infoRows.${field}`)}
          info={charity[info]}
          linkType={linkType}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: verticalScale(16) } });
