import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BlockHeader } from '@/components/BlockHeader/BlockHeader';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesSafeArea } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = {
  bar?: ReactNode;
  picture: ReactNode;
  title: string;
  text: string;
  /** The buttons at the foot. */
  children: ReactNode;
};

/** A page that says one thing, with a picture, and leaves the player to decide. */
export function OfferPage({ bar, picture, title, text, children }: Props) {
  const themed = useThemedStyles(createStyles);
  return (
    <View style={themed.page}>
      {bar}
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <BlockHeader type="emptyState" emptyStateIcon={picture} title={title} text={text} />
      </ScrollView>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: scale(20), paddingVertical: verticalScale(20) },
});

const createStyles = (theme: Parameters<typeof stylesSafeArea>[0]) =>
  StyleSheet.create({ page: stylesSafeArea(theme) });
