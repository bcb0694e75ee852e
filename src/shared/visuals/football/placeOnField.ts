import type { DrivePlay } from '@/api/records/footballPlays';
import type { PlayAdditionalInfo } from '@/api/records/playDetails';

const Markers = 11;

/** Kick-offs and the like have no down. */
export const isFromScrimmage = ({ down, distanceToGo, yardsToEndzone }: PlayAdditionalInfo) =>
  Boolean(down && distanceToGo && yardsToEndzone);

/** A play's bar on a strip whose goal lines lie in the middle of its first and last marker. */
export function placeOnField(info: PlayAdditionalInfo, stripWidth: number) {
  const toEndzone = info.yardsToEndzone ?? 0;
  const gained = Math.min(info.totalYardsGained ?? 0, toEndzone);
  const hashWidth = Math.floor(stripWidth / Markers);
  const lengthOf = (yards: number) => (yards * Math.floor(stripWidth - hashWidth)) / 100;
  const scrimmage = lengthOf(Math.max(100 - toEndzone, 0)) + hashWidth / 2;
  const width = Math.floor(lengthOf(Math.abs(gained)));
  const isLoss = gained < 0;
  return { hashWidth, width, isLoss, left: Math.floor(isLoss ? scrimmage - width : scrimmage) };
}

/** A play's bar in its drive, from the left goal line. A loss ends at the line of scrimmage. */
export function placeInDrive({ yardsToEndzone, distance }: DrivePlay, fieldWidth: number) {
  const start = yardsToEndzone - Math.min(distance, 0);
  return {
    left: Math.max(Math.round(fieldWidth * (1 - start / 100)), 0),
    width: Math.max(Math.round((fieldWidth * Math.abs(distance)) / 100), 4),
  };
}
