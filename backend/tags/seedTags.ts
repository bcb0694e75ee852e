import type { TagRecord } from '../../src/api/records/stats';
import { ActivityEntities, SportTypes } from '../../src/constants/SharedConstants';
import type { Play } from '../games/simulator/played';

/** Labels that people put on plays. */
const rows: { id: number; sport: SportTypes; label: string }[] = [
  { id: 1, sport: SportTypes.NBA, label: 'Posterized' },
  { id: 2, sport: SportTypes.NBA, label: 'Ankle breaker' },
  { id: 3, sport: SportTypes.NFL, label: 'One-handed catch' },
  { id: 4, sport: SportTypes.MLB, label: 'Bat flip' },
  { id: 5, sport: SportTypes.NHL, label: 'Top shelf' },
  { id: 6, sport: SportTypes.Soccer, label: 'Nutmeg' },
  { id: 7, sport: SportTypes.UFC, label: 'Slugfest' },
  { id: 8, sport: SportTypes.Golf, label: 'Pin seeker' },
  { id: 9, sport: SportTypes.NCAABB, label: 'Web gem' },
];

const toTag = (row: (typeof rows)[number]): TagRecord => ({
  ...row,
  name: row.label,
  hashTag: row.label.toLowerCase().replace(/\W/g, ''),
  type: ActivityEntities.Play,
});

export const tags = rows.map(toTag);

/** Those that a play gets by itself, in every sport. */
const earned: { id: number; label: string; fits: (play: Play) => unknown }[] = [
  { id: 101, label: 'Highlight', fits: ({ value }) => value >= 6 },
  { id: 102, label: 'On fire', fits: ({ display }) => display.isOnFire },
  { id: 103, label: 'Clutch', fits: ({ display, points }) => points > 0 && display.clock?.isClutchTime },
  {
    id: 104,
    label: 'Game tying',
    fits: (play) => play.points > 0 && play.homeTeamScore === play.awayTeamScore,
  },
  { id: 105, label: 'Blunder', fits: ({ value }) => value <= -5 },
];

export const earnedTags = (play: Play): TagRecord[] =>
  earned.filter(({ fits }) => fits(play)).map(({ id, label }) => toTag({ id, label, sport: play.sport }));
