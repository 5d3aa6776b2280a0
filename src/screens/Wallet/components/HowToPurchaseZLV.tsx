/*
 * Shows a link that opens a sheet with three cards: deposit, exchanges and trade. The first two
 * open a further sheet while this one stays up, whereas trading closes it first. Each sheet has
 * its own visibility, so closing an upper one returns the player to the cards.
 */
import Deposit from '@assets/scenes/purchase-deposit.svg';
import Exchange from '@assets/scenes/purchase-exchange.svg';
import Trade from '@assets/scenes/purchase-trade.svg';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { ClickableCard } from '@/components/controls/ClickableCard/ClickableCard';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { ModalDeposit } from '@/components/payment/ModalDeposit/ModalDeposit';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { verticalScale } from '@/theme/scaling';
import { Coin } from '@/utils/coins';
import { waitForModal } from '@/utils/delays';
import { useTradeButton } from '../useTradeButton';
import { ExchangesContent } from './ExchangesContent';

/**
 * Shared by the three pictures so that they keep one size.
 */
const picture = { width: 32, height: 32 };

/** A link to the three ways to get the game's coin. */
export function HowToPurchaseZLV() {
  const { t } = useTexts();
  const ways = useVisibleHook();
  const deposit = useVisibleHook();
  const exchanges = useVisibleHook();
  // The callback closes the sheet and returns the promise of waitForModal, which lets the hook
  // hold back its next step until the sheet has had time to go.
  const { onTradePress, renderUnavailable } = useTradeButton(undefined, () => {
    ways.close();
    return waitForModal();
  });
  // as const keeps the ids as literal types, so the text keys built from them can be checked:
  // cardDeposit gives howToPurchaseZLV.cardDeposit.title. A new card therefore needs a title and a
  // text under its id.
  const cards = [
    { id: 'cardDeposit', icon: <Deposit {...picture} />, onPress: deposit.open },
    { id: 'cardExchange', icon: <Exchange {...picture} />, onPress: exchanges.open },
    { id: 'cardTrade', icon: <Trade {...picture} />, onPress: onTradePress },
  ] as const;
  // The deposit and exchange sheets are children of the first sheet, not siblings, because they
  // open on top of it while it is still visible. From each card the id is taken out as the key,
  // and the rest, icon and onPress, is spread onto the component.
  return (
    <>
      <Button
        type="text"
        size="md"
        title={t('wallet.howToPurchaseZLV')}
        iconName="question"
        iconDirection="right"
        onPress={ways.open}
        containerStyle={styles.link}
      />
      <ModalBottom
        isVisible={ways.isVisible}
        onClose={ways.close}
        modalHeight={580}
        titleText={t('howToPurchaseZLV.modalTitle')}
      >
        <View style={styles.cards}>
          {cards.map(({ id, ...card }) => (
            <ClickableCard
              key={id}
              withArrow
              debouncedPress
              title={t(`howToPurchaseZLV.${id}.title`)}
              text={t(`howToPurchaseZLV.${id}.text`)}
              {...card}
            />
          ))}
        </View>
        <ModalDeposit secondModal isVisible={deposit.isVisible} setIsVisible={deposit.setIsVisible} coin={Coin.zlv} />
        <ModalBottom
          isVisible={exchanges.isVisible}
          onClose={exchanges.close}
          modalHeight={800}
          titleText={t('howToPurchaseZLV.exchangesModalTitle')}
        >
          <ExchangesContent coin={Coin.zlv} />
        </ModalBottom>
        {renderUnavailable()}
      </ModalBottom>
    </>
  );
}

const styles = StyleSheet.create({ link: { alignSelf: 'center' }, cards: { gap: verticalScale(16) } });
