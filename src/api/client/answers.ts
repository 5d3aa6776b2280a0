import { ApolloLink } from '@apollo/client/link';
import { tap } from 'rxjs';
import { isCritical, setFlags, setIsFailed } from './flags';

/** Answers with data lower the flags that earlier failures raised. */
export const answers = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    tap(({ data }) => {
      if (!data) return;
      const { operationName } = operation;
      if (isCritical(operationName)) setIsFailed(operationName, false);
      if (operationName === 'GameMaintenance' && data.config?.isGameMaintenance === false)
        setFlags({ isGameMaintenance: false });
      // Full maintenance may let some players in: with a session, only the player's own answer counts.
      const hasSession = Boolean(operation.getContext().headers?.authorization);
      const isOver = operationName === 'Me' || (!hasSession && data.config?.isFullMaintenance === false);
      if (isOver) setFlags({ isFullMaintenance: false });
    }),
  ),
);
