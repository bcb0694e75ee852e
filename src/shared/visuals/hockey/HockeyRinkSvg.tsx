/*
 * Draws a static hockey rink as SVG in a fixed 750 by 350 coordinate space, which the view box
 * scales to the container. Children paint in source order, so the white sheet comes first, the
 * lines, circles and creases go over it, and a second outline closes the drawing on top. Small
 * helpers turn columns into mirrored spots and spots into path strings. It takes no props, so memo
 * spares it renders caused by a parent.
 */
import { memo } from 'react';
import Svg, { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

const Red = '#cc3333';
const Blue = '#4466bb';

/**
 * Spread into both the filled sheet and the later outline, so the two keep one shape. At x 2 the
 * outer edge of the stroke reaches 2 + 744.5 + 2 = 748.5, just inside the view box's right edge at
 * 749.
 */
const rink = { width: 744.5, height: 343.5, rx: 103.372, ry: 92.348, strokeWidth: 4 };

/**
 * Pairs each column with an upper and a lower row, so two columns give four spots.
 */
const spotsAt = (columns: number[]) => columns.flatMap((cx) => [85.73, 260.73].map((cy) => ({ cx, cy })));

/**
 * The marks start 39 units above and below the centre, just inside the ring's radius of 39.99, and
 * run 10 outwards.
 */
const hashMarks = (x: number, y: number) => `M${x - 9} ${y - 39}v-10m18 0v10M${x - 10} ${y + 39}v10m20 0v-10`;

/** Each end's goal line and crease are one shape, fitted in by these. */
const ends = [
  'matrix(1.0038682 0 0 0.92575392 -26.307682 12.900256)',
  'matrix(-1.004709 0 0 0.91950637 776.02241 13.985769)',
];

/** A rink from above, as large as fits. */
export const HockeyRinkSvg = memo(function HockeyRinkSvg() {
  return (
    <Svg width="100%" height="100%" viewBox="-1 0 750 350">
      <G fill="none" strokeWidth={3} strokeLinecap="round" strokeLinejoin="round">
        <Rect {...rink} x={1.6} y={0.98} fill="#ffffff" stroke="#808080" />
        <Path d="M377 7.88L377.34 346" stroke={Red} strokeDasharray="9 9" />
        <Circle cx={376.74} cy={173.75} r={50} fill="#ffffff" stroke={Blue} />
        {spotsAt([319.02, 434.02]).map((spot) => (
          <Circle
            key={`${spot.cx} ${spot.cy}`}
            {...spot}
            r={5.3}
            fill={Red}
            stroke="#e24b5a"
            strokeWidth={0.5}
          />
        ))}
        <Path
          d="M287.51 3.58L287.77 343.48M466.63 3.99V343.48"
          stroke={Blue}
          strokeWidth={8}
          strokeLinecap="butt"
        />
        {spotsAt([129.84, 615.84]).map((spot) => (
          <G key={`${spot.cx} ${spot.cy}`}>
            <Ellipse {...spot} rx={40.83} ry={39.99} stroke={Red} />
            <Path d={hashMarks(spot.cx, spot.cy)} stroke={Red} />
            <Circle {...spot} r={6} fill={Red} />
          </G>
        ))}
        {ends.map((transform) => (
          <Path
            key={transform}
            transform={transform}
            d="M65.6 12.46V335.04M65.6 154.67h16.11c15.81 7 15.81 30.2 0 37.2H65.6"
            stroke={Red}
            fill="#5567b0"
            fillOpacity={0.3}
          />
        ))}
        <Path
          d="M708.59 188.64c31.7 5 31.7-35.5 .21-30.46M41 188.58c-31.7 5-31.7-35.5-.21-30.46"
          stroke={Red}
        />
        <Rect {...rink} x={2} y={2} stroke="gray" strokeOpacity={0.8} />
      </G>
    </Svg>
  );
});
