import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { Page } from '@/components/frame/Page/Page';
import { scale, verticalScale } from '@/theme/scaling';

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
  return (
    <Page>
      {bar}
      <ScrollView contentContainerStyle={styles.content}>
        <BlockHeader type="emptyState" emptyStateIcon={picture} title={title} text={text} />
      </ScrollView>
      {children}
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: scale(20), paddingVertical: verticalScale(20) },
});
