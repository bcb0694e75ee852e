/*
 * Finds a box score from its id, computes its figures from the match and adds fire, reactions and
 * comment count. Requests by id go through the asked methods, while callers that already have a
 * match use ofPlayer and ofTeam; both ways meet in withTalk. Reactions live in a map in memory,
 * filled at first sight of each box score, and both showing and reacting use the same entry.
 */
import { orderBy } from 'es-toolkit';
import type { Id } from '../../src/api/records/common';
import type {
  ContentRecord,
  EmojiCountRecord,
  EmojiUsageRecord,
  PlayerBoxScoreRecord,
  TeamBoxScoreRecord,
} from '../../src/api/records/content';
import { AllEmojis } from '../../src/constants/Emojis';
import { ActivityEntities } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Comments } from '../comments/Comments';
import type { Player, Side } from '../directory/Directory';
import { earlierReactions } from '../games/crowd';
import type { Match } from '../games/simulator/Match';
import { boxScoreIdOf, teamBoxScoreIdOf } from '../games/simulator/Scorebook';
import { playerBoxScoreOf, teamBoxScoreOf } from '../games/stats/boxScores';
import { Rewards } from '../karma/Rewards';
import { Reactions } from '../reactions/Reactions';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';
import { bestPlayers } from './bestPlayers';

/** A player's or a team's box score, by the field that names one. */
type PerformanceKind = 'playerBoxScoreId' | 'teamBoxScoreId';

type BoxScore = PlayerBoxScoreRecord | TeamBoxScoreRecord;

/**
 * Comments know a box score by its entity type, reactions by its field name; this joins the two.
 */
const entityTypes = {
  playerBoxScoreId: ActivityEntities.PlayerBoxScore,
  teamBoxScoreId: ActivityEntities.TeamBoxScore,
};

/** From this rating on a performance has a fire on its picture. */
const onFireRating = 8;

/**
 * Box scores as cards and pages show them: the figures as the match stands now, with what people have made of
 * them. Only the reactions are kept here.
 */
export class Performances {
  private readonly world: World;
  /**
   * Keyed by kind and id together, so that a player's and a team's box score with equal ids stay
   * apart.
   */
  private readonly reacted = new Map<string, ContentRecord & { id: Id }>();

  constructor(world: World) {
    this.world = world;
  }

  /** Whose box score a request or a connection names. */
  askedPlayer(id: Id | undefined): { match: Match; player: Player } {
    const { schedule, directory } = this.world;
    // All but the last two digits name the match: 123407 leads to match 1234. The full id is
    // compared below, so a right match with a wrong ending still gives 404.
    const match = schedule.match(Math.floor(Number(id) / 100));
    const player =
      match &&
      [match.away, match.home]
        .flatMap(({ team }) => directory.rosterOf(team, { withRetired: true }))
        .find((each) => boxScoreIdOf(match.game, each) === Number(id));
    if (!match || !player) throw new Refusal(404, `There is no player box score ${id}`);
    return { match, player };
  }

  askedTeam(id: Id | undefined): { match: Match; side: Side } {
    // Team ids keep one digit for the side, not two: 12341 leads to match 1234.
    const match = this.world.schedule.match(Math.floor(Number(id) / 10));
    const side =
      match &&
      [match.away, match.home].find(({ team }) => teamBoxScoreIdOf(match.game, team.id) === Number(id));
    if (!match || !side) throw new Refusal(404, `There is no team box score ${id}`);
    return { match, side };
  }

  player(id: Id | undefined): PlayerBoxScoreRecord {
    const { match, player } = this.askedPlayer(id);
    return this.ofPlayer(match, player);
  }

  team(id: Id | undefined): TeamBoxScoreRecord {
    const { match, side } = this.askedTeam(id);
    return this.ofTeam(match, side);
  }

  ofPlayer(match: Match, player: Player): PlayerBoxScoreRecord {
    return this.withTalk('playerBoxScoreId', playerBoxScoreOf(match, player));
  }

  ofTeam(match: Match, side: Side): TeamBoxScoreRecord {
    return this.withTalk('teamBoxScoreId', teamBoxScoreOf(match, side));
  }

  /** The best of those who have played in these matches, the best first. */
  best(
    matches: readonly Match[],
    count: number,
    among?: (player: Player) => unknown,
  ): PlayerBoxScoreRecord[] {
    // The match stays with each rated player, because the record is built from both.
    const rated = matches
      .flatMap((match) => bestPlayers(match).map((each) => ({ ...each, match })))
      .filter(({ player }) => !among || among(player));
    // The cut comes before the records are built, so reactions and comments are looked up for the
    // chosen few only. Fewer players than count give a shorter list.
    return orderBy(rated, ['rating'], ['desc'])
      .slice(0, count)
      .map(({ match, player }) => this.ofPlayer(match, player));
  }

  /** Gives the counts that changed. */
  react(kind: PerformanceKind, id: Id, emojiId: string, account?: Account): EmojiCountRecord[] {
    // An unknown id throws here, before the daily reward is given or a reaction counted.
    const boxScore = kind === 'playerBoxScoreId' ? this.player(id) : this.team(id);
    if (account) this.world.of(Rewards).daily(account, 'reaction');
    // The kept entry is passed, not the box score, which is a fresh copy on every call and would
    // lose the new reaction.
    return this.world.of(Reactions).add(kind, this.reactedTo(kind, boxScore), emojiId, account);
  }

  /** The `emojiUsages` of an answer with these box scores. */
  usagesOf(
    account: Account | undefined,
    kind: PerformanceKind,
    boxScores: readonly BoxScore[],
  ): EmojiUsageRecord[] {
    return this.world.of(Reactions).usagesOf(account, kind, boxScores);
  }

  private withTalk<Line extends BoxScore>(kind: PerformanceKind, boxScore: Line): Line {
    const { id, sport, value } = boxScore;
    const subject = { entityType: entityTypes[kind], entityId: String(id), sport };
    // Copies the box score, so the computed figures are not altered. A rating of 8 gets the fire,
    // 7.9 does not, and a missing one counts as 0.
    return {
      ...boxScore,
      emojiId: (value ?? 0) >= onFireRating ? AllEmojis.Fire : null,
      emojis: this.reactedTo(kind, boxScore).emojis,
      commentCount: this.world.of(Comments).count(subject),
    };
  }

  private reactedTo(kind: PerformanceKind, { id, value, dateTime }: BoxScore) {
    const key = `${kind} ${id}`;
    // The starting reactions are made once, from the rating at that moment. Later calls return the
    // same entry, so a rating that moves during the match neither resets nor recounts them.
    const item = this.reacted.get(key) ?? {
      id,
      emojis: earlierReactions({ id: Number(id), value: value ?? 0, createdAt: dateTime ?? '' }),
    };
    this.reacted.set(key, item);
    return item;
  }
}
