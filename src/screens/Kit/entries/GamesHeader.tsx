import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { of } from 'rxjs';
import { GamesNavigation } from '@/components/games/GamesNavigation/GamesNavigation';
import { useTexts } from '@/i18n/useTexts';
import { allGamesData } from '@/providers/MysteryGamesProvider/games';

const link = new ApolloLink(() => of({ data: { zlvBalance: { available: '1234500000000000000000' } } }));
const client = new ApolloClient({ link, cache: new InMemoryCache() });

export default function GamesHeaders() {
  const { t } = useTexts();
  return (
    <ApolloProvider client={client}>
      {allGamesData.map(({ id, mainTab }) => (
        <GamesNavigation
          key={id}
          type={id}
          backIcon={mainTab && 'close'}
          buttonTitle={t('general.BUTTONS.createNewGame')}
          onPress={mainTab && mainTab !== 'WHEEL' ? () => {} : undefined}
          isOpacityBg={mainTab === 'WHEEL'}
          disabled={mainTab === 'WHEEL'}
          containerStyle={{ marginHorizontal: -20 }}
        />
      ))}
    </ApolloProvider>
  );
}
