/*
 * Holds the observable choice of location, number of games and opponent. The offer call fills in
 * the options and picks the first of each; the setters then change one field at a time, and the
 * computed values fit the chosen number to the present location.
 */
import { action, computed, observable, observableRef } from 'mobx';
import type { StretchOption, TeamRecord } from '@/api/records/stats';

type Opponent = Omit<TeamRecord, 'key'>;

/** Which games a stretch is made of. */
export class StretchFilters {
  @observableRef accessor options: readonly StretchOption[] = [];
  @observable accessor location: string | null = null;
  @observableRef accessor opponentTeam: Opponent | null = null;
  /** Outlives a location that does not offer it. */
  @observable private accessor chosenNumGames: number | null = null;

  @computed get numGamesOptions() {
    return this.options.find(({ value }) => value === this.location)?.numGameOptions ?? [];
  }

  /**
   * With 10 chosen, a location offering 3 gives 3, one offering nothing gives 10, and going back
   * to one with 5 and 10 gives 10 again, as the chosen number itself is left alone.
   */
  @computed get numGames() {
    const { numGamesOptions: offered, chosenNumGames: chosen } = this;
    return offered.some(({ value }) => value === chosen) ? chosen : offered[0]?.value || chosen;
  }

  @action offer(options: readonly StretchOption[]) {
    this.options = options;
    this.location = options[0]?.value ?? null;
    this.chosenNumGames = options[0]?.numGameOptions?.[0]?.value ?? null;
  }

  readonly setLocation = action((location: string) => {
    this.location = location;
  });

  readonly setNumGames = action((numGames: number) => {
    this.chosenNumGames = numGames;
  });

  readonly setOpponent = action((team: Opponent | null) => {
    this.opponentTeam = team;
  });
}
