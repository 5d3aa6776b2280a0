import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { InfoIcon } from '@/components/controls/InfoIcon/InfoIcon';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { fetchCode } from '@/navigation/screenGroup';
import { waitForModal, within } from '@/utils/delays';

const FOCUS_TIME = 500;
const PATIENCE = 10_000;

/**
 * The question mark beside a fee. From an open sheet it leads to the explanation and back: the sheet would cover the
 * screen, so it closes on the way.
 */
export function useFeeInfo(
  closeSheet?: () => void,
  reopenSheet?: () => void,
  route: typeof ROUTES.HOW_TO_FEE | typeof ROUTES.HOW_COMMISSION_FEE = ROUTES.HOW_TO_FEE,
) {
  const { t } = useTexts();
  const { navigate } = useNavigation();
  const isFocused = useIsFocused();
  const [hasLeft, setHasLeft] = useState(false);

  const comeBack = useEffectEvent(() => {
    setHasLeft(false);
    reopenSheet?.();
  });
  // Also when the explanation didn't open: the screen then never loses its focus.
  useEffect(() => {
    if (!hasLeft || !isFocused) return;
    const timer = setTimeout(() => comeBack(), FOCUS_TIME);
    return () => clearTimeout(timer);
  }, [hasLeft, isFocused]);

  const leaveSheet = async () => {
    closeSheet?.();
    // It has to open before the sheet is back, or the sheet would lie over it.
    const code = Promise.resolve(fetchCode(route)).catch(() => {}); // the move tells of that
    await Promise.all([waitForModal(), within(PATIENCE, code)]);
    navigate(route);
    setHasLeft(true);
  };

  return {
    renderFeeInfoIcon: (withoutSheet = false) => (
      <InfoIcon
        about={t(route === ROUTES.HOW_TO_FEE ? 'checkout.fields.fee' : 'checkout.fields.commissionFee')}
        iconColor="secondary"
        iconSize={18}
        onPress={withoutSheet ? () => navigate(route) : leaveSheet}
      />
    ),
  };
}
