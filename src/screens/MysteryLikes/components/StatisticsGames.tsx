import { StyleSheet, View } from 'react-native';
import type { MysteryLikesGameResult } from '@/api/types';
import { CacheImage } from '@/components/controls/CacheImage/CacheImage';
import { Divider } from '@/components/controls/Divider/Divider';
import { StatusIcon } from '@/components/controls/StatusIcon/StatusIcon';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useTexts } from '@/i18n/useTexts';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { SECTION } from '@/utils/headings';

type Rounds = NonNullable<MysteryLikesGameResult['rounds']>;

/** The player's choices, picture by picture. */
export function StatisticsGames({ data }: { data: Rounds }) {
  const { t } = useTexts();
  return (
    <>
      <Divider />
      <TypoText role="heading" {...SECTION} type="SUBHEAD_BIG_BOLD">
        {t('HomeScreen.MysteryLikes.MysteryLikesSelectRangeFinish.statistics')}
      </TypoText>
      <View style={{ gap: verticalScale(12) }}>
        {data.map(item => (
          <StatisticsGameItem key={item.index} item={item} />
        ))}
      </View>
    </>
  );
}

function StatisticsGameItem({ item }: { item: Rounds[number] }) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { index, petImageUrl, choice, correctChoice } = item;
  return (
    <View style={[styles.round, correctChoice ? styles.right : styles.wrong]}>
      <CacheImage source={petImageUrl} style={styles.picture} />
      <TypoText type="BODY_MEDIUM">{`${index}.`}</TypoText>
      <TypoText type="SUBHEAD_BIG_BOLD" flex>
        {`${choice} ${t('HomeScreen.MysteryLikes.MysteryLikesSelectRangeFinish.likes')}`}
      </TypoText>
      <StatusIcon slug={correctChoice ? 'CONFIRMED' : 'FAILED'} />
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { border, backgroundSurfaceStatusSuccess, backgroundSurfaceStatusCritical } = themePalettes[theme];
  return StyleSheet.create({
    round: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: scale(8),
      padding: 12,
      borderWidth: 1,
      borderRadius: moderateScale(12),
    },
    right: { borderColor: border.successMinimal, backgroundColor: backgroundSurfaceStatusSuccess },
    wrong: { borderColor: border.criticalMinimal, backgroundColor: backgroundSurfaceStatusCritical },
    picture: { width: 40, height: 40, borderRadius: 6 },
  });
};
