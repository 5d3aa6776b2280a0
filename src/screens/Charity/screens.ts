export {
  ComingSoon as Charity,
  ComingSoon as CharityOrganizations,
  ComingSoon as CharityDetailedOrganization,
  ComingSoon as CharityOrganizationDonations,
  ComingSoon as CharityEditSelectedOrganization,
  ComingSoon as CharityEditDetailedOrganization,
  ComingSoon as HowToCharity,
} from '@/components/frame/ComingSoon/ComingSoon';
