import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GET_RANK_ME } from '@/api/documents/tasks';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { ModalShareOrSave } from '@/components/dialogs/ModalShareOrSave/ModalShareOrSave';
import { useSharePhoto } from '@/components/dialogs/ModalShareOrSave/useSharePhoto';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { getDeeplinkReferralsInvite } from '@/navigation/links';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { useRecord } from '@/providers/loaders/useRecord';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesFlex } from '@/theme/styles';
import { useTheme } from '@/theme/ThemeProvider';
import { ReferralCardBackgrounds } from './cardBackgrounds';
import { ReferralColorPicker } from './components/ReferralColorPicker';
import { ReferralRows } from './components/ReferralRows';
import { ReferralShareCard } from './components/ReferralShareCard';

/** Makes a card with which the player invites friends. */
export function ReferralsInviteUserScreen() {
  const { t } = useTexts();
  const { theme } = useTheme();
  const { user } = useUser();
  const { data, isFailed, reload } = useRecord(
    GET_RANK_ME,
    { rankingInterval: 'Month' },
    { onError: failure => errorsHandler(failure, true) },
  );
  const [background, setBackground] = useState(ReferralCardBackgrounds[0]!);
  const card = useRef<View>(null);
  const sheet = useVisibleHook();
  const { handleSaveViewShot, handleShareViewShot, renderCameraRollPermissions } = useSharePhoto();
  const tint = { backgroundColor: background.opacity };

  if (!user || !data) {
    return (
      <Page>
        <NavigationBar backIcon="close" filled={false} title={t('referrals.inviteUsersScreen.title')} />
        {isFailed ? <LoadFailed fullPage onRetry={reload} /> : <LoadingComponent containerStyles={stylesFlex()} />}
      </Page>
    );
  }
  const { mainPet, referralCode } = user;
  const code = referralCode ?? '';
  const message = `${t('referrals.inviteUsersScreen.download')} ${getDeeplinkReferralsInvite(code)}`;
  return (
    <Page>
      <NavigationBar backIcon="close" fillColor={background.opacity} title={t('referrals.inviteUsersScreen.title')} />
      <View style={[styles.upper, tint]}>
        <ScrollView
          bounces={false}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.content, !mainPet && styles.centred]}
        >
          {/* Opaque: a picture is looked at on any ground. */}
          <View ref={card} collapsable={false} style={{ backgroundColor: themePalettes[theme].background }}>
            <View style={[styles.ground, tint, !mainPet && styles.belowBadge]}>
              <ReferralShareCard
                backgroundColor={background}
                code={code}
                pet={mainPet ? { name: mainPet.name, imageUrl: mainPet.image.thumbnailUrl } : undefined}
                collectedEnergy={data.rankingMe?.totalEnergyRewarded ?? 0}
                leaderBoardPlace={Number(data.rankingMe?.rank) ? data.rankingMe?.rank : undefined}
              />
            </View>
          </View>
          <View style={styles.rows}>
            <ReferralRows />
          </View>
        </ScrollView>
      </View>
      <View style={styles.colours}>
        <ReferralColorPicker
          label={t('referrals.inviteUsersScreen.title')}
          backgrounds={ReferralCardBackgrounds}
          selectedColorID={background.id}
          handleBgColor={setBackground}
        />
      </View>
      <ButtonsBottom
        safe
        title={t('referrals.inviteUsersScreen.button')}
        iconName="share"
        iconColor="onDark"
        onPress={sheet.open}
      />
      <ModalShareOrSave
        isVisible={sheet.isVisible}
        setIsVisible={sheet.setIsVisible}
        handleSaveToCameraRoll={() => handleSaveViewShot(card)}
        handleShare={() => handleShareViewShot(card, message, 'Share')}
        renderPermissions={renderCameraRollPermissions}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  upper: { flex: 1, borderBottomLeftRadius: 40, borderBottomRightRadius: 40, overflow: 'hidden' },
  content: { flexGrow: 1, paddingBottom: verticalScale(20) },
  centred: { justifyContent: 'center' },
  ground: { paddingHorizontal: scale(32), paddingVertical: verticalScale(16) },
  belowBadge: { paddingTop: verticalScale(16 + 38) },
  rows: { alignSelf: 'center', width: '100%', maxWidth: 300, gap: verticalScale(8) },
  colours: { paddingTop: verticalScale(16) },
});
