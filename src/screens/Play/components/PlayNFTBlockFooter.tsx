import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/controls/Icon/Icon';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useHaptic } from '@/hooks/useHaptic';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

/** The end of the pets' card, with room for one more while the player may let more of them play. */
export function PlayNFTBlockFooter() {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { navigatePlayEditNFTS, navigateToMint } = useNavigation();
  const { triggerLight } = useHaptic();
  const { petsCount } = useUser();
  const { config } = useConfig();
  const playingCount = usePlay().playablePets?.length ?? 0;

  const add = () => {
    void triggerLight();
    if (playingCount < petsCount) navigatePlayEditNFTS();
    else navigateToMint();
  };
  return (
    <View style={styles.end}>
      {playingCount < (config?.maxActiveNFTsPerUser ?? 0) && (
        <Touchable onPress={add} style={styles.tile}>
          <Icon name="plus" color="green" />
          <TypoText type="SUBHEAD_SMALL_BOLD">{t('playScreen.selectNFT')}</TypoText>
        </Touchable>
      )}
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { border } = themePalettes[theme];
  return StyleSheet.create({
    end: {
      marginBottom: verticalScale(24),
      paddingTop: verticalScale(16),
      paddingBottom: verticalScale(16),
      borderWidth: 1,
      borderTopWidth: 0,
      borderBottomLeftRadius: moderateScale(12),
      borderBottomRightRadius: moderateScale(12),
      borderColor: border.primary,
    },
    tile: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: scale(8),
      marginTop: verticalScale(8),
      marginHorizontal: scale(16),
      padding: 16,
      borderWidth: 1,
      borderStyle: 'dashed',
      borderRadius: moderateScale(8),
      borderColor: border.primary,
    },
  });
};
