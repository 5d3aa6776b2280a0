/*
 * Supplies the pieces from which the wallet's explanations are put together. Guide is the page
 * with a scrolling body, blocks put a frame around related content, steps are dotted lines of
 * text, and links lead out of the app. They share one set of themed styles but no state, so a
 * caller may nest and order them freely.
 */
import Picture from '@assets/scenes/help-link.svg';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { CircleDivider } from '@/components/controls/Divider/Divider';
import { MenuItem, RightComponent } from '@/components/controls/MenuItem/MenuItem';
import { ModalPage } from '@/components/frame/ModalPage/ModalPage';
import { openUrlOrShowError } from '@/providers/errors/openUrlOrShowError';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';

/** An explanation with steps to follow. */
export function Guide({ title, children, foot }: { title: string; children: ReactNode; foot?: ReactNode }) {
  const styles = useThemedStyles(createStyles);
  // The foot is a sibling of the scroll view, so it stays in place while the content moves. safe
  // is switched off exactly when a foot is given, since the foot and not the scroll view is then
  // the last thing on the page.
  return (
    <ModalPage title={title} safe={!foot}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      {foot}
    </ModalPage>
  );
}

/** A titled part of a guide, in a frame. */
export function GuideBlock({ title, children }: { title?: string; children: ReactNode }) {
  const styles = useThemedStyles(createStyles);
  // Without a title the heading is left out entirely, and with it the gap above the frame.
  return (
    <View style={styles.block}>
      {title && (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      )}
      <View style={styles.frame}>{children}</View>
    </View>
  );
}

/**
 * One step to follow. The children are placed inside a Text, so they should be words or nested
 * Text and not blocks of layout.
 */
export function GuideStep({ children }: { children: ReactNode }) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.step}>
      <CircleDivider customStyles={styles.dot} />
      <Text style={styles.text}>{children}</Text>
    </View>
  );
}

/** Pages elsewhere that tell more. */
export function GuideLinks({ links }: { links: { id: string; text: string; uri: string }[] }) {
  // The items are returned without a wrapper, so they become direct children of whatever holds
  // them and take their spacing from it. Each id is a key and must be unique within the list.
  return links.map(({ id, text, uri }) => (
    <MenuItem
      key={id}
      haptic="medium"
      leftIcon={<Picture width={24} height={24} />}
      title={text}
      rightComponent={<RightComponent type="explore" />}
      onPress={() => openUrlOrShowError(uri)}
    />
  ));
}

const createStyles = (theme: ThemeName) => {
  const { text } = themePalettes[theme];
  // A step's row doesn't centre its items: the top margin of 9 sets the dot within the first line,
  // which is 22 high, and it stays there when the text wraps.
  return StyleSheet.create({
    content: { gap: verticalScale(24), paddingHorizontal: scale(20), paddingVertical: verticalScale(16) },
    block: { gap: verticalScale(12) },
    title: { ...font({ size: 18, height: 24, weight: '700' }), color: text.primary },
    frame: { ...stylesContainerWithBorderDefault(theme), gap: verticalScale(12) },
    step: { flexDirection: 'row' },
    dot: { marginTop: 9, marginLeft: 0, marginRight: scale(10) },
    text: { ...font({ size: 15, height: 22 }), flex: 1, color: text.secondary },
  });
};
