import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { Divider } from '@/components/controls/Divider/Divider';
import { Icon } from '@/components/controls/Icon/Icon';
import { LabelledRow } from '@/components/controls/LabelledRow/LabelledRow';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { OtherUserAvatar } from '@/components/players/OtherUserAvatar/OtherUserAvatar';
import { useTexts } from '@/i18n/useTexts';
import { toastComingSoon } from '@/providers/errors/toasts';
import { useUser } from '@/providers/UserProvider/UserProvider';
import type { ThemeName } from '@/theme/palettes';
import { verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { truncateEthAddress } from '@/utils/amounts';
import type { Standings } from '../boards';

/** Where the player stands. */
export function OwnStanding({ name, rank, figures }: Standings['own']) {
  const { t } = useTexts();
  const themed = useThemedStyles(createStyles);
  const { user } = useUser();
  return (
    <View style={themed.card}>
      <View style={styles.account}>
        <OtherUserAvatar
          imageUrl={user?.mainPet?.image.thumbnailUrl}
          userId={user?.walletAddress ?? undefined}
          size={88}
        />
        <TypoText type="BODY_LITTLE">{t('general.KEYS.yourAccount')}</TypoText>
        <TypoText type="SUBHEAD_BIG_BOLD" numberOfLines={1} ellipsizeMode="middle">
          {truncateEthAddress(name)}
        </TypoText>
        <Button
          type="text"
          size="md"
          title={t('general.BUTTONS.viewProfile')}
          debouncedPress
          onPress={() => toastComingSoon()}
          containerStyle={styles.link}
        />
      </View>
      <Divider />
      {figures.map(({ title, icon, value }) => (
        <LabelledRow key={title} icon={icon(24)} title={t(title)} value={value} />
      ))}
      <LabelledRow
        icon={<Icon name="level" size={24} />}
        title={t('general.KEYS.leaderboardPlace')}
        value={rank ?? 'N/A'}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  account: { alignItems: 'center', gap: verticalScale(4) },
  link: { alignSelf: 'center' },
});

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({ card: { ...stylesContainerWithBorderDefault(theme), gap: verticalScale(16) } });
