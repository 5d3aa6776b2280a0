import { textKey } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';

/** `const rankTitle = useRankTitle()` names a rank by its slug. */
export function useRankTitle() {
  const { t } = useTexts();
  return (slug = '') => {
    const key = textKey(`ranks.list.${slug}.title`);
    return key ? t(key) : slug;
  };
}
