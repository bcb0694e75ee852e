/*
 * Holds the names and positions from which rosters are made. The index of a position is the
 * player's place, and his id is made from it, so an entry put in the middle moves the ids of those
 * behind it; one at the end moves only the retired. Names are drawn by seeded chance, so a change
 * to the length or order of a list gives people other names.
 */
import {
  BaseballPositions,
  BasketballPositions,
  HockeyPositions,
  NFLPositions,
  SoccerPositions,
  SportTypes,
} from '../../src/constants/SharedConstants';

// Every team gets one player for each position below, with names drawn from these lists.

// biome-ignore format: one block of names
export const womensNames = [
  'Adaeze', 'Amara', 'Beatriz', 'Carmen', 'Dana', 'Esme', 'Gia', 'Hana', 'Imani', 'Keisha', 'Leona', 'Maeve',
  'Marisol', 'Nadia', 'Odette', 'Petra', 'Quinn', 'Rosa', 'Simone', 'Tess', 'Uma', 'Wren',
];

// biome-ignore format: one block of names
export const mensNames = [
  'Alec', 'Anders', 'Andre', 'Bao', 'Caleb', 'Cole', 'Dario', 'Devin', 'Elio', 'Emeka', 'Felix', 'Hugo', 'Isaiah',
  'Ivo', 'Jaden', 'Jonas', 'Kai', 'Kenji', 'Lars', 'Luca', 'Malik', 'Marcus', 'Mateo', 'Niko', 'Omar', 'Rafael',
  'Rowan', 'Sami', 'Silas', 'Tariq', 'Theo', 'Tobias', 'Viktor', 'Wes', 'Zane',
];

// biome-ignore format: one block of names
export const lastNames = [
  'Abara', 'Alvarsson', 'Barrow', 'Beaumont', 'Castellan', 'Chen-Reyes', 'Corrigan', 'Dahl', 'Delacroix',
  'Dunmore', 'Ekmark', 'Ferrante', 'Fontaine', 'Gallowglass', 'Grady', 'Halloran', 'Hawthorn', 'Ibekwe',
  'Jarnvik', 'Kallio', 'Kessler', 'Lindqvist', 'Lockhart', 'Macready', 'Marchetti', 'Merriweather', 'Moreau',
  'Nakagawa', "O'Dell", 'Okonjo', 'Pelletier', 'Prescott', 'Quintarel', 'Rasvold', 'Ridley', 'Rosewood',
  'Salazar-Finn', 'Skerry', 'Sorensen', 'Tanaka-Hill', 'Thorne', 'Tremaine', 'Umar', 'Valdivia', 'Vandermeer',
  'Wexler', 'Whitlock', 'Yarrow', 'Zamora', 'Zielinski',
];

const { PG, SG, SF, PF, C } = BasketballPositions;
/**
 * One of each, then four more without a second PG. The last C is the one who is out in every third
 * team, which leaves eight with a C among them.
 */
const basketball = [PG, SG, SF, PF, C, SG, SF, PF, C];

/**
 * Fourteen places. K is at index 13, so in team 12 he would be player 1214.
 */
const football = [
  NFLPositions.QB,
  NFLPositions.RB,
  NFLPositions.RB,
  NFLPositions.WR,
  NFLPositions.WR,
  NFLPositions.WR,
  NFLPositions.TE,
  NFLPositions.DL,
  NFLPositions.DL,
  NFLPositions.LB,
  NFLPositions.LB,
  NFLPositions.DB,
  NFLPositions.DB,
  NFLPositions.K,
];

/**
 * Eleven places and no position twice. Those that begin with a digit need brackets and quotes.
 */
const baseball = [
  BaseballPositions.SP,
  BaseballPositions.P,
  BaseballPositions.C,
  BaseballPositions['1B'],
  BaseballPositions['2B'],
  BaseballPositions['3B'],
  BaseballPositions.SS,
  BaseballPositions.LF,
  BaseballPositions.CF,
  BaseballPositions.RF,
  BaseballPositions.DH,
];

/**
 * Written out in full, because C is already a basketball position here, and G and D are taken for
 * soccer below. The last RW is the one who may be out; the single G never is by that rule.
 */
const hockey = [
  HockeyPositions.G,
  HockeyPositions.D,
  HockeyPositions.D,
  HockeyPositions.D,
  HockeyPositions.C,
  HockeyPositions.C,
  HockeyPositions.LW,
  HockeyPositions.LW,
  HockeyPositions.RW,
  HockeyPositions.RW,
];

const { G, D, M, F } = SoccerPositions;
/** Eleven who start, and the bench. */
const soccer = [G, D, D, D, D, M, M, M, F, F, F, G, D, D, M, M, F, F];

/**
 * Sports of one kind share the same array, so a change to it reaches each of them. A sport without
 * an entry gets no players from `addTeam`; fighters and golfers are added by methods of their own.
 */
export const rosterPositions: Partial<Record<SportTypes, readonly string[]>> = {
  [SportTypes.NBA]: basketball,
  [SportTypes.WNBA]: basketball,
  [SportTypes.NCAAM]: basketball,
  [SportTypes.NFL]: football,
  [SportTypes.NCAAF]: football,
  [SportTypes.MLB]: baseball,
  [SportTypes.NCAABB]: baseball,
  [SportTypes.NHL]: hockey,
  [SportTypes.Soccer]: soccer,
};
