/*
 * Holds the data of a team's tabs: a paged feed of games, the plays, and the roster. Each list
 * makes its own requests for the same team, sport and season. The answers for games and roster
 * carry more than list items, and itemsOf stores that beside the list before it returns the items.
 * TabProps then hands the lists and the extras to the components named in TabToComponent.
 */
import { compact } from 'es-toolkit';
import { action, computed, computedStruct, observable, observableRef } from 'mobx';
import { Api } from '@/api/Api';
import type { Id, Season } from '@/api/records/common';
import type { PlayerRecord, RosterInfo, TeamRecord } from '@/api/records/stats';
import { SportFeatures, type SportTypes } from '@/constants/SharedConstants';
import { TournamentSports } from '@/constants/sports/SportGameTables';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { HomeStore } from '@/core/stores/HomeStore';
import { EntityPlays } from '@/features/entities/EntityPlays';
import { PlaysTab } from '@/features/entities/PlaysTab';
import { GameModel } from '@/models/sports/GameModel';
import { TabbedComponent } from '@/ui/tabs/TabbedComponent';
import { TabsEnabled } from '@/ui/tabs/TabsEnabled';
import { type TeamFigures, TeamGames } from './TeamGames';
import { TeamRoster } from './TeamRoster';

/**
 * These names tie together the getters, TabToComponent, TabProps and the ids in Tabs; a new tab
 * needs an entry in each.
 */
export type TeamTab = 'Default' | 'Plays' | 'Players';

interface TeamTabsProps {
  team: TeamRecord | null;
  teamId: Id;
  sport: SportTypes;
  /** The same for as long as these tabs live. */
  season: Season | null;
}

@TabsEnabled
@ContentRegistrationEnabled
export class TeamTabs extends TabbedComponent<TeamTabsProps, TeamTab> {
  /**
   * Observed by reference, so it is replaced whole and never changed in place.
   */
  @observableRef private accessor figures: TeamFigures = {};
  @observableRef private accessor playerFeedInfo: RosterInfo | null = null;
  @observable private accessor category: string | null = null;

  /**
   * Copied once at creation and not updated by later props. TeamScreen creates new tabs for
   * another season.
   */
  private readonly subject = {
    teamId: this.props.teamId,
    sport: this.props.sport,
    season: this.props.season,
  };

  private readonly games = new PagedList({
    // The next page starts before the last game held. On the first page there is none, so before
    // is undefined.
    request: ({ last }: Cursor<GameModel>) => Api.Team.GetFeed({ ...this.subject, before: last?.dateTime }),
    itemsOf: ({ games, ...answer }, { isFirst }) => {
      // The first page starts from nothing, so a reload takes fresh stats. Later pages keep the
      // stats already held: if page two brings none, those of page one remain.
      const held = isFirst ? {} : this.figures;
      this.figures = {
        statsInfo: held.statsInfo ?? answer.statsInfo,
        statsInfoByConference: held.statsInfoByConference ?? answer.statsInfoByConference,
        diffData: answer.diffData,
      };
      return games?.map((game) => new GameModel(game));
    },
  });

  /**
   * The query is spread last, so it can add to the subject or override it.
   */
  private readonly plays = new EntityPlays(this, (query) =>
    Api.Team.GetPlaysForTeam({ ...this.subject, ...query }),
  );

  private readonly roster = new PagedList({
    request: (_: Cursor<PlayerRecord>) => Api.Team.GetPlayersForTeam(this.subject),
    itemsOf: ({ players, info }) => {
      this.playerFeedInfo = info ?? null;
      // Each load returns to the first category, or to none if the answer lists none.
      this.category = info?.categories?.at(0) ?? null;
      return players;
    },
    // The roster comes in one answer, so there is never a second page to ask for.
    isLast: () => true,
  });

  TabToComponent = { Default: TeamGames, Plays: PlaysTab, Players: TeamRoster };

  /**
   * Named after the tab's id, like the two getters below.
   */
  get Default() {
    return this.games.Items;
  }

  get Plays() {
    return this.plays.list.Items;
  }

  get Players() {
    return this.roster.Items;
  }

  /**
   * Compared by structure: a recomputed list with the same tabs doesn't count as a change.
   * Tournament sports have no feed, which is why TeamScreen doesn't open on it for them.
   */
  @computedStruct get Tabs() {
    const { sport } = this.subject;
    const hasRoster = HomeStore.GetIsSportFeatureEnabled(sport, SportFeatures.PlayerFeatures);
    return compact([
      !TournamentSports[sport] && ({ id: 'Default', label: 'Feed' } as const),
      { id: 'Plays', label: 'Plays' } as const,
      hasRoster && ({ id: 'Players', label: 'Players' } as const),
    ]);
  }

  /**
   * Recomputed when the figures, the roster's info or the category change, which is how those
   * reach the tab's component.
   */
  @computed get TabProps() {
    const { playerFeedInfo: info, category } = this;
    return {
      Default: { list: this.games, figures: this.figures },
      Plays: { source: this.plays },
      Players: { list: this.roster, info, category, onCategoryChange: this.handleCategoryChange },
    };
  }

  /**
   * Another category means another set of rows, so the tab goes back to its start rather than keep
   * an offset from the old ones.
   */
  private readonly handleCategoryChange = action((category: string) => {
    this.ScrollResetTab('Players');
    this.category = category;
  });
}
