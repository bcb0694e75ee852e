/*
 * Builds the metals, light colours and SVG patterns that drawCardArt layers into cards and passes.
 * A pattern gets a Canvas and returns markup in that canvas's units, mostly from points that
 * `around` places about the middle and `through` joins into closed paths. Ember and amethyst also
 * draw from the canvas's random source, which the sparkles use afterwards, so the number and order
 * of draws are part of the picture. The order of entries in `finishes` matters too: a key that
 * names no rarity is hashed to a position in that list.
 */
import { range } from 'es-toolkit';
import type { Random } from '../../Random';
import { fill, stroke } from '../svg';

/** The area to cover, and the point that the pattern is about. */
export interface Canvas {
  width: number;
  height: number;
  /**
   * The ground's radial light is centred on this same point, so moving it moves the light and the
   * pattern together.
   */
  x: number;
  y: number;
  /**
   * Seeded from the picture's key by the caller, so the same key repeats the same draws.
   */
  random: Random;
}

/** What a rarity is made of. The rarer, the richer. */
export interface Finish {
  /** From the middle of the light to the far corners. */
  ground: readonly [glow: string, body: string, shade: string];
  /** The frame's metal, from its highlight to its shadow. */
  metal: readonly [light: string, tone: string, dark: string];
  /**
   * Shapes may run past the canvas, as ember's shards do with their radius of 260.
   */
  pattern(canvas: Canvas): string;
  /**
   * Card backgrounds use half of this, so an even number keeps their count whole.
   */
  sparkles: number;
}

type Point = readonly [x: number, y: number];

/**
 * One decimal keeps the markup short. The path is closed, so two points give a line out and back.
 */
const through = (points: readonly Point[]) =>
  `M${points.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}z`;

/**
 * A turn is a share of the full circle, clockwise from the top: 0 is straight up and 0.25 lies
 * `radius` to the right. Values below 0 or above 1 simply wrap.
 */
const around = ({ x, y }: Canvas, turn: number, radius: number): Point => [
  x + radius * Math.sin(turn * 2 * Math.PI),
  y - radius * Math.cos(turn * 2 * Math.PI),
];

/** A closed line around the middle, whose distance from it depends on the angle. */
const loop = (canvas: Canvas, steps: number, radiusAt: (angle: number) => number) =>
  through(range(steps).map((step) => around(canvas, step / steps, radiusAt((step / steps) * 2 * Math.PI))));

/**
 * Opacity on the group applies to the contents as a whole, so lines that cross inside it do not
 * add up to brighter spots.
 */
const faded = (opacity: number, contents: string) => `<g opacity="${opacity}">${contents}</g>`;

/** Brushed steel, with the lines of a court. */
function steel(canvas: Canvas): string {
  const { width, height, x, y } = canvas;
  // The lines lean right by the full height, so they must start that far left of the canvas: the
  // first one ends exactly in the top left corner.
  const brush = range(-height, width, 5).map((left) => `M${left} ${height}l${height} ${-height}`);
  const circle = (radius: number, middle = x) => `<circle cx="${middle}" cy="${y}" r="${radius}"/>`;
  // The side circles stand two radii away, so their near edges come to 78 from the middle and stay
  // clear of the ring at 56.
  const court = [circle(50), circle(56), circle(78, x - 156), circle(78, x + 156)].join('');
  return (
    faded(0.08, stroke(brush.join(''), '#fff', 1)) +
    fill(`M${width * 0.55} 0h46L${width * 0.55 - height + 46} ${height}h-46z`, '#fff', 0.06) +
    `<g fill="none" stroke="#dbe7f5" opacity=".3">${court}</g>`
  );
}

/** The rings of a polished green stone. */
function malachite(canvas: Canvas): string {
  const ring = (index: number) =>
    loop(canvas, 60, (angle) => {
      // Whole multiples of the angle let each ring close without a jump. The index shifts the two
      // waves in opposite directions, so the shape drifts from ring to ring. Together they change
      // the radius by 15% at most.
      const ripple = 0.1 * Math.sin(3 * angle + index * 0.28) + 0.05 * Math.sin(5 * angle - index * 0.4);
      return (24 + index * 9.5) * (1 + ripple) * (1 + 0.16 * Math.sin(angle) ** 2);
    });
  // Rings 1, 4, 7 and so on become broad, faint bands, with two thin lines between one band and
  // the next.
  return range(23)
    .map((index) =>
      index % 3 === 1
        ? faded(0.13, stroke(ring(index), '#8dffc9', 8))
        : faded(0.36, stroke(ring(index), '#8dffc9', 0.7)),
    )
    .join('');
}

/** A blast: shards of fire, and the sparks that fly from it. */
function ember(canvas: Canvas): string {
  const { random } = canvas;
  const shards = range(44).map((index) => {
    // Each shard stays within its own 44th of the circle, moved by up to 0.8 of that slot, so the
    // blast looks uneven but has no large gaps.
    const turn = (index + random.between(0, 8) / 10) / 44;
    // Half the shard's width at its base, as a share of a turn. At 0.014 a shard spans 0.028, more
    // than a slot's 0.023, so wide ones overlap their neighbours.
    const spread = random.between(3, 14) / 1000;
    const tip = around(canvas, turn, random.between(18, 62));
    const outline = through([tip, around(canvas, turn - spread, 260), around(canvas, turn + spread, 260)]);
    return fill(
      outline,
      random.pick(['#ffd27a', '#ff8a2a', '#ff4d1c', '#2b0700']),
      random.between(16, 42) / 100,
    );
  });
  const sparks = range(46).map(() => {
    const [turn, radius] = [random.between(0, 999) / 1000, random.between(44, 200)];
    // Both points share one angle, so the spark is a short dash pointing away from the middle.
    const flight = through([
      around(canvas, turn, radius),
      around(canvas, turn, radius + random.between(1, 7)),
    ]);
    return faded(random.between(4, 9) / 10, stroke(flight, '#ffe2a8', random.between(6, 13) / 10));
  });
  return [...shards, ...sparks].join('');
}

/** A cut crystal, whose facets catch different lights. */
function amethyst({ width, height, random }: Canvas): string {
  const side = 34;
  // Corners 34 apart can approach each other by 22 at most, which leaves 12, so neighbours in a
  // row or column keep their order.
  const shift = () => random.between(-11, 11);
  // The grid starts a cell outside the canvas and ends at least one beyond it, so corners that
  // shift inwards leave no bare edge.
  const corners = range(-side, height + 2 * side, side).map((top) =>
    range(-side, width + 2 * side, side).map((left): Point => [left + shift(), top + shift()]),
  );
  const facet = (...points: Point[]) => {
    // The dark shade is listed twice to make it a third of the choices.
    const light = random.pick(['#ffffff', '#ff6be0', '#b366ff', '#58b8ff', '#14002e', '#14002e']);
    return `<path d="${through(points)}" fill="${light}" fill-opacity="${random.between(5, 34) / 100}"/>`;
  };
  const facets = corners.slice(1).flatMap((line, row) =>
    line.slice(1).map((corner, column) => {
      // `row` and `column` count from the sliced arrays, so they point one row up and one column
      // left of `corner`. The two triangles share the diagonal between these corners.
      const opposite = corners[row][column];
      return facet(opposite, corners[row][column + 1], corner) + facet(opposite, line[column], corner);
    }),
  );
  return `<g stroke="#f0d9ff" stroke-opacity=".26" stroke-width=".5">${facets.join('')}</g>`;
}

/** A sun engraved in gold, with the rosettes of a banknote. */
function gold(canvas: Canvas): string {
  // A ray fills 0.44 of its 10 degree slot, so the gaps are a little wider than the rays.
  const rays = range(36).map((ray) =>
    through([
      [canvas.x, canvas.y],
      around(canvas, (ray - 0.22) / 36, 280),
      around(canvas, (ray + 0.22) / 36, 280),
    ]),
  );
  // Four waves, each a quarter period after the last, weave the band. Ten points per petal keep
  // the curve smooth: 12 petals take 120.
  const rosette = (radius: number, depth: number, petals: number) =>
    range(4)
      .map((line) =>
        loop(
          canvas,
          petals * 10,
          (angle) => radius + depth * Math.sin(petals * angle + (line * Math.PI) / 2),
        ),
      )
      .join('');
  // These rings border the rosettes: 57 ± 11 spans 46 to 68, between 43 and 71, and 102 ± 24 spans
  // 78 to 126, between 74 and 130.
  const rings = [43, 71, 74, 130, 133].map((radius) => loop(canvas, 72, () => radius));
  return (
    fill(rays.join(''), '#ffc233', 0.24) +
    faded(0.6, stroke(rosette(57, 11, 12) + rings.join(''), '#ffe9a0', 0.55)) +
    faded(0.36, stroke(rosette(102, 24, 16), '#ffe9a0', 0.5))
  );
}

/** By the rarity's name. */
export const finishes: Record<string, Finish> = {
  common: {
    ground: ['#64798f', '#2a3646', '#10151d'],
    metal: ['#eef3f9', '#8fa3b8', '#46566a'],
    pattern: steel,
    sparkles: 0,
  },
  uncommon: {
    ground: ['#17a56b', '#0a4d38', '#031a15'],
    metal: ['#d2ffe9', '#3fbf7f', '#126241'],
    pattern: malachite,
    sparkles: 0,
  },
  rare: {
    ground: ['#ff9a2e', '#8f260b', '#1f0604'],
    metal: ['#ffe6c2', '#f08c2e', '#8a340c'],
    pattern: ember,
    sparkles: 0,
  },
  epic: {
    ground: ['#b04dff', '#42148f', '#10042b'],
    metal: ['#ffe0fb', '#b366ff', '#3b49d6'],
    pattern: amethyst,
    sparkles: 6,
  },
  legendary: {
    ground: ['#ffd65c', '#7a4606', '#0d0600'],
    metal: ['#fffbe0', '#ffd23f', '#94620a'],
    pattern: gold,
    sparkles: 10,
  },
};
