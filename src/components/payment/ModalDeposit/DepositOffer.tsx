import { useState } from 'react';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import type { Coin } from '@/utils/coins';
import { DepositButton } from './DepositButton';
import { ModalDeposit } from './ModalDeposit';

/** Lets the player deposit a coin that is short; nothing while none is. */
export function DepositOffer({ coin }: { coin?: Coin }) {
  const sheet = useVisibleHook();
  /** The sheet stays as it is when the deposit arrives. */
  const [wanted, setWanted] = useState(coin);
  const open = () => {
    setWanted(coin);
    sheet.open();
  };
  return (
    <>
      {coin && <DepositButton onPress={open} />}
      <ModalDeposit isVisible={sheet.isVisible} setIsVisible={sheet.setIsVisible} coin={wanted} />
    </>
  );
}
