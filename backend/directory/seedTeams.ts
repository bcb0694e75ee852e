/*
 * Holds the fixed data from which teams are made: rows per sport, the first id of each sport and a
 * list of colors for fighters. A row carries no id. Its place in the list is added to the sport's
 * first id, so the third NBA row stands for 303 and the tenth for 310. A row put in the middle
 * would shift the ids of those after it, and links and follows would then point to other teams.
 * NBA ids have room up to 400, as WNBA begins at 401. UFC has a first id but no rows here.
 */
import { SportTypes } from '../../src/constants/SharedConstants';
import type { Glyph } from '../media/svg';

/**
 * A row is read by position, and the names in the tuple are only labels for the editor. Key,
 * place, name and color are plain strings, so two of them swapped in a row still compile; keep to
 * the order. A key is unique within its sport but not across sports: ALD stands in NBA, WNBA, MLB
 * and Soccer, so a lookup by key needs the sport too. Colors and emblems may repeat, even for
 * different places: Tamsin in NBA and Glenrock in WNBA share one color.
 */
export type TeamRow = readonly [key: string, place: string, name: string, color: string, emblem: Glyph];

/** Invented teams. Ids follow from the order: add new teams at the end of their sport. */
export const teamRows = {
  [SportTypes.NBA]: [
    ['ALD', 'Port Alder', 'Herons', '#1d6fa5', 'faKiwiBird'],
    ['GLN', 'Glenrock', 'Foundry', '#b5432c', 'faIndustry'],
    ['SVB', 'Silver Bay', 'Comets', '#5b3fa0', 'faMeteor'],
    ['MRL', 'Marlow', 'Foxes', '#d96b1f', 'faPaw'],
    ['KFY', 'Kingsferry', 'Pilots', '#0d4f4a', 'faJetFighterUp'],
    ['RWT', 'Redwater', 'Miners', '#7c1f2d', 'faGem'],
    ['HOL', 'Hollis Park', 'Owls', '#3b4a5a', 'faFeatherPointed'],
    ['SUN', 'Sunfield', 'Rays', '#d7a416', 'faSun'],
    ['TAM', 'Tamsin', 'Monarchs', '#8f3a63', 'faChessKing'],
    ['WSH', 'Westhaven', 'Voltage', '#1f8a70', 'faBolt'],
  ],
  [SportTypes.WNBA]: [
    ['ALD', 'Port Alder', 'Tide', '#1787b0', 'faWater'],
    ['EMR', 'Eastmere', 'Larks', '#3d8b57', 'faDove'],
    ['GLN', 'Glenrock', 'Sparrowhawks', '#8f3a63', 'faCrow'],
    ['NLT', 'Northlight', 'Aurora', '#4456c2', 'faStar'],
    ['SVB', 'Silver Bay', 'Sails', '#c2553f', 'faSailboat'],
    ['TAM', 'Tamsin', 'Wildfire', '#c7771a', 'faFire'],
  ],
  [SportTypes.NFL]: [
    ['BRK', 'Breakwater', 'Harpoons', '#17475f', 'faFishFins'],
    ['CDR', 'Cedar Falls Bay', 'Lumberjacks', '#2f6b34', 'faTree'],
    ['DNV', 'Dunavale', 'Ironclads', '#50545c', 'faShip'],
    ['GLN', 'Glenrock', 'Hammers', '#a8322a', 'faHammer'],
    ['MTC', 'Mount Carrick', 'Stags', '#6e4a26', 'faMountain'],
    ['OLN', 'Olena City', 'Nightjars', '#33306b', 'faMoon'],
    ['RWT', 'Redwater', 'Bulls', '#8c1c1c', 'faCow'],
    ['WSH', 'Westhaven', 'Gulls', '#2a7fbf', 'faDove'],
    ['HOL', 'Hollis Park', 'Mustangs', '#c7771a', 'faHorseHead'],
    ['TAM', 'Tamsin', 'Drakes', '#0e7c7b', 'faDragon'],
  ],
  [SportTypes.NCAAF]: [
    ['ASH', 'Ashgrove', 'Badgerhounds', '#7a1f3d', 'faDog'],
    ['CAR', 'Carrick State', 'Rams', '#22577a', 'faChessRook'],
    ['HLT', 'Holt Valley', 'Harvesters', '#b8860b', 'faWheatAwn'],
    ['LKM', 'Lakemont Tech', 'Engineers', '#1e6b5c', 'faGear'],
    ['PNR', 'Pinerow', 'Timbermen', '#35652f', 'faTree'],
    ['STV', 'Saint Verin', 'Lancers', '#4b3b8f', 'faChessKnight'],
  ],
  [SportTypes.NCAAM]: [
    ['ASH', 'Ashgrove', 'Badgerhounds', '#7a1f3d', 'faDog'],
    ['BEL', 'Belcourt', 'Bells', '#a33b20', 'faBell'],
    ['CAR', 'Carrick State', 'Rams', '#22577a', 'faChessRook'],
    ['LKM', 'Lakemont Tech', 'Engineers', '#1e6b5c', 'faGear'],
    ['OAK', 'Oakhurst', 'Squires', '#5a6b1e', 'faCrown'],
    ['STV', 'Saint Verin', 'Lancers', '#4b3b8f', 'faChessKnight'],
  ],
  [SportTypes.MLB]: [
    ['ALD', 'Port Alder', 'Anchors', '#0f4c81', 'faAnchor'],
    ['BRK', 'Breakwater', 'Lanterns', '#c79a1b', 'faFireFlameSimple'],
    ['EMR', 'Eastmere', 'Kites', '#cf4a4a', 'faWind'],
    ['KFY', 'Kingsferry', 'Bargemen', '#2d5d4f', 'faFerry'],
    ['MRL', 'Marlow', 'Millers', '#8a5a2b', 'faFan'],
    ['NLT', 'Northlight', 'Polars', '#5b7fa6', 'faSnowflake'],
    ['OLN', 'Olena City', 'Sentries', '#3a3a3a', 'faTowerObservation'],
    ['SUN', 'Sunfield', 'Larkspurs', '#6a3fa0', 'faSpa'],
    ['HOL', 'Hollis Park', 'Bullfrogs', '#3d8b57', 'faFrog'],
    ['WLF', 'Wolfram', 'Spiders', '#8c1c1c', 'faSpider'],
  ],
  [SportTypes.NCAABB]: [
    ['BEL', 'Belcourt', 'Bells', '#a33b20', 'faBell'],
    ['HLT', 'Holt Valley', 'Harvesters', '#b8860b', 'faWheatAwn'],
    ['LKM', 'Lakemont Tech', 'Engineers', '#1e6b5c', 'faGear'],
    ['PNR', 'Pinerow', 'Timbermen', '#35652f', 'faTree'],
  ],
  [SportTypes.NHL]: [
    ['CDR', 'Cedar Falls Bay', 'Otters', '#5a4632', 'faOtter'],
    ['DNV', 'Dunavale', 'Frost', '#3f8fb5', 'faSnowflake'],
    ['GLN', 'Glenrock', 'Embers', '#c4451c', 'faFireFlameCurved'],
    ['MTC', 'Mount Carrick', 'Summit', '#55616e', 'faMountainSun'],
    ['NLT', 'Northlight', 'Icebreakers', '#1f3f77', 'faIcicles'],
    ['SVB', 'Silver Bay', 'Skates', '#7d8ca0', 'faBolt'],
    ['WLF', 'Wolfram', 'Howlers', '#40364f', 'faDog'],
    ['WSH', 'Westhaven', 'Tritons', '#0e7c7b', 'faFish'],
    ['EMR', 'Eastmere', 'Tomcats', '#26734d', 'faCat'],
    ['RWT', 'Redwater', 'Volcanoes', '#8c1c1c', 'faVolcano'],
  ],
  [SportTypes.Soccer]: [
    ['ALD', 'Port Alder', 'Athletic', '#0b6e99', 'faAnchor'],
    ['BRK', 'Breakwater', 'Rovers', '#b3202c', 'faCompass'],
    ['EMR', 'Eastmere', 'United', '#26734d', 'faDragon'],
    ['KFY', 'Kingsferry', 'Town', '#d08c00', 'faCrown'],
    ['MRL', 'Marlow', 'Wanderers', '#333f6b', 'faHorse'],
    ['RWT', 'Redwater', 'Rangers', '#7d1128', 'faHorseHead'],
    ['SUN', 'Sunfield', 'City', '#e07a1f', 'faSun'],
    ['TAM', 'Tamsin', 'Albion', '#4a4e69', 'faLeaf'],
    ['DNV', 'Dunavale', 'Harbour', '#3f8fb5', 'faSailboat'],
    ['OLN', 'Olena City', 'Dynamo', '#5b3fa0', 'faBolt'],
  ],
  // The two halves of a tournament's field.
  [SportTypes.Golf]: [
    ['CST', 'Coastal', 'Tour', '#2f6b34', 'faGolfBallTee'],
    ['HGH', 'Highland', 'Tour', '#22577a', 'faFlag'],
  ],
} satisfies Partial<Record<SportTypes, readonly TeamRow[]>>;

/**
 * Taken from the keys of the rows, so a sport added there joins this type by itself, and
 * firstTeamIds then fails to compile until it has a first id as well. This works because the rows
 * are checked with satisfies, which keeps their own keys. With a type annotation in its place,
 * keyof would give every sport, including those without rows. UFC has no rows, which is why
 * firstTeamIds names it next to this type.
 */
export type TeamSport = keyof typeof teamRows;

/**
 * The id of a sport's first team. Links and follows hold the ids of teams and players, so these stay: a new sport takes
 * the next free hundred.
 */
export const firstTeamIds: Record<TeamSport | typeof SportTypes.UFC, number> = {
  [SportTypes.NBA]: 301,
  [SportTypes.WNBA]: 401,
  [SportTypes.NFL]: 501,
  [SportTypes.NCAAF]: 601,
  [SportTypes.NCAAM]: 701,
  [SportTypes.MLB]: 801,
  [SportTypes.NCAABB]: 901,
  [SportTypes.NHL]: 1001,
  [SportTypes.UFC]: 1701,
  [SportTypes.Golf]: 1801,
  [SportTypes.Soccer]: 1901,
};

/** Fighters meet as teams of one. */
export const fighterColors = [
  '#b3202c',
  '#1f3f77',
  '#26734d',
  '#c7771a',
  '#5b3fa0',
  '#0e7c7b',
  '#8f3a63',
  '#50545c',
  '#1787b0',
  '#8a5a2b',
];
