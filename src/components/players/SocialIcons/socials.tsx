import type { ReactNode } from 'react';
import type { TextKey } from '@/i18n/i18n';
import { SocialIcons } from './SocialIcons';

export const SOCIALS_IDS = ['instagram', 'facebook', 'tiktok', 'twitter'] as const;
export type SocialId = (typeof SOCIALS_IDS)[number];

type Social = { id: SocialId; text: string; icon: ReactNode; terms: TextKey[] };

/** The platforms on which players link accounts, with the terms that an account has to meet. */
export const SOCIALS: Record<SocialId, Social> = {
  instagram: {
    id: 'instagram',
    text: 'Instagram',
    icon: <SocialIcons slug="instagram" size={32} />,
    terms: [
      'socialMediaConnect.terms.instagram.one',
      'socialMediaConnect.terms.instagram.two',
      'socialMediaConnect.terms.instagram.three',
    ],
  },
  tiktok: {
    id: 'tiktok',
    text: 'TikTok',
    icon: <SocialIcons slug="tiktok" size={32} />,
    terms: [
      'socialMediaConnect.terms.tikTok.one',
      'socialMediaConnect.terms.tikTok.two',
      'socialMediaConnect.terms.tikTok.three',
    ],
  },
  twitter: {
    id: 'twitter',
    text: 'Twitter',
    icon: <SocialIcons slug="twitter" size={32} />,
    terms: [
      'socialMediaConnect.terms.twitter.one',
      'socialMediaConnect.terms.twitter.two',
      'socialMediaConnect.terms.twitter.three',
    ],
  },
  facebook: {
    id: 'facebook',
    text: 'Facebook',
    icon: <SocialIcons slug="facebook" size={32} />,
    terms: [
      'socialMediaConnect.terms.facebook.one',
      'socialMediaConnect.terms.facebook.two',
      'socialMediaConnect.terms.facebook.three',
      'socialMediaConnect.terms.facebook.four',
    ],
  },
};

/** Followed by a username, the address of its public profile. */
export const SOCIAL_BASE_LINKS = {
  INSTAGRAM: 'https://www.instagram.com/',
  TIKTOK: 'https://www.tiktok.com/@',
  TWITTER: 'https://twitter.com/',
  FACEBOOK: 'https://www.facebook.com/',
};

/** Knows the platform whatever the letter case of its name. */
export const socialProfileLink = (platform: string, username: string): string =>
  SOCIAL_BASE_LINKS[platform.toUpperCase() as keyof typeof SOCIAL_BASE_LINKS] + username;
