import { StyleSheet, View } from 'react-native';
import { Icon, ICON_NAMES } from '@/components/controls/Icon/Icon';
import { SelectableCard } from '@/components/controls/SelectableCard/SelectableCard';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { SocialIcons } from '@/components/players/SocialIcons/SocialIcons';
import type { SocialId } from '@/components/players/SocialIcons/socials';
import { useTexts } from '@/i18n/useTexts';
import { scale } from '@/theme/scaling';

type Props = {
  id: SocialId;
  /** The account's name; without it the row stands for the platform. */
  text?: string;
  isSelected?: boolean;
  /** The row leads to the account in place of choosing it. */
  withLink?: boolean;
  onPress: (id: SocialId) => void;
};

/** A platform or an account there, to be pressed. */
export function SocialMediaSelectItem({ id, text, isSelected = false, withLink = false, onPress }: Props) {
  const { t } = useTexts();
  return (
    <SelectableCard role={withLink ? 'link' : 'radio'} isSelected={isSelected} onPress={() => onPress(id)}>
      <View style={styles.row}>
        <SocialIcons slug={id} size={32} />
        <TypoText type="SUBHEAD_BIG_BOLD" numberOfLines={withLink ? undefined : 1} flex additionalStyles={styles.name}>
          {text ? `@${text}` : t(`profile.socialMediaSettings.media.socials.${id}`)}
        </TypoText>
        {withLink && (
          <>
            <TypoText type="SUBHEAD_SMALL_BOLD" colorType="ACCENT">
              {t('socialMediaConnect.socialPreview.view')}
            </TypoText>
            <Icon name={ICON_NAMES.EXPLORE} size={20} color="green" />
          </>
        )}
      </View>
    </SelectableCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  name: { minWidth: 0 }, // a long one breaks
});
