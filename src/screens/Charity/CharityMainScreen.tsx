/*
 * Builds the main charity page from the user's record and the list of charities. The share and the
 * selected organisation come from the user, the carousel from `useCharity`, and each part appears
 * when its own data is there. The edit screens open from here and change the user's choice
 * elsewhere, so the user is reloaded on every focus. Saving a new share goes through
 * `savePercents`, with a modal loader over the page meanwhile.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { Carousel } from '@/components/controls/Carousel/Carousel';
import { Divider } from '@/components/controls/Divider/Divider';
import { Placeholder } from '@/components/controls/Placeholder/Placeholder';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { SafeAreaCurvedTabContent } from '@/components/frame/SafeAreaCurvedTabContent/SafeAreaCurvedTabContent';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { scale, verticalScale } from '@/theme/scaling';
import { CharityPercent } from './components/CharityPercent';
import { OrganizationCard } from './components/OrganizationCard';
import { SectionRow } from './components/SectionRow';
import { useCharity } from './useCharity';
import { useSetCharity } from './useSetCharity';

/**
 * Shared by the placeholder and the carousel, so that the page doesn't jump when the charities
 * arrive.
 */
const CAROUSEL_HEIGHT = 430;

/** To whom the player gives, how much, and to whom else it could be. */
export function CharityMainScreen() {
  const { t } = useTexts();
  const { navigate } = useNavigation();
  // The carousel is as wide as the window, and its items are narrower by `scale(40)`: the two side
  // margins of `scale(20)` that the other blocks have. The item in the middle thus lines up with
  // them.
  const { windowWidth } = useDimensions();
  const { user, reloadUser } = useUser();
  // The list has three states on the page: `isFailed` shows the retry, neither charities nor
  // failure shows the placeholder, and charities show the carousel.
  const { charities, isFailed, reload } = useCharity();
  const { savePercents, isSetCharityLoading } = useSetCharity();
  // Undefined until the user is known. The card is chosen with a ternary and not with `&&`,
  // because a share of 0 would otherwise be rendered as a bare number outside a text, which React
  // Native doesn't allow.
  const percents = user?.charityDonationPercentage;
  useOnFocus(() => void reloadUser());

  return (
    <SafeAreaCurvedTabContent>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <BlockHeader
          title={t('charity.title')}
          text={t('charity.description')}
          textInfo={t('charity.howItWorks')}
          textInfoOnPress={() => navigate(ROUTES.HOW_TO_CHARITY)}
          containerStyle={styles.header}
        />
        {percents ? (
          <View style={styles.block}>
            <CharityPercent defaultPercents={percents} onSave={savePercents} />
          </View>
        ) : null}
        <View style={styles.block}>
          <SectionRow
            title={t('charity.selectedOrganization')}
            button={t('charity.edit')}
            onPress={() => navigate(ROUTES.CHARITY_EDIT_SELECTED_ORGANIZATION)}
          />
          {user?.charity && <OrganizationCard charity={user.charity} />}
        </View>
        <Divider customStyles={styles.line} />
        <View style={styles.block}>
          <SectionRow
            title={t('charity.organizations')}
            button={t('charity.viewAll')}
            onPress={() => navigate(ROUTES.CHARITY_ORGANIZATIONS)}
          />
          {isFailed && <LoadFailed onRetry={reload} />}
          {!charities && !isFailed && <Placeholder height={CAROUSEL_HEIGHT} />}
        </View>
        {charities && (
          <Carousel
            data={charities}
            renderItem={charity => <OrganizationCard charity={charity} />}
            sliderWidth={windowWidth}
            itemWidth={windowWidth - scale(40)}
            height={CAROUSEL_HEIGHT}
            inactiveSlideOpacity={0.3}
            inactiveSlideScale={0.925}
          />
        )}
      </ScrollView>
      <ModalLoader isVisible={isSetCharityLoading} text={t('charity.loadingPercentage')} />
    </SafeAreaCurvedTabContent>
  );
}

/**
 * The side margins sit on the blocks and not on the scrolled content, since the carousel must
 * reach both edges of the window.
 */
const styles = StyleSheet.create({
  content: { gap: verticalScale(20), paddingVertical: verticalScale(20) },
  header: { marginHorizontal: scale(20) },
  block: { gap: verticalScale(12), marginHorizontal: scale(20) },
  line: { height: 0.5, marginHorizontal: scale(20) },
});
