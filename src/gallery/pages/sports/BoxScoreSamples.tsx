/*
 * Shows box score lines for a player and a team, and a shot chart. The stat values are wrapped in
 * models once, when the module loads, and the components read from those. One list of values
 * serves both the player who played and the team.
 */
import { range } from 'es-toolkit';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { emojiId, player, team } from '@/gallery/sampleData';
import { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import { TeamBoxScoreModel } from '@/models/sports/TeamBoxScoreModel';
import { GamePlayerBoxScore } from '@/shared/boxScores/GamePlayerBoxScore';
import { GameTeamBoxScore } from '@/shared/boxScores/GameTeamBoxScore';
import { ShotChart } from '@/shared/visuals/basketball/ShotChart';

/**
 * Mixes numbers with a ready-made string, and includes a negative value marked as coloured.
 */
const statValues = [
  { type: 'pts', label: 'PTS', value: 31 },
  { type: 'fg', label: 'FG', value: '12/19', secondaryValue: '63%', size: 'xl' },
  { type: 'plusMinus', label: '+/-', value: -4, colored: true },
] as const;
const line = { id: 1, sport: team.sport, player };
const played = new PlayerBoxScoreModel({ ...line, statValues });
/**
 * This player and the next both did not play; just this one has an injury text to explain it.
 */
const injured = new PlayerBoxScoreModel({ ...line, injuryDisplay: 'Out · Knee', didNotPlay: true });
const waiting = new PlayerBoxScoreModel({ ...line, didNotPlay: true });
const together = new TeamBoxScoreModel({ id: 1, sport: team.sport, statValues });

/**
 * Remainders spread the shots without randomness, so the chart looks the same each time. Shot 4
 * lands at x = 4 + 28 % 28 = 4 and y = 8 + 148 % 84 = 72. Ids divisible by 3 are misses, which
 * makes 6 misses and 10 makes. Shot 14 carries the emoji, and shot 4, a make, is the highlighted
 * one.
 */
const shots = range(16).map((id) => ({
  id,
  teamId: team.id,
  period: 1,
  isMadeShot: id % 3 > 0,
  x: 4 + ((id * 7) % 28),
  y: 8 + ((id * 37) % 84),
  value: id / 2,
  emojiId: id === 14 ? emojiId : undefined,
}));

export function BoxScoreSamples() {
  return (
    <Samples>
      <Section title="Lines">
        <Sample label="A player">
          <GamePlayerBoxScore playerBoxScore={played} />
        </Sample>
        <Sample label="Injured">
          <GamePlayerBoxScore playerBoxScore={injured} />
        </Sample>
        <Sample label="On the bench">
          <GamePlayerBoxScore playerBoxScore={waiting} isInProgress />
        </Sample>
        <Sample label="A team">
          <GameTeamBoxScore teamBoxScore={together} />
        </Sample>
      </Section>
      <Section title="Shots">
        <Sample label="With a highlight">
          <ShotChart shots={shots} shotHighlight={shots[4]} showMakes showMisses />
        </Sample>
      </Section>
    </Samples>
  );
}
