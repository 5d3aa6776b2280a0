import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { delay, of } from 'rxjs';
import { Button } from '@/components/controls/Button/Button';
import { GamingWalletChangeFeature } from '@/components/payment/PvpBonus/GamingWalletChangeFeature';
import { ModalPvpBonus } from '@/components/payment/PvpBonus/ModalPvpBonus';
import { ModalPvpBonusFreePet } from '@/components/payment/PvpBonus/ModalPvpBonusFreePet';
import { PvpBonusBanner } from '@/components/payment/PvpBonus/PvpBonusBanner';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { Sample } from '../Sample';

const estimatedGamesTurnover = { gamesCount: 12, zlvAmountWei: '4500000000000000000' };
const link = new ApolloLink(() => of({ data: { estimatedGamesTurnover } }).pipe(delay(1000)));
const client = new ApolloClient({ link, cache: new InMemoryCache() });

export default function PvpBonuses() {
  const { t } = useTexts();
  const bonus = useVisibleHook();
  const freePet = useVisibleHook();
  return (
    <ApolloProvider client={client}>
      <Sample name="banner" isCut>
        <PvpBonusBanner onButtonPress={bonus.open} />
      </Sample>
      <GamingWalletChangeFeature />
      <Button type="outline" title={t('general.BUTTONS.playPvpGames')} onPress={freePet.open} />
      <ModalPvpBonus isVisible={bonus.isVisible} onPress={bonus.close} onClose={bonus.close} />
      <ModalPvpBonusFreePet isVisible={freePet.isVisible} onPress={freePet.close} onClose={freePet.close} />
    </ApolloProvider>
  );
}
