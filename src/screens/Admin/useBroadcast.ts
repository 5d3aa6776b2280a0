/*
 * Holds the form for a push notification in several languages and sends it. The field array is the
 * one record of which languages are chosen: `languages` is read from it, `choose` changes it, and
 * `send` turns its rows into the mutation's input.
 */
import { useApolloClient } from '@apollo/client/react';
import { useFieldArray, useForm } from 'react-hook-form';
import { SET_BROADCAST_PUSH_NOTIFICATION } from '@/api/documents/admin';
import { carryOut } from '@/api/requests';
import type { Language } from '@/i18n/i18n';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { toastSuccess } from '@/providers/errors/toasts';

/** What is sent. */
export type Broadcast = { messages: { language: Language; title: string; body: string }[] };

/** A notification for all players, with a message in each of the chosen languages. */
export function useBroadcast() {
  const client = useApolloClient();
  const { control, handleSubmit, reset, formState } = useForm<Broadcast>({
    mode: 'onTouched',
    defaultValues: { messages: [] },
  });
  const { fields, append, remove } = useFieldArray({ control, name: 'messages' });
  const languages = fields.map(({ language }) => language);

  return {
    control,
    languages,
    /** The messages of the languages that stay keep their texts and places. */
    choose(chosen: Language[]) {
      // Removal comes before appending, since the indexes belong to the rows as they stand now.
      // With rows A, B, C and a choice of C, A, D, index 1 goes and D is appended, giving A, C, D.
      remove(languages.flatMap((language, index) => (chosen.includes(language) ? [] : [index])));
      const added = chosen.filter(language => !languages.includes(language));
      append(
        added.map(language => ({ language, title: '', body: '' })),
        { shouldFocus: false },
      );
    },
    hasErrors: Boolean(formState.errors.messages),
    isSending: formState.isSubmitting,
    send: handleSubmit(({ messages }) => {
      const broadcastInput = {
        messages: messages.map(message => ({ ...message, language: message.language.toUpperCase() })),
      };
      // The promise is returned so that `isSubmitting` lasts until the answer. Only success resets
      // the form; after a failure the texts stay for another try.
      return carryOut(client, SET_BROADCAST_PUSH_NOTIFICATION, { broadcastInput }).then(
        () => {
          reset();
          toastSuccess();
        },
        (failure: unknown) => errorsHandler(failure, true),
      );
    }),
  };
}
