import { action, computed, observable, observableRef, runInAction } from 'mobx';
import { Api } from '@/api/Api';
import type { Day } from '@/api/records/common';
import type { AprilFoolsGame } from '@/api/records/home';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';

export type Direction = 'left' | 'right';
export type Verdict = 'match' | 'rejected';

const OverlayMs = 1200;

/** The games still to be swiped. One that did not match comes again in this deck; the skipped ones make the next. */
export class SwipeDeck {
  @observableRef accessor matches: readonly AprilFoolsGame[] = [];
  @observable accessor overlayType: Verdict | null = null;
  @observable accessor isSwiping = false;
  /** The first is on show. */
  @observableRef private accessor games: readonly AprilFoolsGame[] = [];
  private skippedGames: readonly AprilFoolsGame[] = [];
  private overlayTimer?: ReturnType<typeof setTimeout>;
  private readonly day: Day;

  constructor(day: Day) {
    this.day = day;
  }

  @computed get currentGame(): AprilFoolsGame | undefined {
    return this.games[0];
  }

  @action deal(games: readonly AprilFoolsGame[] = [], matches: readonly AprilFoolsGame[] = []) {
    this.games = games;
    this.matches = matches;
    this.skippedGames = [];
  }

  /** Ends when both the throw and the request have. After a failure all is as before. */
  @action async swipe(direction: Direction, throwCard: () => Promise<unknown>) {
    const { currentGame: game, games, day } = this;
    if (!game || this.isSwiping) return;
    this.isSwiping = true;
    const request = Api.Home.SwipeAprilFoolsGame({ gameId: game.id, sport: game.sport, direction, day });
    const [answer] = await Promise.all([request.catch(() => null), throwCard()]);
    runInAction(() => {
      this.isSwiping = false;
      // A deck that was dealt meanwhile is another account's.
      if (!answer || answer.success === false || games !== this.games) return;
      if (direction === 'left') this.skippedGames = [...this.skippedGames, game];
      else this.judge(game, answer.isMatch ? 'match' : 'rejected');
      this.advance();
    });
  }

  private judge(game: AprilFoolsGame, verdict: Verdict) {
    if (verdict === 'match') {
      HapticFeedbackTools.MediumImpact();
      this.matches = [...this.matches, game];
    } else {
      HapticFeedbackTools.LightImpact();
      this.games = [...this.games, game];
    }
    this.overlayType = verdict;
    clearTimeout(this.overlayTimer);
    this.overlayTimer = setTimeout(() => this.hideOverlay(), OverlayMs);
  }

  @action private hideOverlay() {
    this.overlayType = null;
  }

  private advance() {
    this.games = this.games.slice(1);
    if (this.games.length > 0) return;
    this.games = this.skippedGames;
    this.skippedGames = [];
  }
}
