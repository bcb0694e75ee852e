/*
 * Runs the two tabs of a player's page for one fixed season: a feed of performances with the
 * figures above it, and a list of plays. Both page through the server with the same subject and a
 * view choice of their own. The feed's answers carry figures as well as box scores, so its list
 * also fills the observable figures that reach PlayerStats through TabProps. Changing the feed's
 * view scrolls up, stores the choice and starts the list over.
 */
import { action, computed, computedStruct, observableRef } from 'mobx';
import { Api } from '@/api/Api';
import type { Id, Season } from '@/api/records/common';
import type { PlayerRecord, TeamRecord } from '@/api/records/stats';
import {
  CareerSeasonKey,
  PlayFeedViewFrames,
  PlayFeedViews,
  type SportTypes,
} from '@/constants/SharedConstants';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { EntityPlays } from '@/features/entities/EntityPlays';
import { PlaysTab } from '@/features/entities/PlaysTab';
import type { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import { PlayerBoxScoreStore } from '@/models/sports/PlayerBoxScoreStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { type ViewChoice, ViewFrameTools } from '@/shared/feeds/ViewFrameTools';
import { TabbedComponent } from '@/ui/tabs/TabbedComponent';
import { TabsEnabled } from '@/ui/tabs/TabsEnabled';
import { type PlayerFigures, PlayerStats } from './PlayerStats';

export type PlayerTab = 'Default' | 'Plays';

interface PlayerTabsProps {
  player: PlayerRecord | null;
  team: TeamRecord | null;
  playerId: Id;
  sport: SportTypes;
  /** The same for as long as these tabs live. */
  season: Season | null;
}

const Latest: ViewChoice = { view: PlayFeedViews.Recent, viewFrame: PlayFeedViewFrames.Default };
const TopOfCareer: ViewChoice = { view: PlayFeedViews.Top, viewFrame: PlayFeedViewFrames.AllTime };

@TabsEnabled
@ContentRegistrationEnabled
export class PlayerTabs extends TabbedComponent<PlayerTabsProps, PlayerTab> {
  /**
   * Copied once from the props, which works because the owner builds new tabs for another season.
   */
  private readonly subject = {
    playerId: this.props.playerId,
    sport: this.props.sport,
    season: this.props.season,
  };
  /**
   * Read by the view options, the feed choice and the plays while they are initialised, so it must
   * stay above them.
   */
  private readonly isCareerSelected = this.props.season === CareerSeasonKey;
  private readonly viewFrameOptions = ViewFrameTools.GetViewFrameOptions({
    todayDisabled: true,
    careerOnly: this.isCareerSelected,
  });

  /**
   * Replaced as a whole with each answer, so that observers and the memo in PlayerStats notice.
   */
  @observableRef private accessor figures: PlayerFigures = {};
  /**
   * A career opens on its top performances of all time, a season on its latest.
   */
  @observableRef private accessor feedChoice = this.isCareerSelected ? TopOfCareer : Latest;

  private readonly performances = new PagedList({
    request: ({ last }: Cursor<PlayerBoxScoreModel>) =>
      Api.Player.GetFeedForPlayer({
        ...this.subject,
        ...this.feedChoice,
        before: last?.dateTime,
        beforeId: last?.id,
        beforeValue: last?.value,
      }),
    itemsOf: ({ playerBoxScores: items, emojiUsages, ...answer }, { isFirst }) => {
      // A first page starts from nothing, so stats from an earlier view do not linger. On later
      // pages the three stats fields keep what is held and take from the answer just what is
      // missing: if page one brought statsInfo, the one on page two is ignored.
      const held = isFirst ? {} : this.figures;
      this.figures = {
        statsInfo: held.statsInfo ?? answer.statsInfo,
        statsInfoByConference: held.statsInfoByConference ?? answer.statsInfoByConference,
        careerStatsInfo: held.careerStatsInfo ?? answer.careerStatsInfo,
        perfData: answer.perfData,
      };
      return PlayerBoxScoreStore.Process({ registrationId: this.ContentRegistrationId, items, emojiUsages });
    },
  });

  /**
   * For a season, undefined lets EntityPlays use its own default, the top plays of the season.
   */
  private readonly plays = new EntityPlays(
    this,
    (query) => Api.Player.GetPlaysForPlayer({ ...this.subject, ...query }),
    this.isCareerSelected ? TopOfCareer : undefined,
  );

  TabToComponent = { Default: PlayerStats, Plays: PlaysTab };

  get Default() {
    return this.performances.Items;
  }

  get Plays() {
    return this.plays.list.Items;
  }

  /**
   * Compared by structure, so a new array with equal content does not redraw the tabs.
   */
  @computedStruct get Tabs() {
    const chosen = ViewFrameTools.Join(this.feedChoice);
    const option = this.viewFrameOptions.find(({ value }) => value === chosen);
    // The view's name stands beside "Feed" unless it is the latest, which goes without saying.
    const detail = chosen === ViewFrameTools.Join(Latest) ? undefined : option?.label;
    return [
      { id: 'Default', label: 'Feed', detail, hasOptions: true, secondaryIcon: 'caretDown' },
      { id: 'Plays', label: 'Plays' },
    ] as const;
  }

  @computed get TabProps() {
    return { Default: { list: this.performances, figures: this.figures }, Plays: { source: this.plays } };
  }

  /** A press on the Feed tab while it is selected opens its choice of view. */
  override async OnTabChange(id: PlayerTab, previousId: PlayerTab) {
    // Coming from Plays to Feed just switches; both ids must be 'Default' for the menu to open.
    if (id !== 'Default' || previousId !== 'Default') return;
    const answer = await ModalStore.Modals.Menu({
      options: this.viewFrameOptions,
      selectedValue: ViewFrameTools.Join(this.feedChoice),
    });
    // A menu that was dismissed leaves the choice and the list as they are.
    if (answer.confirmed && answer.value) this.chooseFeedView(ViewFrameTools.Split(answer.value));
  }

  @action private chooseFeedView(choice: ViewChoice) {
    this.ScrollResetTab('Default');
    // Must precede the reset, since the list's request reads this choice.
    this.feedChoice = choice;
    this.performances.Reset();
  }
}
