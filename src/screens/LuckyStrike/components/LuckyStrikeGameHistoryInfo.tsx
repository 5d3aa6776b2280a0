import Results from '@assets/icons/row-results.svg';
import RoundId from '@assets/icons/row-round-id.svg';
import Tickets from '@assets/scenes/lucky-strike-tickets-1.svg';
import { View } from 'react-native';
import type { LuckyStrikeRoundResult } from '@/api/types';
import { Button } from '@/components/controls/Button/Button';
import { ICON_NAMES } from '@/components/controls/Icon/Icon';
import { LabelledRow } from '@/components/controls/LabelledRow/LabelledRow';
import { useTexts } from '@/i18n/useTexts';
import { verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useTheme } from '@/theme/ThemeProvider';

type Props = {
  result: LuckyStrikeRoundResult;
  /** How many the player had: "3 Tickets". */
  tickets: string;
  onPressTickets: () => void;
};

/** Which ticket has won a round, and which were the player's. */
export function LuckyStrikeGameHistoryInfo({ result, tickets, onPressTickets }: Props) {
  const { t } = useTexts();
  const { theme } = useTheme();
  const { title, wonTicketNumber, userTicketNumbers } = result;
  const text = 'HomeScreen.LuckyStrike.LuckyStrikeGameHistoryInfo';
  const isSingle = userTicketNumbers.length === 1;
  return (
    <View style={[stylesContainerWithBorderDefault(theme), { gap: verticalScale(16) }]}>
      <LabelledRow icon={<RoundId width={24} height={24} />} title={t(`${text}.gameType`)} value={title} />
      <LabelledRow
        icon={<Results width={24} height={24} />}
        title={t(`${text}.correctTicket`)}
        value={`#${wonTicketNumber}`}
      />
      <LabelledRow
        icon={<Tickets width={24} height={24} />}
        title={t(`${text}.${isSingle ? 'yourTicket' : 'yourTickets'}`)}
        value={
          isSingle ? (
            `#${userTicketNumbers[0]}`
          ) : (
            <Button
              type="text"
              size="md"
              title={tickets}
              iconName={ICON_NAMES.ARROW_RIGHT_SECONDARY}
              iconSize={24}
              iconDirection="right"
              debouncedPress
              onPress={onPressTickets}
              containerStyle={{ alignSelf: 'flex-end' }}
            />
          )
        }
      />
    </View>
  );
}
