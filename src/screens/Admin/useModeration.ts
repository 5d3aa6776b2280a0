/*
 * Walks a moderator through a queue of posts, one at a time. `load` fetches the next post,
 * `decide` sends the verdict on it, and the outcome either moves on through `goOn` or keeps the
 * post through `stay`. When the request itself fails, `explain` asks the server for the next post
 * to find out whether the verdict counted.
 */
import { useApolloClient } from '@apollo/client/react';
import { useRef, useState } from 'react';
import { GET_MODERATION_SOCIAL_TASK, MODERATE_SOCIAL_TASK } from '@/api/documents/admin';
import type { ResultOf, VariablesOf } from '@/api/graphql';
import { fetchRecord, mutate } from '@/api/requests';
import { usePetId } from '@/components/pets/PetIdPage/usePetId';
import { useOnOpen } from '@/hooks/useOnOpen';
import { i18n } from '@/i18n/i18n';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { toastError, toastErrorUnknown, toastSuccess } from '@/providers/errors/toasts';
import { useOnReturn } from '@/providers/loaders/useOnReturn';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { isSessionOver } from '@/utils/graphqlErrors';
import { sliceLink } from '@/utils/numbers';

/** Nothing while it isn't known. */
type Next = ResultOf<typeof GET_MODERATION_SOCIAL_TASK>['moderationSocialTask'] | undefined;

type Reason = VariablesOf<typeof MODERATE_SOCIAL_TASK>['moderatorRejectReason'];

/** The posts that wait for a moderator, one after the other. */
export function useModeration() {
  const client = useApolloClient();
  const { reloadUser } = useUser();
  const field = usePetId('admin.verify');
  // `undefined` means not known yet or failed to load, `null` means that no post is waiting. The
  // two must stay apart, because `isFailed` is built on the first.
  const [post, setPost] = useState<Next>();
  const [loading, setLoading] = useState<'page' | 'pull' | undefined>('page');
  const [isDeciding, setIsDeciding] = useState(false);
  // A ref, because two calls before the next render would both still read the old `loading` state
  // and fetch twice.
  const isLoading = useRef(false);

  /** Never shares its answer: a post that was just decided would come back. */
  const fetchNext = (): Promise<Next> =>
    fetchRecord(client, GET_MODERATION_SOCIAL_TASK, {}).then(
      ({ moderationSocialTask }) => moderationSocialTask ?? null,
      (failure: unknown) => {
        errorsHandler(failure);
        // The failure is dealt with here, so `fetchNext` doesn't reject on it and `load` gets to
        // clear its flags.
        return undefined;
      },
    );

  async function load(how: 'page' | 'pull' = 'page') {
    if (isLoading.current) return;
    isLoading.current = true;
    setLoading(how);
    setPost(await fetchNext());
    setLoading(undefined);
    isLoading.current = false;
  }
  useOnOpen(() => void load());
  const isFailed = post === undefined && !loading;
  useOnReturn(isFailed, () => void load());

  function goOn(done: 'success' | 'notFound') {
    field.setPetId('');
    toastSuccess(undefined, i18n.t(`admin.verify.messages.${done}`));
    // `load` sets `loading` before its first wait, and `decide` refuses while that is set, so the
    // old post isn't judged again while the next one is fetched.
    void load();
    void reloadUser();
  }

  function stay(message: 'error' | 'failed') {
    field.setError(i18n.t('admin.verify.messages.error'));
    toastError(undefined, i18n.t(`admin.verify.messages.${message}`));
  }

  async function explain(failure: unknown, id: string) {
    if (isSessionOver(failure)) return;
    errorsHandler(failure);
    field.setPetId('');
    // A lost answer doesn't tell whether the verdict was stored. If post 7 was judged and 7 comes
    // back, it wasn't; if 8 or `null` comes back, 7 has left the queue and the screen moves on.
    const next = await fetchNext();
    if (next === undefined || next?.id === id) stay('failed');
    else setPost(next); // the decision had counted, or another moderator's
  }

  async function decide(token: string | null, moderatorRejectReason?: Reason) {
    if (!post || loading) return;
    // Kept from before the request, so that `explain` compares with the post that was judged.
    const { id: taskId } = post;
    field.setError('');
    setIsDeciding(true);
    // A token approves the post and `null` rejects it with a reason. An answer that isn't truthy
    // counts as an error although the request went through.
    await mutate(client, MODERATE_SOCIAL_TASK, { taskId, token, moderatorRejectReason }).then(
      ({ moderateSocialTask: isDone }) => (isDone ? goOn(token ? 'success' : 'notFound') : stay('error')),
      (failure: unknown) => explain(failure, taskId),
    );
    setIsDeciding(false);
  }

  return {
    post,
    loading,
    isFailed,
    isDeciding,
    load,
    field,
    verify: () => decide(field.petId),
    scan(text: string) {
      const token = sliceLink(text);
      if (!token) return toastErrorUnknown('top');
      field.setPetId(token);
      // The token is handed over directly, since `field.petId` in this closure still has the value
      // from before `setPetId`.
      void decide(token);
    },
    reject: (reason: Reason) => decide(null, reason),
  };
}
