/*
 * Collects scores for the two fighters of a round and mixes them with an invented crowd into
 * averages and vote counts. `vote` checks, stores and then calls `push`, which sends the same
 * figures that `shownTo` gives, less the viewer's own scores. The crowd is not stored but worked
 * out from the round each time.
 */
import { mean, range } from 'es-toolkit';
import type { RoundScores, RoundVotes } from '../../src/api/records/playDetails';
import { PlaySocketEvents, SocketTypes, SportTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import type { Play } from '../games/simulator/played';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';

const scores = [8, 9, 10];

/** How people score the rounds of fights. */
export class Scorecards {
  /** By round and fighter. */
  private readonly votes = new Map<string, Map<Account, number>>();
  private readonly world: World;

  constructor(world: World) {
    this.world = world;
  }

  shownTo(viewer: Account | undefined, round: Play): RoundVotes {
    return {
      externalInfo: this.scoresOf(round),
      userAwayTeamScore: viewer && this.votesOn(round, round.awayTeamId).get(viewer),
      userHomeTeamScore: viewer && this.votesOn(round, round.homeTeamId).get(viewer),
    };
  }

  /** A new score takes the place of the person's last. */
  vote(account: Account, round: Play, fighterId: number, score: number): void {
    if (!this.isLive(round)) throw new Refusal(400, 'That round is not being fought.');
    if (![round.awayTeamId, round.homeTeamId].includes(fighterId) || !scores.includes(score))
      throw new Refusal(400, 'Give one of the two fighters 8, 9 or 10 points.');
    // For a fighter without votes `votesOn` gives a new map that nothing holds yet, so it has to
    // be set here or the score would be lost.
    this.votes.set(`${round.id} ${fighterId}`, this.votesOn(round, fighterId).set(account, score));
    this.push(round);
  }

  push(round: Play): void {
    this.world.live.send(SocketTypes.Play, { topic: round.id }, PlaySocketEvents.UFCScoresUpdated, {
      ufcScoreVotes: { externalInfo: this.scoresOf(round) },
    });
  }

  private votesOn(round: Play, fighterId: Play['homeTeamId']) {
    return this.votes.get(`${round.id} ${fighterId}`) ?? new Map<Account, number>();
  }

  /** A round has its point once it is over. */
  private isLive({ sport, points }: Play): boolean {
    return sport === SportTypes.UFC && points === 0;
  }

  private scoresOf(round: Play): RoundScores {
    const scale = round.additionalInfo?.predictionScale;
    // Crowd and people weigh the same: 6 from the crowd with an average of 9.5 and one person's 8
    // make 65 / 7, shown as 9.29.
    const [away, home] = [
      [...crowdScores(round, scale?.awayFillPercentage), ...this.votesOn(round, round.awayTeamId).values()],
      [...crowdScores(round, scale?.homeFillPercentage), ...this.votesOn(round, round.homeTeamId).values()],
    ];
    const isLive = this.isLive(round);
    return {
      title: isLive ? `Score round ${round.period}` : `How fans scored round ${round.period}`,
      isLive,
      awayRoundScoreAverageDisplay: mean(away).toFixed(2),
      homeRoundScoreAverageDisplay: mean(home).toFixed(2),
      awayRoundTotalVotesDisplay: String(away.length),
      homeRoundTotalVotesDisplay: String(home.length),
    };
  }
}

/** The crowd grows as the round runs down, and as many give a fighter the 10 as he has of the round. */
function crowdScores({ timeRemainingMinutes }: Play, percentage = 50): number[] {
  // With five minutes left the crowd is 6 strong, with none left 36.
  const size = 6 * (6 - timeRemainingMinutes);
  // At 60 percent, 36 people give 22 tens, as places 0 to 21 lie below 21.6, and 14 nines.
  return range(size).map((place) => (place < (size * percentage) / 100 ? 10 : 9));
}
