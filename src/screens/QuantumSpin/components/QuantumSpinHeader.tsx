import { MYSTERY_GAMES } from '@/api/enums';
import { GamesNavigation } from '@/components/games/GamesNavigation/GamesNavigation';
import { GameTabs } from '@/components/games/GameTabs/GameTabs';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnFocus } from '@/hooks/useOnFocus';
import { verticalScale } from '@/theme/scaling';

type Props = { current: 'main' | 'history'; disabled?: boolean };

/** The top of both tabs. Only its cross leaves them. */
export function QuantumSpinHeader({ current, disabled }: Props) {
  const type = MYSTERY_GAMES.quantumSpin;
  const { blockHardwareBack } = useNavigation();
  useOnFocus(blockHardwareBack);
  return (
    <GamesNavigation
      type={type}
      backIcon="close"
      isOpacityBg
      disabled={disabled}
      containerStyle={current === 'history' && { marginBottom: verticalScale(20) }}
      buttonComponent={<GameTabs type={type} current={current} isInHeader disabled={disabled} />}
    />
  );
}
