export { CharityDetailedOrganizationScreen as CharityDetailedOrganization } from './CharityDetailedOrganizationScreen';
export { CharityEditDetailedOrganizationScreen as CharityEditDetailedOrganization } from './CharityEditDetailedOrganizationScreen';
export { CharityEditSelectedOrganizationScreen as CharityEditSelectedOrganization } from './CharityEditSelectedOrganizationScreen';
export { CharityMainScreen as Charity } from './CharityMainScreen';
export { CharityOrganizationDonationsScreen as CharityOrganizationDonations } from './CharityOrganizationDonationsScreen';
export { CharityOrganizationsScreen as CharityOrganizations } from './CharityOrganizationsScreen';
export { HowToCharityScreen as HowToCharity } from './HowToCharityScreen';
