import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RATE_VERIFICATION_TASK_PET } from '@/api/documents/tasks';
import { mutate } from '@/api/requests';
import type { Pet } from '@/api/types';
import { Button } from '@/components/controls/Button/Button';
import { ICON_NAMES } from '@/components/controls/Icon/Icon';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useTexts } from '@/i18n/useTexts';
import { toastError } from '@/providers/errors/toasts';
import { verticalScale } from '@/theme/scaling';

const rates = [
  { rate: 'LIKE', icon: ICON_NAMES.LIKE, filled: ICON_NAMES.LIKE_FILL, text: 'like', count: 'likeCount' },
  {
    rate: 'DISLIKE',
    icon: ICON_NAMES.DISLIKE,
    filled: ICON_NAMES.DISLIKE_FILL,
    text: 'dislike',
    count: 'dislikeCount',
  },
] as const;

/** Lets the player say once what they think of the pet that they have found. */
export function LikeDislikeButtons({ taskId, pet }: { taskId: string; pet: Pick<Pet, 'likeCount' | 'dislikeCount'> }) {
  const { t } = useTexts();
  const client = useApolloClient();
  const [chosen, setChosen] = useState<'LIKE' | 'DISLIKE'>();
  const isCounted = Boolean(chosen || pet.likeCount || pet.dislikeCount);

  const press = (rate: 'LIKE' | 'DISLIKE') => {
    if (chosen) return toastError(t('socializeToEarn.verifyUser.verifyMatch.alreadyRate'));
    setChosen(rate);
    mutate(client, RATE_VERIFICATION_TASK_PET, { taskId, rate }).catch(failure =>
      Console.error('[RATE_VERIFICATION_SUBTASK_PET]', failure),
    );
  };
  return (
    <View style={styles.row}>
      {rates.map(({ rate, icon, filled, text, count }) => {
        const word = t(`socializeToEarn.verifyUser.verifyMatch.${text}`);
        return (
          <View key={rate} style={styles.column}>
            <Button
              type="outline"
              size="md"
              iconName={chosen === rate ? filled : icon}
              aria-label={word}
              debouncedPress
              onPress={() => press(rate)}
            />
            <TypoText type="SUBHEAD_LITTLE_SEMIBOLD" colorType="PRIMARY" textAlign="center">
              {isCounted ? (pet[count] ?? 0) + Number(chosen === rate) : word}
            </TypoText>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 20 },
  column: { alignItems: 'center', gap: verticalScale(8) },
});
