/*
 * Turns a contest, its entries and its standings into the records that the API answers with. What
 * is shown follows the contest's phase: while it is open there are no ranks, scores or box score
 * links, and at the end the winnings are added. The full entry and the live update share one
 * helper for the fields that change during play, so both report them alike. The functions only
 * read the contest, and take the account whose lineup is to be described, which may be missing for
 * a visitor.
 */
import type {
  ContestDraftInfo,
  ContestEntryInfo,
  ContestRankDisplay,
  ContestRecord,
  ContestUpdate,
  LineupPlayer,
} from '../../src/api/records/contests';
import { ActivityEntities, PlayerRatingContestTypes } from '../../src/constants/SharedConstants';
import { type Account, briefRecord } from '../accounts/Account';
import { Comments } from '../comments/Comments';
import type { Player } from '../directory/Directory';
import { pairingOf } from '../games/pairingOf';
import { boxScoreIdOf } from '../games/simulator/Scorebook';
import { seeded } from '../seeded';
import type { World } from '../World';
import { counted, ordinal, shortDay } from '../wording';
import { type Contest, multipliers, pools, wagerOptions } from './Contest';

export const dayOf = ({ game }: Contest) => game.day ?? '';

export const titleOf = ({ type, game }: Contest) =>
  type === PlayerRatingContestTypes.Game ? `${pairingOf(game)} draft` : 'Daily draft';

/** The daily drafts of the seed's sport share one post. */
const postIdOf = ({ type, game }: Contest) =>
  type === PlayerRatingContestTypes.Sport && game.sport === seeded.sport ? seeded.contestPosts.daily : null;

export const contestRecordOf = (contest: Contest): ContestRecord => ({
  id: contest.id,
  sport: contest.game.sport,
  day: dayOf(contest),
  endDay: dayOf(contest),
  displayDay: shortDay.format(new Date(dayOf(contest))),
  isFinalized: contest.phase === 'final',
  postId: postIdOf(contest),
  additionalInfo: { lineupSize: multipliers.length },
});

/**
 * The box score is linked only after the contest has left its open phase, and only for a player
 * with a match in the field. Otherwise the id stays undefined.
 */
export function draftedPlayerOf(contest: Contest, player: Player): LineupPlayer {
  const match = contest.field.get(player)?.match;
  return {
    ...player,
    playerId: player.id,
    // A slot is narrow.
    displayName: player.lastName,
    value: contest.ratingOf(player),
    multiplierBonus: contest.bonusOf(player),
    playerBoxScoreId: match && contest.phase !== 'open' ? boxScoreIdOf(match.game, player) : undefined,
  };
}

/**
 * The position in the entry's list is the slot, and the multiplier depends on it, so the order of
 * the players must be kept. Without an account or an entry the lineup is empty.
 */
export const lineupOf = (contest: Contest, account: Account | undefined): LineupPlayer[] =>
  ((account && contest.entries.get(account)?.players) ?? []).map((player, slot) => ({
    ...draftedPlayerOf(contest, player),
    multiplierDisplay: `${contest.multiplierOf(player, slot).toFixed(1)}x`,
  }));

/**
 * Gives one line for the whole field and one for each pool in which the account has a standing.
 */
function ranksOf(contest: Contest, account: Account | undefined): ContestRankDisplay[] {
  const { phase } = contest;
  // The leading undefined asks for the standing in the whole field. It has to stay first, since
  // readers take the first item as the overall score.
  return [undefined, ...pools].flatMap((pool) => {
    const standing = contest.standingOf(account, pool);
    // An empty list makes flatMap drop the line, so a pool without a standing leaves no gap.
    if (!standing) return [];
    const { entry, score, rank, count, payout } = standing;
    // A payout of 0 adds nothing to the text, and neither does one to a made-up entry or one
    // before the end.
    const won = phase === 'final' && payout && !entry.isMadeUp ? `, won ${payout} Zib` : '';
    // Shown in place of a rank while the contest is open: the account's own wager for a pool, the
    // number of lineups for the whole field.
    const entered = pool ? `${entry.wagers[pool.key]} Zib` : `${counted(count, 'lineup')} so far`;
    return {
      scoreDisplay: pool || phase === 'open' ? undefined : score.toFixed(2),
      rankDisplay: phase === 'open' ? entered : `${ordinal(rank)} of ${count}${won}`,
      ...(pool && { contestTypeDisplay: pool.label, iconName: 'trophy', zibContestType: pool.key }),
    };
  });
}

/** A connection that names another nonce has missed the lock or the end. */
export const nonceOf = ({ id, phase }: Contest) => (phase === 'final' ? null : `${id}-${phase}`);

/**
 * Both the first answer and the later updates spread these fields, so a field added here reaches
 * both.
 */
function liveFieldsOf(world: World, contest: Contest, account: Account | undefined) {
  const postId = postIdOf(contest);
  // Without a post the entity id becomes the text "null". That is why the count below is asked for
  // only when there is a post.
  const subject = { entityType: ActivityEntities.Post, entityId: String(postId), sport: contest.game.sport };
  return {
    nonce: nonceOf(contest),
    commentCount: postId ? world.of(Comments).count(subject) : undefined,
    rankDisplayInfos: ranksOf(contest, account),
  };
}

/**
 * The values are keyed by sport and player id together, as in `sport_12`, so equal ids in two
 * sports stay apart. A player without a rating counts as 0.
 */
export const updateOf = (world: World, contest: Contest, account: Account | undefined): ContestUpdate => ({
  ...liveFieldsOf(world, contest, account),
  valueMap: Object.fromEntries(
    lineupOf(contest, account).map(({ sport, id, value }) => [`${sport}_${id}`, value ?? 0]),
  ),
});

/**
 * An owner without a lineup still gets the full info, with an empty lineup. `canEnter` and
 * `isLocked` are opposites, both taken from the one phase check.
 */
export function entryInfoOf(world: World, contest: Contest, owner: Account | undefined): ContestEntryInfo {
  const record = contestRecordOf(contest);
  const isOpen = contest.phase === 'open';
  return {
    info: {
      ...liveFieldsOf(world, contest, owner),
      contest: record,
      contestType: contest.type,
      isLocked: !isOpen,
      canEnter: isOpen,
      permissionMessage: isOpen ? undefined : 'This draft is closed.',
      headerText: titleOf(contest),
      headerDisplay: `${record.sport} · ${record.displayDay}`,
      showStatsButton: true,
      userId: owner?.user.id,
      user: owner && briefRecord(owner),
    },
    lineup: lineupOf(contest, owner),
  };
}

/**
 * Describes the draft for the one who is about to fill it in, with the wagers that the account has
 * already placed.
 */
export function draftInfoOf(contest: Contest, account: Account) {
  const entry = contest.entries.get(account);
  const { game, matches, type } = contest;
  // A share of 0.5 reads as "best 50%". The winnings are rounded for each wager: a factor of 1.8
  // would turn 25 into 45.
  const options = pools.map(({ key, label, share, factor }) => ({
    ...{ key, label, wagerOptions },
    isEntered: Boolean(entry?.wagers[key]),
    wager: entry?.wagers[key] ?? null,
    title: label,
    subTitle: `${counted(contest.standings(pools.find((pool) => pool.key === key)).length, 'lineup')} so far`,
    description: `Finish in the best ${share * 100}% of this pool to win ${factor} times your wager.`,
    secondaryText: 'Charged when you submit your lineup. After that it can only be raised.',
    wagerToWinningDisplay: Object.fromEntries(
      wagerOptions.map((each) => [each, String(Math.round(each * factor))]),
    ),
  }));
  // `canClear` turns false as soon as one pool holds a wager, while `isEntered` needs only a
  // lineup. A lineup without wagers can therefore be cleared.
  return {
    titleText: titleOf(contest),
    descriptionText: `Pick ${multipliers.length} players from ${matches.length > 1 ? `${matches.length} games` : pairingOf(game)}. Each scores their rating times their multiplier.`,
    detailText: 'Lineups lock when the first game starts.',
    lineupSize: multipliers.length,
    defaultMultipliers: multipliers,
    sport: game.sport,
    gameId: type === PlayerRatingContestTypes.Game ? game.id : undefined,
    isEntered: Boolean(entry),
    canClear: !pools.some(({ key }) => entry?.wagers[key]),
    zibContestPoolDetails: { options, isLocked: contest.phase !== 'open' },
  } satisfies ContestDraftInfo;
}
