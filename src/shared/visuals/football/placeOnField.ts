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
