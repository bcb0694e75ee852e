/*
 * Shows a player rating contest three ways: as one's own entry, as a condensed view of somebody
 * else's, and as a lineup still being drafted. The three share one fixed lineup, so differences
 * between them come from the props alone.
 */
import type { ContestEntryInfo } from '@/api/records/contests';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { longText, player, user } from '@/gallery/sampleData';
import { PlayerRatingContestDisplay } from '@/shared/contests/PlayerRatingContestDisplay';
import { PlayerRatingLineup } from '@/shared/contests/PlayerRatingLineup';

/**
 * The entries are copies of one sample player with their own names and values. Adding the slot (0,
 * 1, 2) to the player's id keeps the ids distinct; without it the three would share one.
 */
const lineup = [
  { displayName: 'Chen-Reyes', value: 6.4, multiplierDisplay: '2.0x' },
  { displayName: longText, value: 3.1, multiplierDisplay: '2.3x', multiplierBonus: 0.5 },
  { displayName: 'Exact', value: 5, multiplierDisplay: '1.6x', isExact: true, primaryDisplay: '24 pts' },
].map((fields, slot) => ({ ...player, ...fields, id: player.id + slot }));

/**
 * The lineup holds three players while lineupSize is 5, so two places are unfilled.
 */
const contestInfo: ContestEntryInfo = {
  lineup,
  info: {
    contest: { id: 1, sport: player.sport, day: '2025-03-01', additionalInfo: { lineupSize: 5 } },
    user,
    headerDisplay: 'NBA · Mar 1',
    isLocked: true,
    rankDisplayInfos: [
      { scoreDisplay: '27.93', rankDisplay: '4th of 60' },
      {
        iconName: 'trophy',
        contestTypeDisplay: 'Top half',
        rankDisplay: '2nd of 31',
        zibContestType: 'half',
      },
    ],
  },
};

/**
 * The drafting sample passes five default multipliers, one for each of its five slots, so keep
 * that list and lineupSize the same length. The selected player is taken from lineup itself, so it
 * matches by reference as well as by id.
 */
export function ContestSamples() {
  return (
    <Samples>
      <Section title="Lineups">
        <Sample label="One's own" isWide>
          <PlayerRatingContestDisplay contestInfo={contestInfo} />
        </Sample>
        <Sample label="Somebody's, condensed" isWide>
          <PlayerRatingContestDisplay contestInfo={contestInfo} isViewOnly isCondensed />
        </Sample>
        <Sample label="While drafting" isWide>
          <PlayerRatingLineup
            lineup={lineup}
            lineupSize={5}
            isConfigurable
            defaultMultipliers={[2, 1.8, 1.6, 1.4, 1.2]}
            selectedPlayer={lineup[1]}
          />
        </Sample>
      </Section>
    </Samples>
  );
}
