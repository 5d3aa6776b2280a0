import { type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { CopyToClipboardButton } from '@/components/controls/CopyToClipboardButton/CopyToClipboardButton';
import { Icon } from '@/components/controls/Icon/Icon';
import { LabelledRow } from '@/components/controls/LabelledRow/LabelledRow';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useHaptic } from '@/hooks/useHaptic';
import { openWebsite } from '@/providers/errors/openUrlOrShowError';
import { scale } from '@/theme/scaling';

type Props = {
  Picture: ComponentType<SvgProps>;
  title: string;
  text: string;
  copyText?: string;
  /** A web site that says more. */
  link?: string;
};

/** One fact about the game, to be copied or followed. */
export function QuantumSpinInfoItem({ Picture, title, text, copyText, link }: Props) {
  const { triggerHeavy } = useHaptic();
  const value = (
    <TypoText
      type="SUBHEAD_SMALL_BOLD"
      colorType={link ? 'ACCENT' : 'PRIMARY'}
      textAlign="right"
      numberOfLines={1}
      additionalStyles={styles.text}
    >
      {text}
    </TypoText>
  );
  const follow = (to: string) => {
    void triggerHeavy();
    void openWebsite(to);
  };
  return (
    <LabelledRow
      icon={<Picture width={24} height={24} />}
      title={title}
      value={
        link ? (
          <Touchable role="link" onPress={() => follow(link)} style={styles.value}>
            {value}
            <Icon name="explore" color="accent" />
          </Touchable>
        ) : (
          <View style={styles.value}>
            {value}
            {copyText && <CopyToClipboardButton value={copyText} />}
          </View>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  value: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: scale(4) },
  text: { flexShrink: 1 },
});
