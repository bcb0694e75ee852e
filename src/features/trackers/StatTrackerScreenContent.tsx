/*
 * Loads one day's trackers and keeps the list right while the user adds, edits and deletes them. A
 * fetched answer replaces the whole list, whereas the outcomes of the editor are worked into it by
 * a single method, so they show without waiting for a request. The live refresher repeats the
 * fetch in the background, which is why that method also has to reckon with an answer still on its
 * way.
 */
import { action, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { Day, Id, Season } from '@/api/records/common';
import type { StatTrackerDay, StatTrackerGroupRecord } from '@/api/records/stats';
import type { SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { Loaded } from '@/ui/feedback/Loaded';
import { Icon } from '@/ui/icons/Icon';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { StatTrackerGroupItem } from './cards/StatTrackerGroupItem';
import { LiveRefresh } from './LiveRefresh';
import { pageStyle } from './pageStyle';

interface StatTrackerScreenContentProps {
  sport: SportTypes;
  day: Day;
  week?: string;
  season?: Season;
}

/** The trackers of one day. Key it by its sport and day. */
@FetchEnabled
@observer
export class StatTrackerScreenContent extends ScreenComponent<StatTrackerScreenContentProps> {
  /**
   * At runtime this object still carries the trackers as they were fetched. The type hides them so
   * that readers use `groups`, which may have changed since.
   */
  @observableRef private accessor info: Omit<StatTrackerDay, 'statTrackerGroups'> = {};
  @observableRef private accessor groups: readonly StatTrackerGroupRecord[] = [];

  /**
   * The props are sent as they stand, so a prop added for display alone would go into the request
   * too.
   */
  Fetch = { Default: () => Api.Player.GetStatTrackerInfo(this.props) };

  HandleFetch: FetchHandlers<StatTrackerScreenContent> = {
    Default: ({ statTrackerInfo }) => {
      // An answer without info clears both fields, so nothing of an earlier answer stays on view.
      this.info = statTrackerInfo ?? {};
      this.groups = statTrackerInfo?.statTrackerGroups ?? [];
    },
  };

  /**
   * Skips the tick while a request runs; at the live pace of 5 seconds, a slow answer would
   * otherwise have a second request beside it.
   */
  private readonly refresh = () => {
    if (!this.Fetching.Default) void this.Request();
  };

  /**
   * Serves adding, editing and deleting. Both ids are taken out before the new tracker goes on
   * top, so none is listed twice. With trackers 1, 2 and 3, an edit of 2 that returns as 5 gives
   * 5, 1, 3; one that returns as 3 gives 3, 1; and deleting 2 gives 1, 3.
   */
  @action private change(goneId: Id, added?: StatTrackerGroupRecord) {
    const others = this.groups.filter(({ id }) => id !== goneId && id !== added?.id);
    this.groups = added ? [added, ...others] : others;
    // An answer that is under way may be from before the change.
    if (this.Fetching.Default) void this.Request();
  }

  private readonly track = async () => {
    if (!(await AuthStore.VerifyLoggedIn())) return;
    const { sport, day, week } = this.props;
    const { statTrackerGroup } = await ModalStore.Modals.StatsTracker({ sport, day, week });
    // A new tracker replaces nothing, so its own id stands in for the one that goes. If the editor
    // gives back no tracker, the list stays as it is.
    if (statTrackerGroup) this.change(statTrackerGroup.id, statTrackerGroup);
  };

  /**
   * What is drawn follows the length of `groups`: deleting the last card brings up the icon and
   * description at once, and adding one takes them away. The Track button is there in both cases.
   */
  private renderDay(sport: SportTypes) {
    const { info, groups } = this;
    return (
      <>
        <LiveRefresh groups={groups} onRefresh={this.refresh} />
        <KivoText type="bigBody" color="secondary" bold centered>
          {info.header}
        </KivoText>
        {groups.length === 0 && (
          <>
            <Icon name="stats" size={80} fill={ThemeStore.Colors.Gray2} style={styles.centered} />
            <KivoText color="secondary" centered numberOfLines={null}>
              {info.description}
            </KivoText>
          </>
        )}
        <PrimaryButton text="Track" onPress={() => void this.track()} style={styles.centered} />
        {groups.map((group) => (
          <StatTrackerGroupItem
            key={group.id}
            statTrackerGroup={group}
            isConfigurable
            onUpdated={(update) => this.change(update.previousStatTrackerGroupId, update.statTrackerGroup)}
            onDeleted={(id) => this.change(id)}
          />
        ))}
        <TextButton text="View all" onPress={() => void Navigation.StatTrackerAllGroups.Push({ sport })} />
      </>
    );
  }

  override render() {
    const { sport } = this.props;
    return (
      <ScreenScrollView contentContainerStyle={pageStyle}>
        <Loaded load={this.Load()}>{() => this.renderDay(sport)}</Loaded>
      </ScreenScrollView>
    );
  }
}

const styles = StyleSheet.create({ centered: { alignSelf: 'center' } });
