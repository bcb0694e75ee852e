import { SportTypes } from '../../src/constants/SharedConstants';
import type { Directory, Player, Team } from '../directory/Directory';
import { isDay } from '../games/sportsDay';
import { contains, isOfSport } from '../search';
import { type TagRule, tagRulesOf } from '../tags/tagRulesOf';

/** What results must be about: one of these players or teams, if there are any, and all of these tags. */
export interface Sought {
  players: Player[];
  teams: Team[];
  tags: TagRule[];
}

/** More would push the results out of view. */
const mostOfAKind = 6;

/** The app's own examples name clubs that the seed does not have. In its sport, each stands for one that it has. */
const otherNames: Partial<Record<SportTypes, string[]>> = {
  [SportTypes.NBA]: ['warriors', 'bucks'],
  [SportTypes.WNBA]: ['aces'],
  [SportTypes.NFL]: ['bills', 'buccaneers'],
  [SportTypes.NCAAF]: ['alabama', 'ohio state'],
  [SportTypes.NCAAM]: ['duke'],
  [SportTypes.MLB]: ['cubs'],
  [SportTypes.Soccer]: ['chelsea'],
};

const inSeedNames = (query: string, sport: SportTypes, teams: readonly Team[]) =>
  (otherNames[sport] ?? []).reduce((text, club, index) => text.replace(club, teams[index].name ?? ''), query);

/** "5/22/21" as a day key. */
function dayOf(word: string): string | undefined {
  const [, month, date, year] = /^(\d\d?)\/(\d\d?)\/(?:20)?(\d\d)$/.exec(word) ?? [];
  const day = year && `20${year}-${month.padStart(2, '0')}-${date.padStart(2, '0')}`;
  return day && isDay(day) ? day : undefined;
}

/** A word is a date, a tag with or without its "#", or part of a name. Nothing if some word fits nothing. */
export function readQuery(
  directory: Directory,
  sport: SportTypes,
  query: string,
): (Sought & { day?: string }) | undefined {
  const rules = tagRulesOf(sport);
  const ruleOf = (word: string) => rules.find(({ tag }) => tag.hashTag === word.replace('#', ''));
  const text = inSeedNames(query.toLowerCase(), sport, directory.teamsOf(sport));
  const words = [...new Set(text.toLowerCase().match(/\S+/g))];
  const rest = words.filter((word) => !dayOf(word) && !ruleOf(word));
  const named = <Each>(all: Each[], nameOf: (each: Each) => string | undefined) =>
    all
      .filter((each) => rest.length > 0 && rest.every((word) => contains(nameOf(each), word)))
      .slice(0, mostOfAKind);

  const players = named(
    [...directory.players.values()].filter(isOfSport(sport)),
    ({ displayName }) => displayName,
  );
  // A fighter is a team of one.
  const teams = named(directory.teamsOf(sport), ({ name, key }) => `${name} ${key}`).filter(
    ({ name }) => !players.some(({ displayName }) => displayName === name),
  );
  const begun =
    players.length + teams.length > 0 ? [] : named(rules, ({ tag }) => `#${tag.hashTag}`).slice(0, 1);
  if (words.length === 0 || (rest.length > 0 && players.length + teams.length + begun.length === 0))
    return undefined;
  const tags = [...new Set([...words.flatMap((word) => ruleOf(word) ?? []), ...begun])];
  return { players, teams, tags, day: words.map(dayOf).find(Boolean) };
}
