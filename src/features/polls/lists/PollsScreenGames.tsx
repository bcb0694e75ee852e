/*
 * Offers the days and kinds of game polls for one sport and shows the feed for the chosen pair.
 * The fetch fills both lists of options and settles a valid choice; the toggles then change the
 * choice without fetching the options again. A new choice gives the feed a new key, so it starts
 * over with its own pages.
 */
import { action, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import type { Id, OptionRecord } from '@/api/records/common';
import type { SocketParams } from '@/api/sockets/SocketProtocol';
import { SocketTypes, type SportTypes } from '@/constants/SharedConstants';
import { ScoresSocketManager } from '@/core/screens/ContentSocketManagers';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled } from '@/core/screens/SocketEnabled';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { PollsScreenGamesFeed } from './PollsScreenGamesFeed';

interface PollsScreenGamesProps extends Pick<ScreenProps<'Polls'>, 'navigation'> {
  sport: SportTypes;
}

/**
 * Keeps a choice across a new fetch if it is still offered: with options a, b and c, a chosen b
 * stays and a vanished z becomes a. Without options the result is undefined, which leads to the
 * empty state.
 */
const keptOrFirst = (chosen: Id | undefined, options: readonly OptionRecord[]) =>
  (options.find(({ id }) => id === chosen) ?? options[0])?.id;

/** The polls about games, by day and kind. The connection keeps the scores beside them current. */
@SocketEnabled(SocketTypes.Scores, ScoresSocketManager)
@FetchEnabled
@observer
export class PollsScreenGames extends ScreenComponent<PollsScreenGamesProps> {
  /**
   * Observed by reference: a change shows when the whole list is replaced, not when an entry
   * inside it is altered.
   */
  @observableRef private accessor dayOptions: readonly OptionRecord[] = [];
  @observableRef private accessor typeOptions: readonly OptionRecord[] = [];
  @observable private accessor day: Id | undefined;
  @observable private accessor type: Id | undefined;

  /**
   * Read once at construction, so a new sport needs a new instance. The parent sees to that with
   * its key.
   */
  private readonly sport = this.props.sport;

  Fetch = { Default: () => Api.Poll.GetPollsInfoForSport({ sport: this.sport }) };

  HandleFetch: FetchHandlers<PollsScreenGames> = {
    Default: ({ dayOptions, typeOptions }) => {
      this.dayOptions = dayOptions ?? [];
      this.typeOptions = typeOptions ?? [];
      // Comes after the new options are stored, since the choice is checked against them. On the
      // first fetch nothing is chosen yet, so the first option is taken.
      this.day = keptOrFirst(this.day, this.dayOptions);
      this.type = keptOrFirst(this.type, this.typeOptions);
    },
  };

  /**
   * Limits the scores connection to the same sport as the polls.
   */
  get Params(): SocketParams<'Scores'> {
    return { sport: this.sport };
  }

  /**
   * An arrow in a field keeps its "this" when passed as a handler, and the action groups the
   * change for MobX.
   */
  private readonly selectDay = action((day: Id) => {
    this.day = day;
  });

  private readonly selectType = action((type: Id) => {
    this.type = type;
  });

  private renderLists() {
    const { sport, day, type, dayOptions, typeOptions } = this;
    return (
      <>
        {dayOptions.length > 0 && <PillToggle tabs={dayOptions} value={day} onChange={this.selectDay} />}
        {typeOptions.length > 0 && <PillToggle tabs={typeOptions} value={type} onChange={this.selectType} />}
        {day === undefined || type === undefined ? (
          <EmptyState />
        ) : (
          <PollsScreenGamesFeed key={`${day} ${type}`} sport={sport} day={String(day)} type={type} />
        )}
      </>
    );
  }

  /**
   * The lists are drawn in a callback, so that they are built when the loading wrapper asks for
   * them.
   */
  override render() {
    return <Loaded load={this.Load()}>{() => this.renderLists()}</Loaded>;
  }
}
