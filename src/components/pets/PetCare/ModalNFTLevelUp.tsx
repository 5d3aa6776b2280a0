/*
 * Shows what a pet gains by its next level and starts the order for it. The pet itself, the ranks
 * already held by the provider and a query for the next level's figures feed the cards; only the
 * card with the level's bonus shows a loading state, as it alone needs the query. Coin amounts are
 * also given in dollars by way of the current rates. The button doesn't wait for those figures: it
 * runs `ask`, which fetches the price, closes the sheet and opens the checkout.
 */
import { StyleSheet, View } from 'react-native';
import { GET_PET_NEXT_LEVEL_INFO } from '@/api/documents/care';
import { Animation } from '@/components/controls/Animation/Animation';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { CardFeatureInfo } from '@/components/controls/CardFeatureInfo/CardFeatureInfo';
import { Icon } from '@/components/controls/Icon/Icon';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { LevelIndicator } from '@/components/pets/LevelIndicator/LevelIndicator';
import { RankIcon } from '@/components/pets/RankIcon/RankIcon';
import { useRankTitle } from '@/hooks/useRankTitle';
import { useTexts } from '@/i18n/useTexts';
import { useRanks } from '@/providers/RankProvider/RankProvider';
import { formatBonusReward, formatDailyReward, formatRewardModifier } from '@/providers/RankProvider/ranks';
import { useRates } from '@/providers/WalletProvider/WalletProvider';
import { scale, verticalScale } from '@/theme/scaling';
import { Coin } from '@/utils/coins';
import { priceString } from '@/utils/prices';
import type { CareSheetProps } from './care';
import { useCareOrder } from './useCareOrder';
import { useUpgradeFigures } from './useUpgradeFigures';

const ICON_SIZE = 48;

/** For a pet that has collected all experience of its level. */
export function ModalNFTLevelUp(props: CareSheetProps) {
  const { pet, isVisible, closeModal } = props;
  const { t } = useTexts();
  const rankTitle = useRankTitle();
  const { rankBySlug, nextRankBySlug } = useRanks();
  // The reward formatters are called twice for each amount: without the flag for the coin text on
  // display, and with `true` for the value that is handed to this conversion.
  const { priceInUsd } = useRates();
  // The button calls `ask` through an arrow function, so that nothing it passes to its handler can
  // end up as `healthPoints`, which has no meaning for this operation.
  const { isAsking, ask } = useCareOrder('levelUp', props);
  // `figures` is undefined until an answer is there, hence the optional chaining below and the
  // loading flag on the card that uses it.
  const { figures, isLoading } = useUpgradeFigures(GET_PET_NEXT_LEVEL_INFO, pet.levelUpAvailable, props);

  // Base of both reward cards: the daily reward is formatted from it alone, the bonus from it
  // together with `boost`. It is undefined when no rank is found for the slug, and the formatters
  // are then called with undefined.
  const reward = rankBySlug(pet.rank)?.baseZlvpRewardWei;
  const boost = figures?.petNextLevelInfo.levelupRewardBoostPercentage;
  const nextRank = nextRankBySlug(pet.rank);
  // With a `maxPetLevel` of 20 and a pet at level 17 this gives 3. Without a next rank it isn't a
  // number at all, and `levels !== 0` alone would let that through; so the card checks `nextRank`
  // too, and is left out in both cases.
  const levels = nextRank && nextRank.maxPetLevel - pet.level;

  // The title is put together from three texts because the middle one has its own color. It names
  // the level to come, so for a pet at level 4 it says 5, while the indicator below still shows
  // level 4 with its experience.
  return (
    <ModalBottom
      isVisible={isVisible}
      onClose={closeModal}
      label={t('collectionsScreen.levelUp')}
      modalHeight="96%"
      foot={
        <ButtonsBottom
          safe
          title={t('petLevelUp.readyToUpModal.button')}
          loading={isAsking}
          loadingText={t('detailedPet.health.healUpAmountChoose.loading')}
          onPress={() => ask()}
        />
      }
    >
      <View style={styles.content}>
        <View>
          <Animation animation="dancing" style={styles.animation} />
          <BlockHeader
            type="emptyState"
            titleComponent={
              <>
                {t('petLevelUp.readyToUpModal.titleStart')}
                <TypoText type="HEADING_H4" colorType="ACCENT">
                  {t('petLevelUp.readyToUpModal.titleLevelUp', { level: pet.level + 1 })}
                </TypoText>
                {t('petLevelUp.readyToUpModal.titleEnd')}
              </>
            }
            text={`${t('petLevelUp.readyToUpModal.subTitleStart')}"${pet.name}"${t('petLevelUp.readyToUpModal.subTitleEnd')}`}
          />
        </View>
        <LevelIndicator
          fullView
          fromModal
          iconSize={24}
          level={pet.level}
          fillAmount={pet.levelProgressPercentage}
          experience={pet.experience}
          maxExperience={pet.currentLevelMaxExperience}
        />
        <CardFeatureInfo
          icon={<RankIcon slug={pet.rank} size={ICON_SIZE} />}
          title={t('petLevelUp.readyToUpModal.featureRankEarnings.title', {
            zlvp: priceString(formatDailyReward(reward), Coin.zlvp),
            usd: priceInUsd(Coin.zlvp, formatDailyReward(reward, true)),
          })}
          text={t('petLevelUp.readyToUpModal.featureRankEarnings.text')}
        />
        <CardFeatureInfo
          loading={isLoading}
          icon={<Icon name="level" size={ICON_SIZE} />}
          titleComponent={
            <TypoText type="SUBHEAD_BIG_BOLD">
              {t('petLevelUp.readyToUpModal.featureLevelEarnings.title')}
              <TypoText type="SUBHEAD_BIG_BOLD" colorType="ACCENT">{` (${formatRewardModifier(boost)}) `}</TypoText>
              {`≈ ${priceString(formatBonusReward(boost, reward), Coin.zlvp)} ≈ (${priceInUsd(Coin.zlvp, formatBonusReward(boost, reward, true))}$)`}
            </TypoText>
          }
          text={t('petLevelUp.readyToUpModal.featureLevelEarnings.text')}
        />
        {nextRank && levels !== 0 && (
          <CardFeatureInfo
            icon={<RankIcon slug={nextRank.slug} size={ICON_SIZE} />}
            title={t('petLevelUp.readyToUpModal.featureNextRank.title', {
              levels,
              rankName: rankTitle(nextRank.slug),
            })}
            text={t('petLevelUp.readyToUpModal.featureNextRank.text', { levels })}
          />
        )}
      </View>
    </ModalBottom>
  );
}

const styles = StyleSheet.create({
  content: { gap: verticalScale(16), paddingHorizontal: scale(20), paddingVertical: verticalScale(16) },
  animation: { width: 200, alignSelf: 'center' },
});
