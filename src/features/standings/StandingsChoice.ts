import { actionBound, observable } from 'mobx';
import type { Id, Season } from '@/api/records/common';
import type { StandingsInfo } from '@/api/records/standings';
import { CareerSeasonKey } from '@/constants/SharedConstants';
import { isSameId } from '@/core/tools/isSameId';
import type { ScreenParams } from '@/navigation/ScreenParams';

type Wishes = Pick<ScreenParams['Standings'], 'season' | 'conference' | 'division'>;

function defaultSeasonOf({ seasons, seasonToBracketInfo }: StandingsInfo): Season | undefined {
  const withBracket = Object.keys(seasonToBracketInfo ?? {})
    .map(Number)
    .filter(Number.isFinite);
  return seasons?.at(0)?.season ?? withBracket.sort((a, b) => a - b).at(-1);
}

/** Which of one sport's standings are in view. */
export class StandingsChoice {
  @observable accessor season: Season | undefined;
  @observable accessor conference: Id | undefined;
  @observable accessor viewMode: 'table' | 'bracket' = 'table';
  readonly defaultDivision: string | undefined;
  readonly info: StandingsInfo;

  constructor(info: StandingsInfo, wishes: Wishes) {
    this.info = info;
    this.defaultDivision = wishes.division ?? info.defaultDivision;
    // A team's page may hand over its season as text, or all time, of which there are no standings.
    const wished = wishes.season === CareerSeasonKey ? undefined : wishes.season;
    const listed = info.seasons?.find(({ season }) => isSameId(season, wished));
    this.season = listed?.season ?? wished ?? defaultSeasonOf(info);
    this.conference = wishes.conference ?? info.defaultConference;
    this.chooseViewMode(info.defaultTab);
  }

  get selectedConferenceHasBracket(): boolean {
    const { hasBracket, conference } = this.bracketInfo ?? {};
    return Boolean(hasBracket && (!conference || conference === this.conference || this.bracketConference));
  }

  /** None for the bracket of the whole league. */
  get bracketConference(): Id | undefined {
    return this.bracketInfo?.conferences?.find((each) => each === this.conference);
  }

  /** The bracket of a whole league is the same under each conference. */
  get isByConference(): boolean {
    const { conference, conferences } = this.bracketInfo ?? {};
    return this.viewMode === 'table' || Boolean(conference || conferences?.length);
  }

  private get bracketInfo() {
    return this.info.seasonToBracketInfo?.[String(this.season)];
  }

  @actionBound chooseSeason({ value }: { value: Season }) {
    this.season = value;
    this.chooseViewMode('bracket');
  }

  /** Who looks at one conference's bracket gets that of the next. */
  @actionBound chooseConference(conference: Id | undefined) {
    this.conference = conference;
    this.chooseViewMode(this.viewMode);
  }

  @actionBound chooseViewMode(viewMode: Id | undefined) {
    this.viewMode = viewMode === 'bracket' && this.selectedConferenceHasBracket ? 'bracket' : 'table';
  }
}
