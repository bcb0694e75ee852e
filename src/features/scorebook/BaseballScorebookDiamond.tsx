/*
 * Draws the diamond as an SVG, with coloured lines over the legs a runner covered and a dot where
 * one was placed. The colour rule is a separate pure function, and a leg for which it returns null
 * gets no line. Drawing goes from outline to legs to dot, so the later shapes lie on top.
 */
import Svg, { Circle, Line, Polygon } from 'react-native-svg';
import type { PlateAppearanceCell } from '@/api/records/scorebook';
import { Paper } from './paper';

type Way = Pick<PlateAppearanceCell, 'reachedBase' | 'maxBase' | 'startBase'>;

interface BaseballScorebookDiamondProps extends Way {
  size: number;
  didScore?: boolean;
  scoredFill: string;
}

/** Ink for the bases gained on the play itself, pencil for those gained later. Leg 1 leads to first base. */
export function colorForLeg(leg: number, { reachedBase = 0, maxBase = 0, startBase = 0 }: Way) {
  // Legs up to the starting base were not run, so they stay undrawn.
  if (leg <= startBase) return null;
  // A placed runner has no reachedBase to go by, so all later legs are ink: start 2 and furthest 3
  // inks leg 3 alone.
  if (leg <= (startBase > 0 ? maxBase : reachedBase)) return Paper.ink;
  // With reachedBase 1 and maxBase 4, leg 1 is ink and legs 2 to 4 are pencil.
  return leg <= maxBase ? Paper.pencil : null;
}

/** A runner's way around the bases. */
export function BaseballScorebookDiamond({
  size,
  didScore,
  scoredFill,
  ...way
}: BaseballScorebookDiamondProps) {
  // The inset of 5 leaves room inside the square for the thick round-capped lines and the dot. At
  // size 40 the corners are (20, 35), (35, 20), (20, 5) and (5, 20).
  const [near, middle, far] = [5, size / 2, size - 5];
  /** Home, first, second, third. */
  const corners = [
    [middle, far],
    [far, middle],
    [middle, near],
    [near, middle],
  ];
  // Base numbers match the corner indexes, so startBase 2 puts the dot on second. Zero or
  // undefined means that no runner was placed.
  const start = way.startBase ? corners[way.startBase] : undefined;
  const renderLeg = (leg: number) => {
    const color = colorForLeg(leg, way);
    // A leg runs from the corner before it to its own. The remainder closes the loop: leg 4 goes
    // from corner 3 to corner 0, which is home.
    const [[x1, y1], [x2, y2]] = [corners[leg - 1], corners[leg % 4]];
    return (
      color && (
        <Line
          key={leg}
          x1={x1}
          y1={y1}
          x2={x2}
          y2={y2}
          stroke={color}
          strokeWidth={2.5}
          strokeLinecap="round"
        />
      )
    );
  };
  return (
    <Svg aria-hidden width={size} height={size}>
      <Polygon
        points={corners.join(' ')}
        fill={didScore ? scoredFill : 'none'}
        stroke={Paper.brown}
        strokeOpacity={0.5}
      />
      {[1, 2, 3, 4].map(renderLeg)}
      {start && <Circle cx={start[0]} cy={start[1]} r={3} fill={Paper.ink} />}
    </Svg>
  );
}
