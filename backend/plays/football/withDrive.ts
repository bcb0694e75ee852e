/*
 * Gives a play from scrimmage what its own page draws: the bars of its drive, a label with their
 * totals, and the snap and replay from trackingOf. The drive is found anew from the match's plays
 * at each call, and the result is a copy, so the match's own play stays as it was.
 */
import { sumBy, takeRightWhile, takeWhile } from 'es-toolkit';
import type { DrivePlay } from '../../../src/api/records/footballPlays';
import type { Match } from '../../games/simulator/Match';
import type { Play } from '../../games/simulator/played';
import { counted } from '../../wording';
import { trackingOf } from './trackingOf';

const colors = { shown: '#FFD54F', score: '#4CD97B', gain: '#DDE7E1', loss: '#F2645A' };

/** A drive goes on over the end of a quarter, but not over that of a half. */
const possessionOf = ({ additionalInfo, period }: Play) =>
  `${additionalInfo?.possessionTeamId} ${Math.ceil(period / 2)}`;

/**
 * Plays without a down are left out first, so that they do not break a drive in two. From the
 * asked play it walks back and then forward for as long as the possession is the same. The play
 * must have a down itself, or it is not found.
 */
function driveOf({ plays }: Match, play: Play): Play[] {
  const downs = plays.filter(({ additionalInfo }) => additionalInfo?.down);
  const index = downs.findIndex(({ id }) => id === play.id);
  const isSame = (other: Play) => possessionOf(other) === possessionOf(play);
  return [...takeRightWhile(downs.slice(0, index), isSame), ...takeWhile(downs.slice(index), isSame)];
}

function barOf({ id, additionalInfo, points, display }: Play, isShown: boolean): DrivePlay {
  const { yardsToEndzone = 0, totalYardsGained: distance = 0 } = additionalInfo ?? {};
  // Points come before yards, and a play of no gain has the colour of a gain.
  const outcome = points > 0 ? colors.score : colors[distance < 0 ? 'loss' : 'gain'];
  return { id, yardsToEndzone, distance, color: isShown ? colors.shown : outcome, emojiId: display.emojiId };
}

/** For the page of a football play from scrimmage: its drive as far as it has come, its snap and its replay. */
export function withDrive(match: Match, play: Play): Play {
  // Such a play is handed back as it is, with any expandedInfo that it has.
  if (!play.additionalInfo?.down) return play;
  const playsInDrive = driveOf(match, play).map((each) => barOf(each, each.id === play.id));
  // Losses count against the drive: 12, -3 and 5 make 14.
  const yards = sumBy(playsInDrive, ({ distance }) => distance);
  const territory = play.additionalInfo.yardlineTerritory;
  return {
    ...play,
    expandedInfo: {
      ...trackingOf(match, play),
      playsInDrive,
      yardlineTerritoryTeam: [match.away.team, match.home.team].find(({ key }) => key === territory),
      driveLabel: `${counted(playsInDrive.length, 'play')}, ${counted(yards, 'yard')}`,
      opponentTeam: match.sideOf(play.opponentTeamId).team,
    },
  };
}
