import { StyleSheet, View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { Divider } from '@/components/controls/Divider/Divider';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { PageScroll } from '@/components/frame/PageScroll/PageScroll';
import { LinkItem } from '@/components/players/LinkItem/LinkItem';
import { COMMUNITIES, MEDIA, TELEGRAM_CHATS } from '@/components/players/LinkItem/links';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { scale, verticalScale } from '@/theme/scaling';

/** The game's own channels and chats. */
export function SocialMediaScreen() {
  const { t } = useTexts();
  const telegram = useVisibleHook();
  return (
    <Page>
      <NavigationBar filled={false} backIcon title={t('profile.socialMediaSettings.screenTitle')} />
      <PageScroll>
        {(
          [
            ['communities', COMMUNITIES],
            ['media', MEDIA],
          ] as const
        ).map(([type, items]) => (
          <View key={type}>
            {type === 'media' && <Divider customStyles={styles.line} />}
            <BlockHeader
              title={t(`profile.socialMediaSettings.${type}.title`)}
              text={t(`profile.socialMediaSettings.${type}.text`)}
              containerStyle={styles.header}
            />
            {items.map(item => (
              <LinkItem key={item.id} type={type} item={item} onTelegramPress={telegram.open} />
            ))}
          </View>
        ))}
      </PageScroll>
      <ModalBottom
        isVisible={telegram.isVisible}
        onClose={telegram.close}
        titleText={t('profile.socialMediaSettings.telegram.title')}
        modalHeight={700}
        containerStyle={styles.list}
      >
        {TELEGRAM_CHATS.map(item => (
          <LinkItem key={item.id} type="telegram" item={item} />
        ))}
      </ModalBottom>
    </Page>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: scale(20), paddingBottom: verticalScale(12) },
  line: { marginVertical: verticalScale(24) },
  list: { paddingHorizontal: 0 },
});
