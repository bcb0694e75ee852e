/*
 * Turns typed text into the player or team, season and measure that it names, by looking for known
 * names among its words. The constructor settles the player, then the team, then the season, while
 * says, lastGames and measureFor read the same stored words later. Text and names both go through
 * wordsOf, which is what makes them comparable.
 */
import { maxBy } from 'es-toolkit';
import { RankingEntities, type SportTypes } from '../../src/constants/SharedConstants';
import type { Player, Team } from '../directory/Directory';
import { isOfSport } from '../search';
import { type Measure, measuresOf } from '../seasons/measuresOf';
import { Seasons, type Span } from '../seasons/Seasons';
import type { World } from '../World';

/** Between blanks, so that only whole words are found in it. */
const wordsOf = (text = '') =>
  ` ${text
    .toLowerCase()
    .replace(/['’]s\b/g, '')
    .replace(/%/g, ' percentage')
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim()} `;

/** What a question names. There is no language model here: words are looked for. */
export class Question {
  readonly sport: SportTypes;
  readonly player?: Player;
  readonly team?: Team;
  readonly span: Span;
  /** The span in words. */
  readonly when: string;
  private readonly words: string;

  constructor(world: World, sport: SportTypes, text: string) {
    const { directory } = world;
    this.sport = sport;
    // "Ann's 3P%?" becomes " ann 3p percentage ".
    this.words = wordsOf(text);
    const players = [...directory.players.values()].filter(isOfSport(sport));
    const namesakes = players.filter(({ lastName }) => this.names(lastName));
    // A full name wins. A last name counts only if it points to a single player; with two
    // namesakes nobody is chosen.
    this.player =
      players.find(({ displayName }) => this.names(displayName)) ??
      (namesakes.length === 1 ? namesakes[0] : undefined);
    // Player and team are never both set, so narrowed does not cut a player's lines down to one
    // team.
    this.team = this.player
      ? undefined
      : directory.teamsOf(sport).find(({ shortName }) => this.names(shortName));

    const { years } = world.of(Seasons);
    // A listed year in the text goes before "last season", and without either it is the first of
    // the years.
    const season =
      years.find((year) => this.names(String(year))) ?? years[this.says(/ last (season|year) /) ? 1 : 0];
    this.span = { sport, season };
    this.when = season === years[0] ? 'this season' : `in ${season}`;
  }

  /** The 5 of "last 5 games". */
  get lastGames(): number | undefined {
    // No match gives NaN, and both NaN and 0 become undefined, which means no limit.
    return Number(/ last (\d+) /.exec(this.words)?.[1]) || undefined;
  }

  says(pattern: RegExp): boolean {
    return pattern.test(this.words);
  }

  /** "Home runs" wins over "Runs". */
  measureFor(entity: RankingEntities): Measure | undefined {
    const named = measuresOf(this.sport, entity).filter(({ name }) => this.names(name));
    const measure = maxBy(named, ({ name }) => name.length);
    if (measure || entity !== RankingEntities.Team || !this.says(/ (points|scores?) /)) return measure;
    return measuresOf(this.sport, entity)[0];
  }

  private names(name: string | undefined): boolean {
    // Without the check, a missing name would be found in an empty question, as both become two
    // blanks.
    return Boolean(name) && this.words.includes(wordsOf(name));
  }
}
