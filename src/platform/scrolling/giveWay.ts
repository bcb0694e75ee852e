export const SettleMs = 250;
const MaxGap = 220;

/** The farther the content is pulled, the less it gives. */
export const stretch = (distance: number) => MaxGap * (1 - 1 / (1 + (0.7 * distance) / MaxGap));

/** Opens a gap above a scroll view's content. Past React, so that a pull draws none of the rows again. */
export function giveWay({ style }: HTMLElement, gap: number, { isHeld }: { isHeld: boolean }) {
  style.transition = isHeld ? '' : `translate ${SettleMs}ms ease-out`;
  style.translate = gap ? `0 ${gap}px` : '';
}
