import Picture from '@assets/scenes/mint-bonus-ranks.svg';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { Button } from '@/components/controls/Button/Button';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { TimerWithCaptions } from '@/components/controls/TimerWithCaptions/TimerWithCaptions';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { ModalPage } from '@/components/frame/ModalPage/ModalPage';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { RankIcon } from '@/components/pets/RankIcon/RankIcon';
import { useCloseAnd } from '@/hooks/useCloseAnd';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnOpen } from '@/hooks/useOnOpen';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { useRanks } from '@/providers/RankProvider/RankProvider';
import { isAvailableForMint, isMintBonusLive } from '@/providers/RankProvider/ranks';
import type { ThemeName } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { BonusCards } from './components/BonusCards';

/** What a mint of one rank brings on top, and for how long still. */
export function BonusMintRanksDetailedInfoScreen({ route }: ScreenProps<typeof ROUTES.BONUS_MINT_RANKS_INFO>) {
  const { mintBonus, slug, withBtn } = route.params.screenInfo;
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { navigate } = useNavigation();
  const closeAnd = useCloseAnd();
  const { canUsePayments } = useConfig();
  const { ranks, ranksFailed, refetch } = useRanks();
  const [isOver, setIsOver] = useState(false);
  useOnOpen(() => void refetch());

  const showOffers = () => {
    const offers = ranks.filter(rank => isMintBonusLive(rank) && isAvailableForMint(rank, canUsePayments));
    if (offers.length) navigate(ROUTES.BONUS_MINT_RANKS_CAROUSEL, { ranks: offers });
  };
  return (
    <ModalPage safe={!withBtn}>
      {!ranks.length ? (
        ranksFailed ? (
          <LoadFailed fullPage onRetry={refetch} />
        ) : (
          <LoadingComponent fullPage />
        )
      ) : (
        <>
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
            <BlockHeader
              type="emptyState"
              emptyStateIcon={<Picture />}
              title={t('MintBonusScreen.BonusMintRanksDetailedInfoScreen.title')}
              text={t('MintBonusScreen.BonusMintRanksDetailedInfoScreen.text')}
            />
            <View style={styles.time}>
              <TypoText type="SUBHEAD_SMALL_SEMIBOLD">
                {t('MintBonusScreen.BonusMintRanksDetailedInfoScreen.timeRemaining')}
              </TypoText>
              <TimerWithCaptions endOfTime={mintBonus.endsAt ?? undefined} onEnd={() => setIsOver(true)} />
            </View>
            <BonusCards
              mintBonus={mintBonus}
              icon={<RankIcon slug={slug} size={48} />}
              screen="BonusMintRanksDetailedInfoScreen"
            />
          </ScrollView>
          {withBtn && (
            <ButtonsBottom
              safe
              title={t('MintBonusScreen.BonusMintRanksDetailedInfoScreen.button1')}
              disabled={isOver}
              onPress={() => closeAnd(() => navigate(ROUTES.MINT_PET_SELECT_GENERATION))}
            >
              <Button
                type="outline"
                title={t('MintBonusScreen.BonusMintRanksDetailedInfoScreen.button2')}
                debouncedPress
                onPress={() => closeAnd(showOffers)}
              />
            </ButtonsBottom>
          )}
        </>
      )}
    </ModalPage>
  );
}

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    content: { gap: verticalScale(16), paddingHorizontal: scale(20), paddingVertical: verticalScale(16) },
    time: { ...stylesContainerWithBorderDefault(theme), alignItems: 'center', gap: verticalScale(8) },
  });
