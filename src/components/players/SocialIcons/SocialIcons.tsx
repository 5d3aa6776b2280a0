import Facebook from '@assets/icons/facebook.svg';
import Instagram from '@assets/icons/instagram.svg';
import Discord from '@assets/icons/social-discord.svg';
import Telegram from '@assets/icons/social-telegram.svg';
import Website from '@assets/icons/social-website.svg';
import Youtube from '@assets/icons/social-youtube.svg';
import Tiktok from '@assets/icons/tikTok.svg';
import Twitter from '@assets/icons/twitter.svg';
import { iconSize } from '@/components/controls/Icon/Icon';

const drawings = {
  twitter: Twitter,
  tiktok: Tiktok,
  instagram: Instagram,
  discord: Discord,
  telegram: Telegram,
  youtube: Youtube,
  website: Website,
  facebook: Facebook,
};

type Props = { slug: string; size?: number };

/** The mark of a social platform or a community channel. */
export function SocialIcons({ slug, size = iconSize.primary }: Props) {
  if (!(slug in drawings)) {
    Console.error(`[SocialIcons] No drawing for ${slug}`);
    return null;
  }
  const Drawing = drawings[slug as keyof typeof drawings];
  return <Drawing width={size} height={size} />;
}
