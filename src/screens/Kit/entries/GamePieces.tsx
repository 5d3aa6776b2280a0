/*
 * Lays out the small parts that game screens are made of: amounts by status, a round card, a
 * countdown, pool figures, player rows and tabs. The values are fixed samples, while names,
 * colours and tab settings come from the shared list of games. One stats array feeds two rows of
 * figures, one on a coloured ground and one on a light one. The screen has no state of its own,
 * and its press handlers do nothing.
 */
import { View } from 'react-native';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { StatusIcon } from '@/components/controls/StatusIcon/StatusIcon';
import { DecorativeTag } from '@/components/games/DecorativeTag/DecorativeTag';
import { GameAmount } from '@/components/games/GameAmount/GameAmount';
import { GameRow } from '@/components/games/GameRow/GameRow';
import { GamesStatsRow } from '@/components/games/GamesStatsInfoCard/GamesStatsInfoCard';
import { usePool } from '@/components/games/GamesStatsInfoCard/usePool';
import { GameTabs } from '@/components/games/GameTabs/GameTabs';
import { ParticipantsStats } from '@/components/games/ParticipantsStats/ParticipantsStats';
import { RoundCard } from '@/components/games/RoundCard/RoundCard';
import { RoundTimer } from '@/components/games/RoundTimer/RoundTimer';
import { useTexts } from '@/i18n/useTexts';
import { allGamesData } from '@/providers/MysteryGamesProvider/games';
import { Sample } from '../Sample';

/**
 * Writes a whole number of tokens as a string with 18 zeros after it, so 25 becomes 25 followed by
 * 18 zeros. Working on text avoids the rounding a JavaScript number would suffer at this size. It
 * suits whole numbers only: 1.5 would give 1.5 followed by zeros, which is not an integer.
 */
const wei = (tokens: number) => `${tokens}${'0'.repeat(18)}`;
/**
 * Computed once when the module loads, so re-rendering does not restart the countdown. 249 000 ms
 * is 4 minutes 9 seconds, the same time as the 00:04:09 tag on the round card. Opening the screen
 * later shows less time left.
 */
const end = new Date(Date.now() + 249_000).toISOString();

/**
 * The round sample takes slice(3, 4), that is the fourth game alone, and draws nothing if there
 * are fewer than four. The countdown reads the colour of the first game, so the list must not be
 * empty. Tabs are drawn just for games with a history, and those whose main tab is 'WHEEL' get the
 * header form.
 */
export default function GamePieces() {
  const { t, getDeclination } = useTexts();
  // usePool is a hook called while the array is built, so this must stay unconditional and at the
  // top level of the component. The title comes after the spread and therefore replaces any title
  // in the hook's result.
  const stats = [
    { ...usePool(wei(1500)), title: t('HomeScreen.GamesFeatures.prizePool') },
    { icon: <StatusIcon slug="PENDING" />, amount: '12/50', title: t('HomeScreen.LuckyStrike.keys.participants') },
  ];
  return (
    <>
      <Sample name="amounts" row>
        {['Won', 'Lost', 'WaitingForResults', 'Draw'].map(status => (
          <GameAmount key={status} amount="12.3456" status={status} />
        ))}
      </Sample>
      <Sample name="a round">
        {allGamesData.slice(3, 4).map(({ id, color }) => (
          <RoundCard
            key={id}
            title={t(`HomeScreen.GamesBlock.games.${id}.title`)}
            text={t(`HomeScreen.GamesBlock.games.${id}.text`)}
            backgroundColor={color}
            tags={
              <>
                <DecorativeTag icon={<StatusIcon slug="PENDING" />} title="00:04:09" />
                <DecorativeTag icon={<CoinIcon slug="VZLV" size={20} />} title="1.25K" />
                <DecorativeTag icon={<StatusIcon slug="CONFIRMED" />} title="50/50" filled onPress={() => {}} />
              </>
            }
            stake={{ title: t('HomeScreen.LuckyStrike.purchaseTicket'), onPress: () => {} }}
            view={{ title: `3 ${getDeclination(3, 'Ticket')}`, onPress: () => {} }}
          />
        ))}
      </Sample>
      <Sample name="a round's countdown">
        <View style={{ padding: 12, backgroundColor: allGamesData[0]!.color }}>
          <RoundTimer
            title={t('HomeScreen.LuckyStrike.LuckyStrikeTimerBlock.title')}
            text={t('HomeScreen.LuckyStrike.LuckyStrikeTimerBlock.text')}
            date={end}
            onEndOfTime={() => {}}
          />
          <GamesStatsRow cards={stats} containerStyle={{ marginTop: 12 }} />
        </View>
      </Sample>
      <Sample name="figures">
        <GamesStatsRow cards={stats} onLight />
        <ParticipantsStats poolWei={wei(1500)} count="12/50" />
      </Sample>
      <Sample name="players" isCut>
        <GameRow
          player={{ name: '0x70997970C51812dc3A010C7d01b50e0d17dc79C8' }}
          text={`${t('general.KEYS.winner')} · 1 ${getDeclination(1, 'Ticket')}`}
          amountWei={wei(120)}
          status="Won"
          onPress={() => {}}
        />
      </Sample>
      <Sample name="">
        <GameRow player={{ name: 'Miso' }} text={`5 ${getDeclination(5, 'Ticket')}`} amountWei={wei(25)} />
      </Sample>
      <Sample name="tabs">
        {allGamesData
          .filter(({ history }) => history)
          .map(({ id, mainTab }) => (
            <GameTabs key={id} type={id} current="main" isInHeader={mainTab === 'WHEEL'} />
          ))}
      </Sample>
    </>
  );
}
