import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { CacheImage } from '@/components/controls/CacheImage/CacheImage';
import { ICON_NAMES } from '@/components/controls/Icon/Icon';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';

type Action = { title: string; disabled?: boolean; onPress: () => void };

type Props = {
  /** As the server sends them. */
  title: string;
  text: string;
  backgroundColor: string;
  imageUrl?: string | null;
  /** Its figures, each a `DecorativeTag`. */
  tags: ReactNode;
  /** Takes part in the round. */
  stake?: Action;
  /** Leads to what the player holds in it. */
  view?: Action;
  /** The round is being loaded anew. */
  loading?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

const WHITE = themePalettes.light.text.onLight;

/** A round that players can join. */
export function RoundCard({
  title,
  text,
  backgroundColor,
  imageUrl,
  tags,
  stake,
  view,
  loading = false,
  containerStyle,
}: Props) {
  return (
    <View style={[styles.card, { backgroundColor }, containerStyle]}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <TypoText type="HEADING_H5" colorType="ON_DARK">
            {title}
          </TypoText>
          <TypoText type="BODY_SMALL" colorType="ON_DARK">
            {text}
          </TypoText>
        </View>
        <CacheImage source={imageUrl} resizeMode="contain" style={styles.picture} />
      </View>
      <View style={styles.tags}>{tags}</View>
      {stake && (
        <Button
          type="outline"
          size="md"
          isOneColor
          title={stake.title}
          loading={loading}
          disabled={stake.disabled}
          debouncedPress
          onPress={stake.onPress}
          containerStyle={styles.stake}
        />
      )}
      {view && (
        <Button
          type="text"
          size="md"
          isOneColor
          title={view.title}
          iconName={ICON_NAMES.ARROW_RIGHT_SECONDARY}
          iconSize={20}
          iconColor={WHITE}
          iconDirection="right"
          textStyles={{ color: WHITE }}
          disabled={loading || view.disabled}
          debouncedPress
          onPress={view.onPress}
          containerStyle={styles.view}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    paddingTop: verticalScale(16),
    paddingBottom: verticalScale(20),
    paddingHorizontal: scale(16),
    borderRadius: moderateScale(16),
  },
  row: { flexDirection: 'row', gap: scale(12) },
  texts: { flex: 1, gap: 4 },
  picture: { width: 108, height: 116, backgroundColor: 'transparent' },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, marginTop: verticalScale(12) },
  stake: { marginTop: verticalScale(20) },
  view: { alignSelf: 'center', marginTop: verticalScale(12) },
});
