import Picture from '@assets/scenes/games-create-welcome.svg';
import Termination from '@assets/scenes/marketplace-termination.svg';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { CardFeatureInfo } from '@/components/controls/CardFeatureInfo/CardFeatureInfo';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { scale, verticalScale } from '@/theme/scaling';
import type { Duel } from './duel';
import { StakeLimits } from './StakeLimits';
import { useDuelRules } from './useDuelRules';

/** What it means to offer a game to others. */
export function DuelOfferScreen({ duel }: { duel: Duel }) {
  const { t } = useTexts();
  const { replace } = useNavigation();
  const { rules } = useDuelRules(duel);
  return (
    <Page>
      <NavigationBar
        filled={false}
        backIcon="leftArrow"
        needTail={false}
        title={t('HomeScreen.GamesCreateWelcome.screenTitle', {
          game: t(`HomeScreen.GamesBlock.games.${duel.id}.title`),
        })}
      />
      <ScrollView contentContainerStyle={styles.page}>
        <View>
          <BlockHeader
            type="emptyState"
            emptyStateIcon={<Picture />}
            title={t('HomeScreen.GamesCreateWelcome.title')}
            text={t('HomeScreen.GamesCreateWelcome.text')}
          />
        </View>
        <StakeLimits rules={rules} />
        <CardFeatureInfo
          icon={<Termination />}
          title={t('HomeScreen.GameTermination.title', { days: rules?.days || 7 })}
          text={t('HomeScreen.GameTermination.text')}
          warningText={t('HomeScreen.GameTermination.alert')}
        />
      </ScrollView>
      <ButtonsBottom safe title={t('general.BUTTONS.continue')} onPress={() => replace(duel.routes.create)} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: verticalScale(12), paddingHorizontal: scale(20), paddingVertical: verticalScale(20) },
});
