import type { Id } from '../../src/api/records/common';
import {
  KarmaTypes,
  SocketTypes,
  TriviaSocketEvents,
  TriviaStates,
} from '../../src/constants/SharedConstants';
import { Fans } from '../comments/Fans';
import { Karma } from '../karma/Karma';
import { Regulars } from '../karma/seedKarma';
import { Random } from '../Random';
import { found } from '../server/found';
import type { World } from '../World';
import { drawQuestions, type TriviaSeed, triviaSeeds } from './seedTrivia';
import { TriviaRun } from './TriviaRun';
import { outcomeOf, rankOf, stateOf, statusOf, triviaOf } from './triviaRecords';

const { Trivia } = SocketTypes;

/** How long the results wait for a player who has gone. */
const resultsStayMs = 120_000;
/** A tick may come a moment early, and the next one is seconds away. */
const slackMs = 300;

/** Runs the trivias, and tells those who watch. */
export class Trivias {
  /** The ids of those that move by `step` alone. */
  readonly held = new Set<number>();
  private readonly world: World;
  private readonly runs = new Map<number, TriviaRun>();
  private runCount = 0;

  constructor(world: World) {
    this.world = world;
  }

  /** Its clock starts when it is first asked for. */
  get(id: Id | undefined): TriviaRun {
    const seed = found(triviaSeeds, String(id), 'trivia');
    return this.runs.get(seed.id) ?? this.begin(seed);
  }

  /** For a new connection. One that is over starts again, but never under anybody's eyes. */
  open(id: Id | undefined): TriviaRun {
    const run = this.get(id);
    const isAwaited = run.wasPlayed && Date.now() - run.phaseStart < resultsStayMs;
    return run.isFinished && !isAwaited && this.watchers(run).length === 0 ? this.begin(run.seed) : run;
  }

  viewerCount(run: TriviaRun): number {
    return run.crowd.length + this.watchers(run).length;
  }

  tick(): void {
    for (const run of this.runs.values()) {
      const { id } = run.seed;
      if (!this.held.has(id) && Date.now() + slackMs >= run.phaseStart + run.seconds * 1000) this.step(id);
      const viewerCount = this.viewerCount(run);
      this.world.live.send(Trivia, { topic: id }, TriviaSocketEvents.ViewerCountUpdated, { viewerCount });
    }
  }

  step(id: Id): TriviaRun {
    const run = this.get(id);
    if (run.isFinished) return this.begin(run.seed);
    run.step();
    if (run.isFinished) this.pay(run);
    this.tell(run);
    return run;
  }

  private begin(seed: TriviaSeed): TriviaRun {
    const { world } = this;
    this.runCount += 1;
    const random = new Random(world.seed * 1000 + this.runCount);
    const crowd = [...world.of(Fans).all, ...world.of(Regulars).all];
    const run = new TriviaRun(seed, drawQuestions(world, random), crowd, random);
    this.runs.set(seed.id, run);
    const data = { trivia: triviaOf(run), state: stateOf(run), userStatus: statusOf(run, null) };
    world.live.send(Trivia, { topic: seed.id }, 'InitialData', data);
    return run;
  }

  private watchers({ seed }: TriviaRun) {
    return this.world.live.listeners(Trivia, { topic: seed.id });
  }

  private tell(run: TriviaRun): void {
    const { live } = this.world;
    const topic = run.seed.id;
    // The state first: a client shows an outcome only for the round that it is in.
    live.send(Trivia, { topic }, TriviaSocketEvents.StateUpdated, { state: stateOf(run) });
    for (const watcher of this.watchers(run)) {
      const audience = { topic, only: (each: unknown) => each === watcher };
      if (run.phase === TriviaStates.Results)
        live.send(Trivia, audience, TriviaSocketEvents.UserStatusUpdated, {
          userStatus: outcomeOf(run, watcher.account),
        });
      const rankDisplayInfo = rankOf(run, watcher.account);
      if (rankDisplayInfo)
        live.send(Trivia, audience, TriviaSocketEvents.RankDisplayUpdated, { rankDisplayInfo });
    }
  }

  private pay(run: TriviaRun): void {
    const { world } = this;
    for (const account of run.players.filter(({ user }) => world.accounts.get(user.id))) {
      const amount = run.karmaOf(account);
      if (amount)
        world.of(Karma).book({ account, amount, type: KarmaTypes.General, display: run.seed.title });
    }
  }
}
