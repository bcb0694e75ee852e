/*
 * Describes, for each television network, where its graphics show the period and the clock in a
 * video frame, and how strictly they are to be read. The hand-written `sources` hold what differs
 * between networks; `networkOf` fills in what can be derived, and `NetworkDisplay` is the finished
 * table that other code reads. A new network needs its name in `NetworkTypes` and an entry in
 * `sources`, which the compiler demands, and a place in `fallbacks`, which it does not.
 */
import { enumOf, type ValueOf } from './SharedConstants';

export const NetworkTypes = enumOf(
  'TNT',
  'ESPN',
  'BALLY',
  'FOX',
  'CSN',
  'ATT',
  'NBATV',
  'ALT',
  'TSN',
  'MSG',
  'YES',
  'SSN',
  'SNET',
  'POR',
);
/**
 * Shares its name with the constant, so one import serves both as the value and as the type of its
 * members.
 */
export type NetworkTypes = ValueOf<typeof NetworkTypes>;

/** A rectangle of a video frame, in pixels. */
interface Region {
  /**
   * Measured from the upper edge of the frame. The regions below reach down to 702 and right to
   * 1208, so they fit only frames at least that large.
   */
  readonly top: number;
  readonly left: number;
  readonly width: number;
  readonly height: number;
}

/**
 * What is written by hand for a network. `parsingOptions` may be left out here, but not in the
 * finished `Network`.
 */
interface NetworkSource {
  readonly label: string;
  /**
   * A network may have several pictures, as YES does.
   */
  readonly images: readonly string[];
  /**
   * Flags are either true or absent, never false, so test whether one is set instead of comparing
   * it with false.
   */
  readonly parsingOptions?: {
    readonly strictTime?: true;
    readonly strictPeriod?: true;
    readonly strictOvertime?: true;
    readonly strictWord?: true;
  };
  /** Where a network's graphics show the period and the time; alternatives in the order to try. */
  readonly extracts: readonly { readonly period: Region; readonly time: Region }[];
  readonly scale: number;
}

/**
 * `Required` reaches only the first level: `parsingOptions` is now present, while the flags inside
 * it remain optional.
 */
export interface Network extends Required<NetworkSource> {
  readonly value: NetworkTypes;
  readonly youtube: string;
  /** The networks to try when this one's graphics are not found. */
  readonly fallbackNetworks: readonly NetworkTypes[];
}

/**
 * Takes top before left, the reverse of the usual x, y. For example, `region(668, 600, 116, 26)`
 * covers rows 668 to 694 and columns 600 to 716.
 */
const region = (top: number, left: number, width: number, height: number): Region => ({
  top,
  left,
  width,
  height,
});

const { TNT, ESPN, BALLY, FOX, CSN, ATT, NBATV, ALT, TSN, MSG, YES, SSN, SNET, POR } = NetworkTypes;

/**
 * In the order to try. TNT and ESPN are left out, so no network falls back to them.
 */
const fallbacks = [BALLY, FOX, CSN, ATT, NBATV, YES, SSN, MSG, TSN, POR, ALT, SNET];

/**
 * Typed by every member of `NetworkTypes`, which is what makes the cast at the end of the file
 * hold.
 */
const sources: Readonly<Record<NetworkTypes, NetworkSource>> = {
  [ESPN]: {
    label: 'ESPN',
    images: ['assets/networks/ESPN.png'],
    parsingOptions: { strictPeriod: true },
    extracts: [
      { period: region(668, 600, 116, 26), time: region(634, 600, 116, 36) },
      { period: region(676, 600, 116, 26), time: region(642, 600, 116, 34) },
      { period: region(668, 384, 116, 26), time: region(634, 384, 116, 36) },
      { period: region(624, 600, 116, 26), time: region(590, 600, 116, 36) },
      { period: region(630, 704, 54, 40), time: region(630, 752, 98, 40) },
      { period: region(630, 590, 54, 30), time: region(630, 638, 98, 30) },
    ],
    scale: 5,
  },
  [TNT]: {
    label: 'TNT',
    images: ['assets/networks/TNT.png'],
    extracts: [{ period: region(610, 844, 96, 24), time: region(610, 944, 96, 24) }],
    scale: 2,
  },
  [BALLY]: {
    label: 'Bally',
    images: ['assets/networks/ballysportsnetwork.png'],
    parsingOptions: { strictTime: true, strictPeriod: true, strictOvertime: true },
    extracts: [
      { period: region(660, 466, 40, 26), time: region(658, 508, 86, 30) },
      { period: region(660, 484, 40, 26), time: region(658, 534, 86, 30) },
    ],
    scale: 5,
  },
  [FOX]: {
    label: 'FOX',
    images: ['assets/networks/FOX.png'],
    parsingOptions: { strictTime: true, strictPeriod: true, strictOvertime: true },
    extracts: [
      { period: region(590, 804, 90, 60), time: region(590, 896, 86, 60) },
      { period: region(631, 960, 90, 24), time: region(631, 1050, 80, 24) },
    ],
    scale: 3,
  },
  [CSN]: {
    label: 'Comcast Sports',
    images: ['assets/networks/ComcastSports.png'],
    extracts: [{ period: region(626, 1018, 55, 24), time: region(626, 1073, 75, 24) }],
    scale: 3,
  },
  [ATT]: {
    label: 'AT&T',
    images: ['assets/networks/ATT.png'],
    extracts: [
      { period: region(656, 1108, 34, 24), time: region(656, 1028, 56, 24) },
      { period: region(656, 1100, 34, 24), time: region(656, 1038, 56, 24) },
    ],
    scale: 3,
  },
  [NBATV]: {
    label: 'NBATV',
    images: ['assets/networks/NBATV.png'],
    extracts: [{ period: region(660, 1038, 52, 25), time: region(660, 1090, 80, 25) }],
    scale: 5,
  },
  [MSG]: {
    label: 'MSG',
    images: ['assets/networks/MSG.png'],
    extracts: [{ period: region(587, 1120, 44, 28), time: region(562, 1124, 76, 26) }],
    scale: 3,
  },
  [YES]: {
    label: 'YES',
    images: ['assets/networks/YES.png', 'assets/networks/YES2.png'],
    extracts: [
      { period: region(620, 778, 44, 28), time: region(620, 820, 74, 28) },
      { period: region(582, 1150, 26, 22), time: region(558, 1150, 58, 24) },
    ],
    scale: 10,
  },
  [ALT]: {
    label: 'ALT',
    images: ['assets/networks/ALT.png'],
    extracts: [{ period: region(610, 1140, 38, 24), time: region(578, 1140, 66, 27) }],
    scale: 5,
  },
  [TSN]: {
    label: 'TSN',
    images: ['assets/networks/TSN.png'],
    extracts: [
      { period: region(594, 166, 76, 24), time: region(594, 238, 94, 24) },
      { period: region(600, 990, 54, 24), time: region(600, 1060, 84, 24) },
    ],
    scale: 5,
  },
  [SSN]: {
    label: 'SSN',
    images: ['assets/networks/SSN.png'],
    extracts: [{ period: region(612, 950, 62, 20), time: region(612, 1030, 76, 20) }],
    scale: 5,
  },
  [POR]: {
    label: 'POR',
    images: ['assets/networks/POR.png'],
    parsingOptions: { strictWord: true },
    extracts: [{ period: region(660, 796, 48, 16), time: region(634, 796, 54, 24) }],
    scale: 10,
  },
  [SNET]: {
    label: 'SNET',
    images: ['assets/networks/SNET.png'],
    parsingOptions: { strictTime: true },
    extracts: [{ period: region(620, 806, 48, 30), time: region(620, 858, 100, 30) }],
    scale: 5,
  },
};

/**
 * Completes a source. The empty `parsingOptions` stands before the spread so that a source's own
 * flags replace it: TNT ends with an empty object, ESPN keeps `strictPeriod`. A network is removed
 * from its own fallbacks, so FOX gets eleven of the twelve and ESPN, which is not among them, gets
 * all twelve.
 */
function networkOf(value: NetworkTypes, source: NetworkSource): Network {
  // Encoding matters for a label such as 'AT&T', which becomes `AT%26T%20basketball`; a bare
  // ampersand would end the search text there.
  const search = encodeURIComponent(`${source.label} basketball`);
  return {
    parsingOptions: {},
    ...source,
    value,
    youtube: `https://www.youtube.com/results?search_query=${search}`,
    fallbackNetworks: fallbacks.filter((network) => network !== value),
  };
}

/**
 * `Object.entries` gives the keys as strings, and `networkOf` compares them strictly with the
 * members, so the members must be strings. `Object.fromEntries` forgets which keys exist, hence
 * the cast. The freeze covers the table itself, not the entries, which only their types protect.
 */
export const NetworkDisplay = Object.freeze(
  Object.fromEntries(
    Object.entries(sources).map(([value, source]) => [value, networkOf(value as NetworkTypes, source)]),
  ),
) as Readonly<Record<NetworkTypes, Network>>;
