/*
 * Shows a single fact about an organisation as a labelled row. With a `linkType` the value becomes
 * a link: a press looks up the way to open it in `ways`, and a long press copies it and shows a
 * tooltip for a second. Without one it is plain text, and without a value there is no row.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { LabelledRow } from '@/components/controls/LabelledRow/LabelledRow';
import { Tooltip } from '@/components/controls/Tooltip/Tooltip';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { SOCIAL_BASE_LINKS } from '@/components/players/SocialIcons/socials';
import { useHaptic } from '@/hooks/useHaptic';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { clipboard } from '@/platform/clipboard';
import { writeMail } from '@/platform/mail';
import { openWebsite, tellUnopened } from '@/providers/errors/openUrlOrShowError';

/** How to follow what an organisation has written down. */
const ways = {
  web: openWebsite,
  // If no mail can be written, the player is told so with the address as a `mailto:` link.
  email: (to: string) => writeMail({ to }).catch(() => tellUnopened(`mailto:${to}`)),
  // The value is only the account's name, so it is put behind the base link of the network.
  instagram: (name: string) => openWebsite(SOCIAL_BASE_LINKS.INSTAGRAM + name),
  twitter: (name: string) => openWebsite(SOCIAL_BASE_LINKS.TWITTER + name),
};

/**
 * The kinds of link are the keys of `ways`, so a new entry there is accepted here as well.
 */
type Props = { image: ReactNode; title: string; info?: string | null; linkType?: keyof typeof ways };

/** One thing that is known of an organisation. A link is followed by a press, and copied by a long one. */
export function InfoRow({ image, title, info, linkType }: Props) {
  const { t } = useTexts();
  const { triggerHeavy } = useHaptic();
  const confirmation = useVisibleHook();
  // An empty string counts as missing, like null. The returns come after the hooks, because React
  // needs the same hooks in the same order on each render.
  if (!info) return null;
  if (!linkType) return <LabelledRow icon={image} title={title} value={info} />;

  const copy = async () => {
    await triggerHeavy();
    // The tooltip opens only once the clipboard has taken the text, so it doesn't confirm a copy
    // that was refused.
    clipboard.write(info).then(confirmation.open, () => Console.error('[Clipboard] refused'));
  };
  return (
    <LabelledRow
      icon={image}
      title={title}
      value={
        <Tooltip
          isVisible={confirmation.isVisible}
          onClose={confirmation.close}
          text={t('general.copiedToClipboard')}
          timeout={1000}
        >
          <Touchable
            role="link"
            hitSlop={8}
            onPress={() => ways[linkType](info)}
            onLongPress={copy}
            style={styles.place}
          >
            <TypoText type="SUBHEAD_MEDIUM_SEMIBOLD" numberOfLines={1} additionalStyles={styles.link}>
              {info}
            </TypoText>
          </Touchable>
        </Tooltip>
      }
    />
  );
}

/**
 * The pressable part is only as wide as its text and sits at the right; `maxWidth` keeps a long
 * link within the row, where it is cut to one line.
 */
const styles = StyleSheet.create({
  place: { alignSelf: 'flex-end', maxWidth: '100%' },
  link: { textDecorationLine: 'underline' },
});
