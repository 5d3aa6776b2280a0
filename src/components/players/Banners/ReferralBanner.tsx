/*
 * Fills a PromoCard with the invitation to bring friends, and opens the invite page from its
 * button. The card reports its height through getHeight, and BannersCarousel hands back one
 * minHeight for all its banners.
 */
import Picture from '@assets/scenes/home-referral-card.svg';
import { PromoCard } from '@/components/controls/PromoCard/PromoCard';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { BannerProps } from './BannersCarousel';

/** What friends get off the price of their first pet. */
const PERCENT = 5;

/**
 * The caller's containerStyle comes last, so it can override the width and the minimum height.
 */
export function ReferralBanner({ getHeight, itemWidth, minHeight, containerStyle }: BannerProps) {
  const { t } = useTexts();
  const { navigate } = useNavigation();
  return (
    <PromoCard
      colors={['#5CA3D6', '#E7FCE5']}
      end={{ x: 1.2, y: 1 }}
      title={t('HomeScreen.ReferralCard.title', { percent: PERCENT })}
      text={t('HomeScreen.ReferralCard.text')}
      button={t('HomeScreen.ReferralCard.button')}
      onButtonPress={() => navigate(ROUTES.REFERRALS_INVITE)}
      picture={<Picture />}
      onHeight={getHeight}
      containerStyle={[{ width: itemWidth, minHeight }, containerStyle]}
    />
  );
}
