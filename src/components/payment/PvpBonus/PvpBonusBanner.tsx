import Picture from '@assets/scenes/home-pvp-bonus-card.svg';
import type { StyleProp, ViewStyle } from 'react-native';
import { PromoCard } from '@/components/controls/PromoCard/PromoCard';
import { useTexts } from '@/i18n/useTexts';

type Props = { onButtonPress: () => void; containerStyle?: StyleProp<ViewStyle> };

/** Announces the bonus from games against others. */
export function PvpBonusBanner({ onButtonPress, containerStyle }: Props) {
  const { t } = useTexts();
  return (
    <PromoCard
      colors={['#EF9476', '#FAE1B9']}
      end={{ x: 1.2, y: 1 }}
      title={t('pvpBonus.title')}
      text={t('pvpBonus.text')}
      button={t('general.BUTTONS.learnMore')}
      onButtonPress={onButtonPress}
      picture={<Picture />}
      isLarge
      containerStyle={containerStyle}
    />
  );
}
