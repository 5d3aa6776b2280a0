import { StyleSheet, View } from 'react-native';
import { MYSTERY_GAMES } from '@/api/enums';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { EmptyList } from '@/components/controls/EmptyList/EmptyList';
import { RoundsPage } from '@/components/games/RoundsPage/RoundsPage';
import { List } from '@/components/lists/List/List';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { scale, verticalScale } from '@/theme/scaling';
import { PriceCard } from './components/PriceCard';
import { Round } from './components/Round';
import { StakeModal } from './components/StakeModal';
import { useRounds } from './useRounds';

/** The rounds that can be joined, and those that run. */
export function TokenTellerMainScreen({ route }: ScreenProps<typeof ROUTES.TOKEN_TELLER_MAIN>) {
  const { t } = useTexts();
  const { rounds, choice, refresh } = useRounds(route.params?.game);
  const text = 'HomeScreen.Tokenteller.TokenTellerMainScreen';
  return (
    <RoundsPage
      type={MYSTERY_GAMES.tokenteller}
      current="main"
      button={t('HomeScreen.Tokenteller.predictPrice')}
      choice={choice}
      cards={rounds.items?.map(round => (
        <Round key={round.id} round={round} choice={choice} onStake={() => choice.choose(round)} isInSheet />
      ))}
      renderStake={round => <StakeModal round={round} onClose={rounds.reload} />}
    >
      <List
        source={rounds}
        textLoading={t('pullToRefresh.loading')}
        onRefresh={refresh}
        HeaderComponent={
          <BlockHeader title={t(`${text}.title`)} text={t(`${text}.text`)} containerStyle={styles.inset} />
        }
        renderItem={({ item }) => <Round round={item} choice={choice} onStake={() => choice.choose(item)} />}
        FooterComponent={
          rounds.items?.length ? (
            <View style={[styles.inset, styles.price]}>
              <PriceCard />
            </View>
          ) : null
        }
        EmptyComponent={
          <EmptyList
            withAnimation="cry"
            emptyTitle={t('general.errors.emptyErrorScreen.title')}
            emptyText={t('general.errors.emptyErrorScreen.text')}
          />
        }
      />
    </RoundsPage>
  );
}

const styles = StyleSheet.create({
  inset: { marginHorizontal: scale(20) },
  price: { marginVertical: verticalScale(20) },
});
