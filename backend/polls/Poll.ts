import { maxBy, sumBy } from 'es-toolkit';
import type { Id } from '../../src/api/records/common';
import type { PollOptionRecord, PollRecord, PollResponseRecord } from '../../src/api/records/polls';
import type { Account } from '../accounts/Account';
import type { Player, Team } from '../directory/Directory';
import { hashOf, Random } from '../Random';

export interface Choice extends Omit<PollOptionRecord, 'count'> {
  id: number;
  player?: Player;
  team?: Team;
  /** How much the crowd likes it; 1 unless said. */
  weight?: number;
}

/** The winners. With none, it is a push. */
export type Outcome = readonly number[];

export interface PollDraft extends Omit<PollRecord, 'id' | 'options' | 'locksAt'> {
  /** Its list on the screen of polls. */
  kind: 'winner' | 'spread' | 'player' | 'live' | 'general';
  gameId?: number;
  choices: readonly Choice[];
  /** The choices are not listed, but found by a search. */
  isSearched?: boolean;
  locksAt(): string;
  /** Null while it is open. */
  outcome(): Outcome | null;
}

export interface Vote extends PollResponseRecord {
  account: Account;
  createdAt: string;
}

/** One question and who has answered what. Every count is added up from the votes. */
export class Poll {
  readonly id: number;
  readonly draft: PollDraft;
  /** Those that were sent, and are paid. */
  readonly votes = new Map<Account, Vote>();
  private readonly crowd: () => readonly Account[];
  private crowdVotes?: Vote[];

  constructor(id: number, draft: PollDraft, crowd: () => readonly Account[]) {
    this.id = id;
    this.draft = draft;
    this.crowd = crowd;
  }

  get isLocked(): boolean {
    return this.draft.outcome() !== null || Date.now() > Date.parse(this.draft.locksAt());
  }

  choice(id: Id | null | undefined): Choice | undefined {
    return this.draft.choices.find((choice) => choice.id === Number(id));
  }

  votesFor(choiceId: Id): Vote[] {
    this.crowdVotes ??= this.askCrowd();
    const all = [
      ...this.votes.values(),
      ...this.crowdVotes.filter(({ account }) => !this.votes.has(account)),
    ];
    return all.filter(({ pollOptionId }) => pollOptionId === Number(choiceId));
  }

  get options(): PollOptionRecord[] {
    return this.draft.choices.map(({ player, team, weight, ...option }, priority) => ({
      ...option,
      priority,
      count: this.votesFor(option.id).length,
    }));
  }

  get record(): PollRecord {
    const { kind, gameId, choices, isSearched, locksAt, outcome, ...fields } = this.draft;
    const winners = outcome();
    return {
      ...fields,
      id: this.id,
      options: isSearched ? [] : this.options,
      locksAt: locksAt(),
      winningPollOptionIds: winners ? [...winners] : undefined,
      isPush: winners?.length === 0,
      canViewResults: this.isLocked || Boolean(isSearched),
    };
  }

  /** Each takes the choice that lacks most of its share, so that the counts are as the weights say. */
  private askCrowd(): Vote[] {
    const { choices, locksAt } = this.draft;
    const random = new Random(hashOf(`poll ${this.id}`));
    const total = sumBy(choices, ({ weight = 1 }) => weight);
    const shares = choices.map(({ id, weight = 1 }) => ({ id, share: weight / total, count: 0 }));
    const latest = Math.min(Date.now(), Date.parse(locksAt()));
    return random
      .shuffled(this.crowd())
      .slice(random.between(0, 8))
      .flatMap((account, index) => {
        const next = maxBy(shares, ({ share, count }) => share * (index + 1) - count);
        if (!next) return [];
        next.count += 1;
        const createdAt = new Date(latest - (index + 1) * 47_000).toISOString();
        return { account, pollOptionId: next.id, createdAt };
      });
  }
}
