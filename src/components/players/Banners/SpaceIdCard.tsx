/*
 * Fills a PromoCard with the Space ID offer, whose button leads to the page on how to purchase
 * one.
 */
import Picture from '@assets/scenes/home-space-id-card.svg';
import { PromoCard } from '@/components/controls/PromoCard/PromoCard';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { BannerProps } from './BannersCarousel';

/** Offers a readable name in place of the wallet's address. */
export function SpaceIdCard({ getHeight, itemWidth, minHeight, containerStyle }: BannerProps) {
  const { t } = useTexts();
  const { navigate } = useNavigation();
  return (
    <PromoCard
      colors={['#354A4A', '#101B3C']}
      title={t('SpaceId.card.title')}
      text={t('SpaceId.card.text')}
      textWidth="70%"
      button={t('general.BUTTONS.learnMore')}
      onButtonPress={() => navigate(ROUTES.HOW_TO_PURCHASE_SPACE_ID)}
      picture={<Picture />}
      onHeight={getHeight}
      containerStyle={[{ width: itemWidth, minHeight }, containerStyle]}
    />
  );
}
