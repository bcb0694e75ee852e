/** In hundredths of a pitch that lies on its long side. */
export interface Point {
  x: number;
  y: number;
}

/** Width over length. */
export const PitchRatio = 68 / 105;

/** What stays free around the lines. */
export const PitchPadding = 6;

/** The server counts towards the goal that a side attacks. Drawn from the top left, the home side attacks to the right. */
export const turned = ({ x, y }: Point, isHome: boolean): Point =>
  isHome ? { x, y: 100 - y } : { x: 100 - x, y };

/** 0 stands for no position. */
export const isPlaced = <Place extends Partial<Point>>(place?: Place | null): place is Place & Point =>
  Boolean(place?.x && place.y);
