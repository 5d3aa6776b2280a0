/*
 * Fills the space of an organisation that can't be shown: a loader while isLoading holds, and
 * otherwise a full-page failure whose retry calls the reload handed in.
 */
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { stylesFlex } from '@/theme/styles';
import type { useCharity } from '../useCharity';

type Props = Pick<ReturnType<typeof useCharity>, 'isLoading' | 'reload'>;

/** In place of an organisation that isn't known yet. */
export const OrganizationAwaited = ({ isLoading, reload }: Props) =>
  isLoading ? <LoadingComponent containerStyles={stylesFlex()} /> : <LoadFailed fullPage onRetry={reload} />;
