import Age from '@assets/scenes/rank-age.svg';
import Food from '@assets/scenes/rank-food.svg';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { Rank } from '@/api/types';
import { Button } from '@/components/controls/Button/Button';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { Icon } from '@/components/controls/Icon/Icon';
import { SelectableCard } from '@/components/controls/SelectableCard/SelectableCard';
import { Tooltip } from '@/components/controls/Tooltip/Tooltip';
import { MintPriceBackground } from '@/components/pets/MintPriceBackground/MintPriceBackground';
import { RankIcon } from '@/components/pets/RankIcon/RankIcon';
import { useHaptic } from '@/hooks/useHaptic';
import { useRankTitle } from '@/hooks/useRankTitle';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { FREE_RANK, isAvailableForMint, rankFigures } from '@/providers/RankProvider/ranks';
import { useRates } from '@/providers/WalletProvider/WalletProvider';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { stylesOverlayBlock, stylesPriceInUsd } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { Coin } from '@/utils/coins';
import { LOOTBOX } from '@/utils/prices';
import { MintMysteryBox, MintWhiteList } from './MintBadge';
import { ModalNFTRankLocked } from './ModalNFTRankLocked';

type Props = {
  rank: Rank;
  selectedRank: Rank | null;
  onSelectRank: (rank: Rank) => void;
  onOpenModal: (rank: Rank) => void;
};

/** A rank with what it gives, takes and costs. */
export function PetRankItem({ rank, selectedRank, onSelectRank, onOpenModal }: Props) {
  const { t } = useTexts();
  const themed = useThemedStyles(createStyles);
  const rankTitle = useRankTitle();
  const { triggerHeavy } = useHaptic();
  const { canUsePayments } = useConfig();
  const { priceInUsd } = useRates();
  const { slug } = rank;
  const { reward, rate, unlockReward, consumption, maxAge } = rankFigures(rank);
  const isMintable = isAvailableForMint(rank, canUsePayments);
  const inDollars = (amount: string) => <Text style={themed.dollars}> ≈ {priceInUsd(Coin.zlvp, amount)} $</Text>;

  return (
    <View>
      <SelectableCard
        aria-label={rankTitle(slug)}
        isSelected={slug === selectedRank?.slug}
        onPress={() => {
          if (isMintable) onSelectRank(rank);
        }}
        onLongPress={() => {
          void triggerHeavy();
          onOpenModal(rank);
        }}
        style={styles.card}
      >
        <RankIcon slug={slug} size={64} />
        <View style={styles.figures}>
          <Text style={themed.title}>{rankTitle(slug)}</Text>
          <Figure icon={<CoinIcon slug={Coin.zlvp} size={ICON} />} caption={t('ranks.perDay')}>
            +{reward}
            {inDollars(reward)}
          </Figure>
          <Figure icon={<Icon name="lockFill" size={ICON} />} caption={t('ranks.dailyUnlock')}>
            +{unlockReward} ({rate}%){inDollars(unlockReward)}
          </Figure>
          <Figure icon={<Food width={ICON} height={ICON} />} caption={t('ranks.foodConsumption')}>
            {consumption}
          </Figure>
          <Figure icon={<Age width={ICON} height={ICON} />} caption={t('ranks.maxAge')}>
            {maxAge} {t('ranks.days')}
          </Figure>
        </View>
        <View style={styles.badge}>
          <Badge rank={rank} isMintable={isMintable} />
        </View>
      </SelectableCard>
      {!isMintable && (
        <View style={themed.veil}>{slug === FREE_RANK ? <FreeRankTaken /> : <LockedRank slug={slug} />}</View>
      )}
    </View>
  );
}

function Figure({ icon, caption, children }: { icon: ReactNode; caption: string; children: ReactNode }) {
  const themed = useThemedStyles(createStyles);
  return (
    <View style={styles.figure}>
      {icon}
      <Text style={themed.caption}>
        <Text style={themed.amount}>{children}</Text> · {caption}
      </Text>
    </View>
  );
}

/** What the mint costs, unless the player has one for free. */
function Badge({ rank, isMintable }: { rank: Rank; isMintable: boolean }) {
  const { whitelistFreeMintsCount, lootboxFreeMintsCount, payments, mintPriceUsd, slug } = rank;
  if (whitelistFreeMintsCount) return <MintWhiteList amount={whitelistFreeMintsCount} />;
  if (slug !== FREE_RANK && !(isMintable && Number(mintPriceUsd))) return null;
  if (payments.some(({ token }) => token === LOOTBOX)) return <MintMysteryBox amount={lootboxFreeMintsCount} />;
  return <MintPriceBackground rank={rank} withMargin={false} />;
}

function FreeRankTaken() {
  const { t } = useTexts();
  const reason = useVisibleHook();
  return (
    <Tooltip text={t('mintPetRank.disabled')} timeout={5000} isVisible={reason.isVisible} onClose={reason.close}>
      <Button type="outline" size="md" iconName="question" iconSize={ICON} onPress={reason.open} />
    </Tooltip>
  );
}

function LockedRank({ slug }: { slug: string }) {
  const { t } = useTexts();
  const explanation = useVisibleHook();
  return (
    <>
      <Button
        type="outline"
        size="md"
        iconName="lock"
        aria-label={t('general.BUTTONS.learnMore')}
        onPress={explanation.open}
      />
      <ModalNFTRankLocked isVisible={explanation.isVisible} closeAction={explanation.close} rankSlug={slug} />
    </>
  );
}

const ICON = 20;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: scale(10), paddingHorizontal: scale(10) },
  figures: { flex: 1, gap: verticalScale(4) },
  figure: { flexDirection: 'row', gap: scale(6) },
  badge: { position: 'absolute', top: scale(12), right: scale(12) },
});

const createStyles = (theme: ThemeName) => {
  const { text } = themePalettes[theme];
  return StyleSheet.create({
    title: {
      ...font({ size: 16, height: 24, weight: '700' }),
      marginBottom: verticalScale(4),
      textTransform: 'capitalize',
      color: text.primary,
    },
    amount: { ...font({ size: 13, height: 20, weight: '700' }), color: text.primary },
    dollars: stylesPriceInUsd(theme),
    caption: { ...font({ size: 12, height: 20 }), flexShrink: 1, color: text.secondary },
    veil: {
      ...stylesOverlayBlock(theme),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: moderateScale(12),
      pointerEvents: 'box-none',
    },
  });
};
