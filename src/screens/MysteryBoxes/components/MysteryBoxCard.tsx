import ClosedBox from '@assets/things/box-closed.svg';
import OpenedBox from '@assets/things/box-open.svg';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { RankCorner } from '@/components/pets/RankIcon/RankCorner';
import { useTexts } from '@/i18n/useTexts';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import type { Box } from '../useMysteryBoxList';

type Props = {
  box: Box;
  onPressClosedBox: (box: string) => void;
  onPressOpenedBox: (rankId: string) => void;
};

/** A box to be opened, or what was in one: a rank to be minted. */
export const MysteryBoxCard = memo(function MysteryBoxCard({ box, onPressClosedBox, onPressOpenedBox }: Props) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const isClosed = typeof box === 'string';
  const Picture = isClosed ? ClosedBox : OpenedBox;
  return (
    <View style={styles.card}>
      <View style={styles.picture}>
        <Picture width="100%" height="100%" />
      </View>
      {!isClosed && <RankCorner slug={box.rankId} />}
      <Button
        size="md"
        title={t(isClosed ? 'mysteryBoxes.mysteryBoxCard.open' : 'mysteryBoxes.mysteryBoxCard.mint')}
        onPress={() => (isClosed ? onPressClosedBox(box) : onPressOpenedBox(box.rankId))}
      />
    </View>
  );
});

const createStyles = (theme: ThemeName) => {
  const { background, border, shadow } = themePalettes[theme];
  return StyleSheet.create({
    card: {
      width: '48.5%',
      gap: verticalScale(8),
      marginBottom: verticalScale(16),
      padding: scale(12),
      borderWidth: 1,
      borderRadius: moderateScale(12),
      borderColor: border.primary,
      backgroundColor: background,
      boxShadow: `0 4px 0 ${shadow.default}`,
    },
    picture: { aspectRatio: 1 },
  });
};
