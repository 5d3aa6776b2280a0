import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AlertCard } from '@/components/controls/AlertCard/AlertCard';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import type { Player } from '@/components/games/GameRow/GameRow';
import { OtherUserAvatar } from '@/components/players/OtherUserAvatar/OtherUserAvatar';
import { useTexts } from '@/i18n/useTexts';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Side = {
  label: string;
  /** The player's name if absent. */
  title?: string;
  hasWon?: boolean;
};

type Props = {
  own: Side;
  opponent: Side & { player?: Player };
  alert?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Both players of a duel, side by side. */
export function PlayVSBlock({ own, opponent, alert, containerStyle }: Props) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { user } = useUser();
  const pet = user?.mainPet;
  return (
    <View style={[styles.block, containerStyle]}>
      <View style={styles.row}>
        {user && (
          <VSItem
            {...own}
            player={{ name: pet?.name, address: user.walletAddress, imageUrl: pet?.image?.thumbnailUrl }}
          />
        )}
        <View style={styles.vs}>
          <TypoText type="SUBHEAD_LITTLE_BOLD" colorType="SECONDARY">
            {t('general.KEYS.vs')}
          </TypoText>
        </View>
        <VSItem {...opponent} />
      </View>
      {alert && <AlertCard text={alert} />}
    </View>
  );
}

function VSItem({ player, title, label, hasWon = false }: Side & { player?: Player }) {
  const address = player?.address || player?.name || '?';
  return (
    <View style={side}>
      <OtherUserAvatar imageUrl={player?.imageUrl} userId={address} size={scale(100)} />
      <View style={texts}>
        <TypoText
          type="SUBHEAD_BIG_BOLD"
          colorType={hasWon ? 'ACCENT' : undefined}
          textAlign="center"
          numberOfLines={1}
          ellipsizeMode="middle"
        >
          {title ?? (player?.name || player?.address || '')}
        </TypoText>
        <TypoText type="BODY_LITTLE" textAlign="center">
          {label}
        </TypoText>
      </View>
    </View>
  );
}

const side: ViewStyle = { flex: 1, alignItems: 'center', gap: verticalScale(12) };
const texts: ViewStyle = { alignSelf: 'stretch', gap: 2 };

const createStyles = (theme: ThemeName) => {
  const { border, controlSecondary } = themePalettes[theme];
  return StyleSheet.create({
    block: { ...stylesContainerWithBorderDefault(theme), gap: verticalScale(20) },
    row: { flexDirection: 'row', justifyContent: 'space-between' },
    vs: {
      alignSelf: 'flex-start',
      marginTop: verticalScale(30),
      marginHorizontal: scale(10),
      padding: 10,
      borderWidth: 1,
      borderRadius: moderateScale(12),
      borderColor: border.primary,
      backgroundColor: controlSecondary,
    },
  });
};
