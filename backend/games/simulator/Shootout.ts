import type { ShootoutInfo } from '../../../src/api/records/playDetails';

/** Attempts in turn, the away side first, until one side cannot catch up. */
export class Shootout {
  private readonly away: boolean[] = [];
  private readonly home: boolean[] = [];
  private readonly attempts: number;
  private readonly scoredEmojiId: string;

  constructor(attempts: number, scoredEmojiId: string) {
    this.attempts = attempts;
    this.scoredEmojiId = scoredEmojiId;
  }

  get isHomeTurn(): boolean {
    return this.home.length < this.away.length;
  }

  /** Counted from 0, the same for both sides. */
  get round(): number {
    return this.home.length;
  }

  get goals(): { away: number; home: number } {
    return { away: this.away.filter(Boolean).length, home: this.home.filter(Boolean).length };
  }

  get winner(): 'home' | 'away' | null {
    const { away, home } = this.goals;
    const attempts = Math.max(this.attempts, this.away.length);
    if (home > away + attempts - this.away.length) return 'home';
    return away > home + attempts - this.home.length ? 'away' : null;
  }

  /** Gives how it stands after this attempt. */
  take(scored: boolean): ShootoutInfo {
    (this.isHomeTurn ? this.home : this.away).push(scored);
    return {
      awayTeamShootoutResults: this.away.map((scored) => ({ scored })),
      homeTeamShootoutResults: this.home.map((scored) => ({ scored })),
      defaultShotCount: this.attempts,
      scoredEmojiId: this.scoredEmojiId,
    };
  }
}
