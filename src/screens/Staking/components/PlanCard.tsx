import Coins from '@assets/scenes/staking-coin.svg';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { StakingPlan } from '@/api/types';
import { useTexts } from '@/i18n/useTexts';
import { font } from '@/theme/font';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { stylesTextOnGradient } from '@/theme/styles';

type Props = {
  plan: Pick<StakingPlan, 'name' | 'color' | 'durationDays'>;
  /** What it comes to, each with its label. */
  facts: { label: string; value: ReactNode }[];
};

/** A plan with what the player makes of it. */
export function PlanCard({ plan: { name, color, durationDays }, facts }: Props) {
  const { t } = useTexts();
  return (
    <View style={[styles.card, { backgroundColor: color }]}>
      <View style={styles.picture}>
        <Coins width={72} height={83} />
      </View>
      <View>
        <Text style={[styles.text, styles.name]}>{name}</Text>
        <Text style={styles.text}>{t('staking.general.days', { days: durationDays })}</Text>
      </View>
      <View style={styles.facts}>
        {facts.map(({ label, value }, index) => (
          <View key={label} style={[styles.fact, index === facts.length - 1 && styles.besidePicture]}>
            <Text style={styles.text}>{label}</Text>
            <Text numberOfLines={1} ellipsizeMode="middle" style={[styles.text, styles.value]}>
              {value}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    gap: verticalScale(12),
    padding: scale(16),
    borderRadius: moderateScale(12),
  },
  picture: { position: 'absolute', right: 8, bottom: 0 },
  text: { ...font({ size: 13, height: 18, weight: '600' }), ...stylesTextOnGradient() },
  name: font({ size: 20, height: 26, weight: '700' }),
  facts: { flexDirection: 'row', flexWrap: 'wrap', gap: scale(12) },
  fact: { flexGrow: 1, flexShrink: 1, flexBasis: '40%' },
  besidePicture: { flexBasis: '100%', paddingRight: 72 },
  value: font({ size: 16, height: 24, weight: '700' }),
});
