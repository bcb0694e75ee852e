/*
 * Holds the choices behind a list of leaders and derives the menus for them. The constructor
 * settles the starting values from the options and the wishes, getters build the option lists and
 * selected values, and the choose methods change the state. Teams and conferences can share one
 * menu, where a prefix tells a conference from a team id.
 */
import { actionBound, observable } from 'mobx';
import type { Id, Season } from '@/api/records/common';
import type { PlayerStatLeaderOptions, StatLeaderOptions } from '@/api/records/stats';
import { SeasonTypes } from '@/constants/SharedConstants';
import { isSameId } from '@/core/tools/isSameId';
import type { ScreenParams } from '@/navigation/ScreenParams';

export type LeaderOptions = StatLeaderOptions & Partial<PlayerStatLeaderOptions>;

type Wishes = Pick<ScreenParams['StatLeaders'], 'season' | 'seasonType' | 'stat' | 'conference'>;
type Option = { value: Id; label: string };

/**
 * Stands for no team in the menus; chooseTeam turns it back into null.
 */
const AllTeams: Option = { value: 'all', label: 'All teams' };
const ConferencePrefix = 'conf-';

/**
 * Team values become numbers, so they cannot clash with 'all' or a prefixed conference.
 */
const teamOptions = (teams: LeaderOptions['teams'] = []): Option[] =>
  teams.map(({ id, name = '' }) => ({ value: Number(id), label: name }));

/** What one sport's leaders can be filtered by, and what is chosen of it. */
export class LeaderFilters {
  @observable accessor season: Season | undefined;
  @observable accessor seasonType: SeasonTypes | undefined;
  @observable accessor stat: string | undefined;
  @observable accessor conference: string | null;
  @observable accessor teamId: Id | null = null;
  @observable accessor position: string | null = null;
  readonly options: LeaderOptions;

  constructor(options: LeaderOptions, wishes: Wishes) {
    // Set before the conference is worked out below, as the conferenceOptions getter reads it.
    this.options = options;
    const active = options.seasons.find(({ isActive }) => isActive) ?? options.seasons.at(0);
    const season = wishes.season ?? active?.season;
    // A link brings the season as text.
    const isActive = isSameId(season, active?.season);
    this.season = season;
    // The type of the active season fits that season alone. With 2025 active in Postseason, a wish
    // for 2024 starts in RegularSeason.
    this.seasonType = wishes.seasonType ?? (isActive ? active?.seasonType : SeasonTypes.RegularSeason);
    this.stat = wishes.stat ?? options.defaultStatType;
    const required = options.excludeAllTeams ? options.conferences?.at(0) : null;
    // The wish comes first, then the first conference of the two-step menus, then the first
    // conference where all teams together are excluded, and otherwise none.
    this.conference = wishes.conference ?? this.conferenceOptions.at(0)?.value ?? required ?? null;
  }

  get seasonOptions() {
    return this.options.seasons.map(({ season, seasonType, label }) => ({
      value: `${season}_${seasonType}`,
      label,
    }));
  }

  /** Only where there are too many teams for one menu: the conference is then chosen first. */
  get conferenceOptions() {
    return Object.keys(this.options.conferenceToTeams ?? {}).map((name) => ({ value: name, label: name }));
  }

  get conferenceTeamOptions(): Option[] {
    const teams = this.conference ? this.options.conferenceToTeams?.[this.conference] : undefined;
    return teams ? [AllTeams, ...teamOptions(teams)] : [];
  }

  get teamAndConferenceOptions(): Option[] {
    const { excludeAllTeams, conferences, teams } = this.options;
    return [
      ...(excludeAllTeams ? [] : [AllTeams]),
      ...(conferences ?? []).map((name) => ({ value: `${ConferencePrefix}${name}`, label: name })),
      ...teamOptions(teams ?? []),
    ];
  }

  get team(): Id {
    return this.teamId ?? AllTeams.value;
  }

  /**
   * A chosen team wins over the conference. With no team and West it is 'conf-West', and with
   * neither it is 'all'.
   */
  get teamOrConference(): Id {
    return this.teamId === null && this.conference ? `${ConferencePrefix}${this.conference}` : this.team;
  }

  /**
   * Undoes the value made by seasonOptions, so the season is text from here on. Neither part may
   * contain an underscore, as just the first two pieces are read.
   */
  @actionBound chooseSeason({ value }: { value: string }) {
    const [season, seasonType] = value.split('_');
    this.season = season;
    this.seasonType = seasonType as SeasonTypes;
  }

  @actionBound chooseStat({ value }: { value: string }) {
    this.stat = value;
  }

  @actionBound choosePosition(position: string | null) {
    this.position = position;
  }

  /**
   * A team of the former conference must not stay chosen under the new one.
   */
  @actionBound chooseConference({ value }: { value: string }) {
    this.teamId = null;
    this.conference = value;
  }

  @actionBound chooseTeam({ value }: { value: Id }) {
    this.teamId = value === AllTeams.value ? null : value;
  }

  /**
   * 'conf-West' reaches chooseConference as West, which drops the team. A value such as 7 or 'all'
   * drops the conference instead.
   */
  @actionBound chooseTeamOrConference({ value }: { value: Id }) {
    if (typeof value === 'string' && value.startsWith(ConferencePrefix)) {
      this.chooseConference({ value: value.slice(ConferencePrefix.length) });
    } else {
      this.conference = null;
      this.chooseTeam({ value });
    }
  }
}
