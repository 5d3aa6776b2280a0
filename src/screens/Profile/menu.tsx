import Accessibility from '@assets/icons/menu-accessibility.svg';
import Admin from '@assets/icons/menu-admin.svg';
import WhiteList from '@assets/icons/menu-adminAssignWhiteList.svg';
import BlockUser from '@assets/icons/menu-adminBlockUser.svg';
import MaintenanceOn from '@assets/icons/menu-adminMaintenanceMode-on.svg';
import MaintenanceOff from '@assets/icons/menu-adminMaintenanceMode.svg';
import Reverification from '@assets/icons/menu-adminReverification.svg';
import PushNotification from '@assets/icons/menu-adminSendPushNotification.svg';
import AppVersion from '@assets/icons/menu-appVersion.svg';
import AssignRole from '@assets/icons/menu-assignRole.svg';
import Dev from '@assets/icons/menu-dev.svg';
import KnowledgeBase from '@assets/icons/menu-knowledgeBase.svg';
import Language from '@assets/icons/menu-language.svg';
import RevokeBan from '@assets/icons/menu-nftRoyaleRevokeBan.svg';
import Notifications from '@assets/icons/menu-notifications.svg';
import PrivacyPolicy from '@assets/icons/menu-privacyPolicy.svg';
import Security from '@assets/icons/menu-security.svg';
import SocialAccounts from '@assets/icons/menu-socialAccounts.svg';
import SocialMedia from '@assets/icons/menu-socialMedia.svg';
import Support from '@assets/icons/menu-support.svg';
import SupportEmail from '@assets/icons/menu-supportEmail.svg';
import TermsOfUse from '@assets/icons/menu-termsOfUse.svg';
import Theme from '@assets/icons/menu-theme.svg';
import WebVersion from '@assets/icons/menu-webVersion.svg';
import type { FC, ReactNode } from 'react';
import { RightComponent } from '@/components/controls/MenuItem/MenuItem';
import type { en } from '@/i18n/catalogues/en';
import { type RouteName, type RouteParams, ROUTES } from '@/navigation/routes';
import { useAppState } from '@/providers/AppStateProvider/AppStateProvider';
import { isWeb } from '@/utils/env';
import { ThemeSwitch } from './components/ThemeSwitch';
import type { MenuActions } from './useProfileMenu';

type Size = { width: number; height: number };

export type MenuEntry = {
  /** Their name under `profile.menuItems`, or the texts themselves. */
  texts: keyof (typeof en)['profile']['menuItems'] | { title: string; description: string };
  Picture: FC<Size>;
  color?: 'warning' | 'critical';
  /** Everybody, if absent. */
  isFor?: (player: { hasRole: boolean; isAdmin: boolean }) => boolean;
  onPress?: (actions: MenuActions) => unknown;
  /** Stands at the right; an arrow, if absent. */
  end?: ReactNode;
};

function Maintenance(size: Size) {
  const { isFullMaintenance } = useAppState();
  return isFullMaintenance ? <MaintenanceOn {...size} /> : <MaintenanceOff {...size} />;
}

type PlainRoute = { [Name in RouteName]: RouteParams[Name] extends undefined ? Name : never }[RouteName];
const opens = (route: PlainRoute) => ({
  onPress: ({ navigate }: MenuActions) => navigate(route),
});

const moderation = { color: 'warning', isFor: ({ hasRole }) => hasRole } satisfies Partial<MenuEntry>;
const administration = { color: 'critical', isFor: ({ isAdmin }) => isAdmin } satisfies Partial<MenuEntry>;
const phonesOnly = { isFor: () => !isWeb };
const leadsOut = { end: <RightComponent type="explore" /> };

/** What stands on the profile, in blocks. */
export const menu: MenuEntry[][] = [
  [
    { texts: 'admin', Picture: Admin, ...moderation, ...opens(ROUTES.ADMIN_ROOT) },
    { texts: 'adminReverification', Picture: Reverification, ...moderation, ...opens(ROUTES.ADMIN_REVERIFICATION) },
    {
      texts: 'adminSendPushNotification',
      Picture: PushNotification,
      ...administration,
      ...opens(ROUTES.ADMIN_SEND_PUSH_NOTIFICATION),
    },
    { texts: 'adminBlockUser', Picture: BlockUser, ...administration, ...opens(ROUTES.ADMIN_BLOCK_USER) },
    { texts: 'adminMaintenanceMode', Picture: Maintenance, ...administration, ...opens(ROUTES.ADMIN_MAINTENANCE_MODE) },
    { texts: 'adminAssignWhiteList', Picture: WhiteList, ...administration, ...opens(ROUTES.ADMIN_ASSIGN_WHITE_LIST) },
    { texts: 'assignRole', Picture: AssignRole, ...administration, ...opens(ROUTES.ADMIN_ASSIGN_ROLE) },
    { texts: 'nftRoyaleRevokeBan', Picture: RevokeBan, ...administration, ...opens(ROUTES.ADMIN_NFT_ROYAL_REVOKE_BAN) },
  ],
  [
    { texts: 'socialAccounts', Picture: SocialAccounts, ...opens(ROUTES.PROFILE_SOCIAL_ACCOUNTS_SETTINGS) },
    { texts: 'language', Picture: Language, ...opens(ROUTES.PROFILE_LANGUAGES_SETTINGS) },
    { texts: 'theme', Picture: Theme, end: <ThemeSwitch /> },
    { texts: 'notifications', Picture: Notifications, ...phonesOnly, ...opens(ROUTES.PROFILE_NOTIFICATIONS_SETTINGS) },
    { texts: 'accessibility', Picture: Accessibility, ...phonesOnly, ...opens(ROUTES.PROFILE_ACCESSIBILITY_SETTINGS) },
    { texts: 'security', Picture: Security, ...opens(ROUTES.WALLET_SETTINGS) },
  ],
  [
    { texts: 'socialMedia', Picture: SocialMedia, ...opens(ROUTES.PROFILE_SOCIAL_MEDIA) },
    { texts: 'support', Picture: Support, onPress: ({ openChat }) => openChat() },
    { texts: 'supportEmail', Picture: SupportEmail, onPress: ({ writeMail }) => writeMail() },
    {
      texts: 'knowledgeBase',
      Picture: KnowledgeBase,
      ...leadsOut,
      onPress: ({ openPage }) => openPage('knowledgeBaseUrl'),
    },
    {
      texts: 'privacyPolicy',
      Picture: PrivacyPolicy,
      ...leadsOut,
      onPress: ({ openPage }) => openPage('privacyPolicyUrl'),
    },
    { texts: 'termsOfUse', Picture: TermsOfUse, ...leadsOut, onPress: ({ openPage }) => openPage('termsOfUseUrl') },
    {
      texts: 'appVersion',
      Picture: AppVersion,
      onPress: ({ navigate }) => navigate(ROUTES.UPDATE_APP, { reset: true }),
    },
    { texts: 'webVersion', Picture: WebVersion, ...phonesOnly, end: null, onPress: ({ openWebApp }) => openWebApp() },
  ],
  [
    {
      texts: { title: 'Developers', description: 'Developer tools for building and testing Zolvane app' },
      Picture: Dev,
      isFor: ({ isAdmin }) => isAdmin,
      ...opens(ROUTES.DEV),
    },
  ],
];
