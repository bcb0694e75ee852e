import type { PlayerRecord } from '@/api/records/stats';

export interface TimeThreshold {
  /** Who averages less playing time than this is warned of. */
  timeThreshold?: number;
  /** Its unit, such as "minutes". */
  timeThresholdLabel?: string;
}

const doubtfulStatuses = ['Out', 'Doubtful', 'Questionable'];

/** Why a challenge on this player might not count, if there is a reason. */
export function warningOf(
  player: PlayerRecord,
  { timeThreshold, timeThresholdLabel = 'minutes' }: TimeThreshold,
) {
  const { injuryStatus = '', seasonAverages } = player;
  const name = player.firstName || player.lastName || 'This player';
  const question = 'Are you sure you still want to send a challenge?';
  if (doubtfulStatuses.includes(injuryStatus)) {
    return {
      header: 'Player status',
      text: `${name} is listed as ${injuryStatus}. ${question} If they do not play, the challenge will not count.`,
    };
  }
  if (!timeThreshold || (seasonAverages?.timePerGame ?? 0) >= timeThreshold) return null;
  const time = `${timeThreshold} ${timeThresholdLabel}`;
  return {
    header: `Player ${timeThresholdLabel}`,
    text: `${name} is averaging under ${time} a game. ${question} If they do not play more than ${time}, the challenge will not count.`,
  };
}
