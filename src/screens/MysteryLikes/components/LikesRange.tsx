import LevelOne from '@assets/scenes/mystery-likes-level-1.svg';
import LevelTwo from '@assets/scenes/mystery-likes-level-2.svg';
import LevelThree from '@assets/scenes/mystery-likes-level-3.svg';
import LevelFour from '@assets/scenes/mystery-likes-level-4.svg';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { SelectableCard } from '@/components/controls/SelectableCard/SelectableCard';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { GuideTooltipContent, TooltipOnBoarding } from '@/components/games/Onboarding/TooltipOnBoarding';
import { useHaptic } from '@/hooks/useHaptic';
import { useTexts } from '@/i18n/useTexts';
import { themePalettes } from '@/theme/palettes';
import { verticalScale } from '@/theme/scaling';
import { isWeb } from '@/utils/env';

const levels = [LevelOne, LevelTwo, LevelThree, LevelFour];

/** How many likes it is about: more and more hearts. */
function HealthProgressIcon({ slug, size }: { slug: number; size: number }) {
  const Level = levels[slug] ?? LevelFour;
  return <Level width={size} height={size} />;
}

type Props = {
  data: readonly string[];
  selectedRange: string;
  onPress: (range: string) => void;
  isLoading: boolean;
  viewTip: boolean;
  closeTip: () => void;
};

/** The numbers of likes from which the player chooses. */
export function LikesRange({ data, selectedRange, onPress, isLoading, viewTip, closeTip }: Props) {
  const { t } = useTexts();
  const { triggerHeavy } = useHaptic();
  const text = 'HomeScreen.MysteryLikes.MysteryLikesSelectRange';
  const card = (range: string, index: number) => (
    <SelectableCard
      isOneColor
      isSelected={range === selectedRange}
      disabled={isLoading}
      onPress={() => {
        void triggerHeavy();
        onPress(range);
      }}
      style={styles.card}
    >
      {isLoading ? (
        <ActivityIndicator size="small" color={themePalettes.light.text.accent} />
      ) : (
        <TypoText type="SUBHEAD_BIG_BOLD" oneTheme>
          {range}
        </TypoText>
      )}
      <HealthProgressIcon slug={index} size={24} />
    </SelectableCard>
  );
  return (
    <View role="radiogroup" aria-label={t(`${text}.title`)} style={styles.ranges}>
      {data.map((range, index) =>
        index ? (
          <View key={range} style={styles.place}>
            {card(range, index)}
          </View>
        ) : (
          <TooltipOnBoarding
            key={range}
            isOneColor
            placement={isWeb ? 'top' : 'bottom'}
            isVisible={viewTip}
            onClose={closeTip}
            containerStyle={styles.place}
            content={<GuideTooltipContent isOneColor text={t(`${text}.tooltip2`)} hint={2} maxHints={2} />}
          >
            {card(range, index)}
          </TooltipOnBoarding>
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ranges: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: verticalScale(16) },
  place: { width: '48%' },
  card: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
