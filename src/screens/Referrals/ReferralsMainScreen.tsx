import Direct from '@assets/scenes/referrals-direct.svg';
import EnterCode from '@assets/scenes/referrals-enter-code.svg';
import Gaming from '@assets/scenes/referrals-gaming.svg';
import Indirect from '@assets/scenes/referrals-indirect.svg';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { Button } from '@/components/controls/Button/Button';
import { PromoCard } from '@/components/controls/PromoCard/PromoCard';
import { SafeAreaCurvedTabContent } from '@/components/frame/SafeAreaCurvedTabContent/SafeAreaCurvedTabContent';
import { useNavigation } from '@/hooks/useNavigation';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { toastSuccess } from '@/providers/errors/toasts';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { scale, verticalScale } from '@/theme/scaling';
import { CardBaseInfo } from './components/CardBaseInfo';
import { NavigationReferrals } from './components/NavigationReferrals';
import { ReferralModal } from './components/ReferralModal';
import { ReferralRows } from './components/ReferralRows';
import { toastAlreadyLinked } from './useReferralModal';

/** Before a link that was followed shows. */
const PAUSE = 1000;

/** What inviting others brings, and the means for it. */
export function ReferralsMainScreen({ route }: ScreenProps<typeof ROUTES.REFERRALS_INVITES>) {
  const { t } = useTexts();
  const { navigate, setParams } = useNavigation();
  const { user } = useUser();
  const entry = useVisibleHook();
  const refId = route.params?.refId;
  const isReferred = user?.isReferred;
  const direct = user?.directReferralPercentage || 0;
  const inDirect = user?.indirectReferralPercentage || 0;

  const endLink = () => setParams({ refId: null });
  const showLink = useEffectEvent(() => {
    if (!isReferred) return entry.open();
    toastAlreadyLinked();
    endLink();
  });
  useEffect(() => {
    if (!refId) return;
    const timer = setTimeout(() => showLink(), PAUSE);
    return () => clearTimeout(timer);
  }, [refId]);

  return (
    <SafeAreaCurvedTabContent>
      <ScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <NavigationReferrals currentNavigation="INVITES" />
        <BlockHeader
          title={t('referrals.header.title')}
          text={t('referrals.header.text')}
          textInfo={t('referrals.header.infoText')}
          textInfoOnPress={() => navigate(ROUTES.HOW_TO_REFERRALS, { direct, inDirect })}
        />
        {!isReferred && user?.referralUsageAvailable && (
          <PromoCard
            colors={['#63A8DA', '#E5FFE2']}
            title={t('referrals.referralCard.title')}
            text={t('referrals.referralCard.text')}
            button={t('referrals.referralCard.button')}
            onButtonPress={entry.open}
            picture={<EnterCode />}
          />
        )}
        <ReferralRows isLabelled />
        <CardBaseInfo
          title={t('referrals.direct.title', { directPercentage: direct })}
          text={t('referrals.direct.text', { directPercentage: direct })}
          icon={<Direct />}
        />
        <CardBaseInfo
          title={t('referrals.indirect.title', { inDirectPercentage: inDirect })}
          text={t('referrals.indirect.text', { inDirectPercentage: inDirect })}
          icon={<Indirect />}
        />
        <CardBaseInfo title={t('referrals.gaming.title')} text={t('referrals.gaming.text')} icon={<Gaming />} />
        <Button
          title={t('referrals.buttonShare')}
          iconName="invite"
          iconColor="onDark"
          debouncedPress
          onPress={() => navigate(ROUTES.REFERRALS_INVITE)}
        />
      </ScrollView>
      <ReferralModal
        isVisible={entry.isVisible}
        deepLinkingCode={isReferred ? undefined : refId}
        onLinkTaken={endLink}
        onClose={isApplied => {
          if (isApplied) {
            toastSuccess(
              t('referrals.referrerModal.success.toastSuccess.title'),
              t('referrals.referrerModal.success.toastSuccess.text'),
              'top',
            );
          }
          entry.close();
        }}
      />
    </SafeAreaCurvedTabContent>
  );
}

const styles = StyleSheet.create({
  content: { gap: verticalScale(16), paddingHorizontal: scale(20), paddingVertical: verticalScale(16) },
});
