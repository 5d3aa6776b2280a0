import { EmptyList } from '@/components/controls/EmptyList/EmptyList';
import { HeaderText } from '@/components/controls/HeaderText/HeaderText';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { PetIdPage } from '@/components/pets/PetIdPage/PetIdPage';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { RejectSheet } from './components/RejectSheet';
import { useModeration } from './useModeration';

/** Shows moderators one shared post after the other, until each is verified or rejected. */
export function AdminVerifyScreen() {
  const { t } = useTexts();
  const { post, loading, isFailed, isDeciding, load, field, verify, scan, reject } = useModeration();
  const sheet = useVisibleHook();
  const isShown = post && loading !== 'page';
  return (
    <PetIdPage
      texts="admin.verify"
      post={isShown ? post : undefined}
      task={
        <HeaderText
          title={t('admin.verify.subtitle')}
          text={t('admin.verify.text')}
          containerStyle={{ marginBottom: 0 }}
        />
      }
      field={field}
      isBusy={isDeciding}
      onVerify={verify}
      onScan={scan}
      onNotFound={sheet.open}
      onRefresh={() => load('pull')}
      refreshing={loading === 'pull'}
      dialogs={
        <RejectSheet
          isVisible={sheet.isVisible}
          close={sheet.close}
          onConfirm={reason => {
            sheet.close();
            void reject(reason);
          }}
        />
      }
    >
      {loading === 'page' && <LoadingComponent />}
      {isFailed && <LoadFailed onRetry={load} />}
      {post === null && !loading && (
        <EmptyList
          withAnimation="cry"
          emptyTitle={t('admin.verify.emptyTitle')}
          emptyText={t('admin.verify.emptyText')}
        />
      )}
    </PetIdPage>
  );
}
