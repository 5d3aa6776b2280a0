import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { usePromptTurn } from '@/hooks/useShowOnce';
import { useTexts } from '@/i18n/useTexts';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { useTheme } from '@/theme/ThemeProvider';
import { findPromotion } from './promotions';

/** Shows one promotion at each start of the app: its sheet opens by itself once, and its banner opens it once more. */
export function usePromotion(when: boolean) {
  const { t } = useTexts();
  const { theme } = useTheme();
  const { config } = useConfig();
  const isFocused = useIsFocused();
  /** Whose sheet is open: another one that takes its place opens in its own time. */
  const [shown, setShown] = useState<string>();
  const [opened, setOpened] = useState<string[]>([]);
  const [pressed, setPressed] = useState<string[]>([]);
  /** From its first moment on, the banner stays through further visits. */
  const [hasBegun, setHasBegun] = useState(false);
  if (when && !hasBegun) setHasBegun(true);

  const promotion = config && findPromotion(t, theme, config.listing);
  const id = promotion?.id;
  const isDue = usePromptTurn(when && isFocused && id !== undefined && !opened.includes(id));
  const open = useEffectEvent(() => {
    if (!id) return;
    setOpened([...opened, id]);
    setShown(id);
  });
  useEffect(() => {
    if (isDue) open();
  }, [isDue]);

  return {
    promotion,
    hasBanner: hasBegun && id !== undefined && !pressed.includes(id),
    pressBanner() {
      if (id) setPressed([...pressed, id]);
      setShown(id);
    },
    isSheetVisible: id !== undefined && shown === id,
    closeSheet: () => setShown(undefined),
  };
}
