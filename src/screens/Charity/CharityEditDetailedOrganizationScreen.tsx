/*
 * Shows an organisation's details in a modal page, with a button that makes it the player's
 * choice. The id from the route is looked up through `useCharity`, and the button exists only once
 * the organisation is found, so `saveOrganization` gets a whole record and not just an id. While
 * the choice is being saved, a modal loader covers the page.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { CacheImage } from '@/components/controls/CacheImage/CacheImage';
import { Divider } from '@/components/controls/Divider/Divider';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { ModalPage } from '@/components/frame/ModalPage/ModalPage';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { Organization } from './components/Organization';
import { OrganizationAwaited } from './components/OrganizationAwaited';
import { useCharity } from './useCharity';
import { useSetCharity } from './useSetCharity';

type Props = ScreenProps<typeof ROUTES.CHARITY_EDIT_DETAILED_ORGANIZATION>;

/** An organisation that the player may choose. */
export function CharityEditDetailedOrganizationScreen({ route }: Props) {
  const { t } = useTexts();
  // The rest of the result describes the loading and is passed on to `OrganizationAwaited`.
  const { getCharityById, ...loader } = useCharity();
  const { saveOrganization, isSetCharityLoading } = useSetCharity();
  // The logo's shape is unknown until it has loaded, so it starts as a square. A picture of 400 by
  // 200 then sets 2, which makes the box half as high as it is wide and lets `contain` fill it
  // without empty bands.
  const [aspectRatio, setAspectRatio] = useState(1);
  const charity = getCharityById(route.params.charity);
  return (
    <ModalPage iconName="arrowLeft" title={t('charity.organizationDetails')}>
      {charity ? (
        <>
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
            <CacheImage
              source={charity.logoUrl}
              resizeMode="contain"
              onLoad={({ width, height }) => setAspectRatio(width / height)}
              style={[styles.logo, { aspectRatio }]}
            />
            <Organization charity={charity} />
          </ScrollView>
          <Divider />
          <ButtonsBottom safe title={t('charity.chooseOrganization')} onPress={() => saveOrganization(charity)} />
        </>
      ) : (
        <OrganizationAwaited {...loader} />
      )}
      <ModalLoader isVisible={isSetCharityLoading} text={t('charity.loadingOrganizationChange')} />
    </ModalPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: verticalScale(20), paddingHorizontal: scale(20), paddingBottom: verticalScale(20) },
  logo: { borderRadius: moderateScale(12) },
});
