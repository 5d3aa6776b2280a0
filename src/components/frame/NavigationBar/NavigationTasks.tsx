import { NavigationSwitcher } from '@/components/controls/NavigationSwitcher/NavigationSwitcher';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';

export type CurrentTasks = 'ACTIVE' | 'HISTORY';

/** Between the tasks of the day and those of before. */
export function NavigationTasks({ currentNavigation }: { currentNavigation?: CurrentTasks }) {
  const { t } = useTexts();
  const { navigate } = useNavigation();
  return (
    <NavigationSwitcher
      items={[
        { id: 'ACTIVE', title: t('navigationBar.tasks.active') },
        { id: 'HISTORY', title: t('navigationBar.tasks.history') },
      ]}
      current={currentNavigation}
      onSelect={id => navigate(id === 'ACTIVE' ? ROUTES.PLAY_TASKS_ACTIVE : ROUTES.PLAY_TASKS_HISTORY)}
    />
  );
}
