/*
 * Shows the karma leaderboards of one sport, with a switcher above them. The route's params open a
 * `BoardChoice`, the default fetch brings the categories for its sport, and the handler gives them
 * to the choice, from which tabs, seasons and periods follow. Another sport starts the same path
 * again with a new choice.
 */
import { actionBound, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import { SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { HomeStore } from '@/core/stores/HomeStore';
import { showIntroOnce } from '@/core/stores/showIntroOnce';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { Loaded } from '@/ui/feedback/Loaded';
import { SportSwitcher } from '@/ui/inputs/SportSwitcher';
import { Tabs } from '@/ui/tabs/Tabs';
import { BoardChoice } from './BoardChoice';
import { KarmaLeaderboardDisplay } from './KarmaLeaderboardDisplay';

/** Home may stand on all sports, which have no board together. */
const oneSport = (sport?: SportTypes) =>
  sport && sport !== SportTypes.All ? sport : HomeStore.AvailableSports[0];

/** Who earned the most karma in a sport, by week, month, playoffs and season. */
@FetchEnabled
@observer
export class KarmaLeaderboardScreen extends ScreenComponent<ScreenProps<'KarmaLeaderboard'>> {
  /**
   * Must stand above `choice`, whose initial value reads it: fields are set in the order they are
   * written. The screen may be opened without params.
   */
  private readonly params = this.props.route.params ?? {};
  @observableRef private accessor choice = new BoardChoice({
    ...this.params,
    sport: oneSport(this.params.sport),
  });

  /**
   * Reads the sport when it is called, so a new choice has to be in place before the request.
   */
  Fetch = { Default: () => Api.Leaderboard.GetLeaderboardCategories({ sport: this.choice.Sport }) };

  HandleFetch: FetchHandlers<KarmaLeaderboardScreen> = {
    // Missing categories count as none, which leaves no tabs and so no boards.
    Default: ({ categories }) => this.choice.SetCategories(categories ?? []),
  };

  override componentDidMount() {
    showIntroOnce('leaderboards1', 'leaderboards');
  }

  /**
   * The new choice forgets the former sport's season, tab and periods. It is set first, because
   * both the fetch and its handler work on `this.choice`.
   */
  @actionBound private handleSportChange(sport: SportTypes) {
    this.choice = new BoardChoice({ sport });
    this.Request('Default', { isReset: true });
  }

  private renderBoards() {
    // Sport and season form the key of the tabs, so changing either mounts new boards. The period
    // alone would not do that, as week 3 can exist in two seasons.
    const { choice } = this;
    if (choice.Tabs.length === 0) return null;
    return (
      <Tabs
        key={`${choice.Sport}_${choice.Season}`}
        tabs={choice.Tabs}
        value={choice.Type}
        onChange={choice.SetType}
      >
        {choice.Tabs.map(({ id }) => (
          <KarmaLeaderboardDisplay key={id} choice={choice} type={id} />
        ))}
      </Tabs>
    );
  }

  override render() {
    return (
      <>
        <SportSwitcher selectedSport={this.choice.Sport} onChange={this.handleSportChange} />
        <Loaded load={this.Load()}>{() => this.renderBoards()}</Loaded>
      </>
    );
  }
}
