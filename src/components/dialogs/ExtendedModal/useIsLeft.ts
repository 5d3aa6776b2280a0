import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { useIsPaying } from '@/providers/WalletProvider/waiting';

/** A dialog waits on its screen for a player who is led to another one. Only a payment goes along. */
export function useIsLeft(isOpen: boolean): boolean {
  const screen = useContext(NavigationContext);
  const isPaying = useIsPaying();
  const [isLeft, setIsLeft] = useState(false);
  if (isLeft && !isOpen) setIsLeft(false);

  const leave = useEffectEvent(() => setIsLeft(isOpen && !isPaying));
  useEffect(() => {
    const ends = [screen?.addListener('blur', () => leave()), screen?.addListener('focus', () => setIsLeft(false))];
    return () => ends.forEach(end => end?.());
  }, [screen]);
  return isLeft;
}
