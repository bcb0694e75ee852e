/*
 * Draws a board of a thousand ranked users, a single floating row, two prize tables and a market's
 * outcome button in four looks. The rows, prizes and looks are built once when the module loads,
 * and rendering only passes them on. The floating row reuses the first ranked user with a
 * different amount.
 */
import { range } from 'es-toolkit';
import { StyleSheet, View } from 'react-native';
import { type LeaderboardRow, RankedLeaderboardList } from '@/features/karma/boards/RankedLeaderboardList';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { user } from '@/gallery/sampleData';
import { GamePrizeDisplay } from '@/shared/currency/GamePrizeDisplay';
import { LeaderboardUserItem } from '@/shared/leaderboards/LeaderboardUserItem';
import { PredictionMarketOutcomeDisplayButton } from '@/shared/markets/PredictionMarketOutcomeDisplayButton';

/**
 * The long name shows what a row does when its text doesn't fit.
 */
const names = ['mara', 'suffering_since_the_old_arena_was_torn_down', 'theo'];

/**
 * The end of `range` is exclusive, so ranks run from 1 to 1000.
 */
const rows = range(1, 1001).map((rank): LeaderboardRow => {
  const id = `ranked${rank}`;
  // Amounts fall as the rank grows: 48000 at rank 1, 4000 at rank 12, 48 at rank 1000. The board's
  // `userRank` and `userAmount` repeat the rank 12 figures, so change them together.
  const figures = { amount: Math.round(48_000 / rank), secondaryStat: rank % 2 ? 0 : 12 };
  // The id and name come after the spread user, so they replace its own and ids stay unique. Rank
  // 4 gives index 0, the first name again.
  return { id, type: 'user', user: { ...user, ...figures, id, rank, userName: names[(rank - 1) % 3] } };
});

/**
 * Halves at each step: 400, 200, 100, 50.
 */
const prizes = ['1st', '2nd', '3rd', '4th-10th'].map((rankDisplay, index) => ({
  rankDisplay,
  prizeAmount: 400 / 2 ** index,
}));

const outcome = { id: 1, label: 'Herons', priceLabel: '64%' };
const outcomeLooks = {
  plain: { outcome },
  'in its colour': { outcome: { ...outcome, backgroundColor: '#1d7a5f' } },
  vertical: { outcome: { ...outcome, alignVertical: true } },
  'outlined, compact': { outcome, isSecondary: true, isEmbed: true },
};

export function LeaderboardSamples() {
  return (
    <Samples>
      <View style={styles.board}>
        <RankedLeaderboardList
          items={rows}
          userRank={12}
          userAmount={4000}
          description="Karma earned this week"
        />
      </View>
      <LeaderboardUserItem
        user={{ ...rows[0].user, amount: 12.5 }}
        rankDetail="Best"
        hidePodiumDisplay
        isFloat
      />
      <Section title="Prizes">
        <Sample label="currency" isWide>
          <GamePrizeDisplay zibPrizes={prizes} zibDetail="Paid when the game ends." />
        </Sample>
        <Sample label="karma, header at the left" isWide>
          <GamePrizeDisplay zibPrizes={prizes} isKarma headerAlign="left" />
        </Sample>
      </Section>
      <Section title="A market's outcome">
        {Object.entries(outcomeLooks).map(([label, look]) => (
          <Sample key={label} label={label}>
            <PredictionMarketOutcomeDisplayButton {...look} onPress={() => {}} />
          </Sample>
        ))}
      </Section>
    </Samples>
  );
}

const styles = StyleSheet.create({ board: { height: 380 } });
