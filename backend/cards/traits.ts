/*
 * Decides which traits a play or a performance line gives to its card. Rules made from the sport's
 * tags come first and the card-only rules after them, and traitsWhere keeps the first few that
 * fit. The order of the rules is therefore their priority: a late rule is lost when enough earlier
 * ones fit.
 */
import { memoize } from 'es-toolkit';
import type { CardTrait } from '../../src/api/records/cards';
import type { SportTypes } from '../../src/constants/SharedConstants';
import type { Player } from '../directory/Directory';
import type { Match } from '../games/simulator/Match';
import type { Play } from '../games/simulator/played';
import type { Line } from '../seasons/resultOf';
import { tagRulesOf } from '../tags/tagRulesOf';
import { rarityOf } from './rarities';

export interface Trait extends CardTrait {
  id: number;
}

/**
 * The results are only tested for truth, so a rule may return an object or undefined. A rule that
 * lacks one of the functions never fits that kind of card.
 */
interface Rule {
  trait: Trait;
  fitsPlay?(play: Play, match: Match): unknown;
  fitsLine?(line: Line<Player>): unknown;
}

/**
 * The rarity is a level from 1 to 5 and is used only to pick the trait's colour.
 */
type Look = readonly [iconName: string, rarity: number];

const mostTraits = 6;

/** The tags that are traits too, so that a search for a tag finds cards. */
const tagLooks: Partial<Record<number, Look>> = {
  302: ['moneyBill', 5],
  303: ['bed', 5],
  323: ['pawClaws', 5],
  102: ['hundredPoints', 4],
  103: ['alarmClock', 4],
  104: ['equals', 3],
  301: ['plusMinus', 3],
  322: ['handsHoldingCircle', 3],
  304: ['hand', 2],
  101: ['boltLightning', 2],
  201: ['hundredPoints', 5],
  316: ['horseHead', 5],
  314: ['userSecret', 5],
  317: ['moneyBill', 4],
  204: ['equals', 3],
  207: ['horse', 3],
  208: ['boltLightning', 3],
  205: ['bagShopping', 2],
  206: ['sprinkler', 2],
};

const traitOf = (id: number, label: string, [iconName, rarity]: Look): Trait => ({
  id,
  label,
  iconName,
  rarityColor: rarityOf(rarity).color,
});

/**
 * A play without a label is tested as empty text. The patterns carry no g flag, so test keeps no
 * position between calls.
 */
const saying = (words: RegExp) => (play: Play) => words.test(play.label ?? '');
const isAway = (play: Play, { game }: Match) => !game.isTournament && play.teamId === play.awayTeamId;

/** Those that only cards have. */
const own: Rule[] = [
  { trait: traitOf(601, 'Step-back', ['wave', 3]), fitsPlay: saying(/step-back/i) },
  { trait: traitOf(602, 'Chase-down', ['horse', 3]), fitsPlay: saying(/chase-down/i) },
  { trait: traitOf(603, 'Pickpocket', ['cookie', 2]), fitsPlay: saying(/strip|interception/i) },
  { trait: traitOf(604, 'Corner', ['water', 2]), fitsPlay: saying(/corner/i) },
  { trait: traitOf(605, 'Denied', ['brickWall', 2]), fitsPlay: saying(/block|sack/i) },
  {
    trait: traitOf(606, 'Overtime', ['pickaxe', 4]),
    // In a match of four periods, period 5 fits if closeLead is also above 0.
    fitsPlay: (play, match) => match.closeLead > 0 && play.period > match.periods,
  },
  { trait: traitOf(607, 'Early', ['seedling', 1]), fitsPlay: ({ period }) => period === 1 },
  {
    trait: traitOf(608, 'Teamwork', ['peoplePulling', 1]),
    // Only a second player of the same team counts, not an opponent who is named in the play.
    fitsPlay: ({ secondaryPlayer, teamId }) => secondaryPlayer && secondaryPlayer.teamId === teamId,
  },
  {
    trait: traitOf(609, 'Road', ['housePersonReturn', 1]),
    fitsPlay: isAway,
    fitsLine: ({ isHome, game }) => !isHome && !game.isTournament,
  },
  {
    trait: traitOf(610, 'Win', ['one', 1]),
    // Fits only once the match is over, so the answer for the same play can change while the match
    // runs.
    fitsPlay: ({ teamId }, { isOver, leader }) => isOver && leader?.team.id === teamId,
    fitsLine: ({ outcome }) => outcome === 'W',
  },
];

/**
 * Built once for each sport, so cards of one sport share the same Trait objects. Treat them as
 * read-only.
 */
const rulesOf = memoize((sport: SportTypes): Rule[] => [
  ...tagRulesOf(sport).flatMap(({ tag, fitsPlay, fitsPerformance }): Rule[] => {
    const look = tagLooks[Number(tag.id)];
    // A tag without a look is no trait and takes up no place.
    if (!look) return [];
    const trait = traitOf(Number(tag.id), tag.name ?? '', look);
    return [{ trait, fitsPlay, fitsLine: ({ rating, tally }) => fitsPerformance?.(rating, tally) }];
  }),
  ...own,
]);

/**
 * The cut comes after the filter: if eight rules fit, the first six count and the last two are
 * dropped.
 */
const traitsWhere = (sport: SportTypes, fits: (rule: Rule) => unknown) =>
  rulesOf(sport)
    .filter(fits)
    .slice(0, mostTraits)
    .map(({ trait }) => trait);

export const traitsOfPlay = (play: Play, match: Match) =>
  traitsWhere(play.sport, ({ fitsPlay }) => fitsPlay?.(play, match));

export const traitsOfLine = (line: Line<Player>) =>
  traitsWhere(line.game.sport, ({ fitsLine }) => fitsLine?.(line));
