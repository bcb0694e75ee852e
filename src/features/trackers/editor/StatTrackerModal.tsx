/*
 * Loads the editor's info together with the tracker to change, if there is one, and keeps a local
 * list of lines until it is saved. The control at the top hands over finished lines, which are
 * added to the list or turned down as duplicates, and each line shown below can be removed again.
 * Saving sends the whole list, and deleting asks first. Both run through one guard whose busy
 * state disables their buttons, and the modal reports to its owner only after the server has
 * accepted.
 */
import { actionBound, observable, observableRef, runInAction } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Day, Id } from '@/api/records/common';
import type { StatTrackerEditorInfo, StatTrackerGroupRecord, TrackedStat } from '@/api/records/stats';
import type { SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { oneAtATime } from '@/core/screens/oneAtATime';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { StatTrackerStatDisplay } from '@/features/trackers/cards/StatTrackerStatDisplay';
import { GameStore } from '@/models/sports/GameStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { IconTextButton } from '@/ui/buttons/IconTextButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { Loaded } from '@/ui/feedback/Loaded';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { StatsTrackerStatControl } from './StatsTrackerStatControl';

interface StatTrackerModalProps
  extends ModalProps<{ statTrackerGroup?: StatTrackerGroupRecord; isDeleted?: boolean }> {
  sport: SportTypes;
  day: Day;
  week?: string;
  /** The tracker to change; without it, a new one is made. */
  statTrackerGroupId?: Id;
}

/**
 * A type that is not listed leaves the button with its bell and no text.
 */
const notificationLabels: Partial<Record<string, string>> = { individual: 'Individual', parlay: 'Parlay' };

/** Makes, changes or deletes a tracker. Nothing reaches the server before it is saved as a whole. */
@FetchEnabled
@observer
export class StatTrackerModal extends ScreenComponent<StatTrackerModalProps> {
  @observableRef private accessor info: StatTrackerEditorInfo | null = null;
  /**
   * Only a new array is noticed, not a change within it, so adding and removing replace the list.
   */
  @observableRef private accessor stats: TrackedStat[] = [];
  @observable private accessor notificationType: string | undefined;

  Fetch = { Default: () => Api.Player.GetStatTrackerStatsInfo(this.props) };

  HandleFetch: FetchHandlers<StatTrackerModal> = {
    Default: ({ info, statTrackerGroup: group }) => {
      this.info = info;
      this.stats = group?.stats ?? [];
      // The group itself decides, not its type: a tracker without a type keeps none and does not
      // take on the default for new ones.
      this.notificationType = group ? group.notificationType : info.defaultNotificationType;
      if (info.games) GameStore.AddGames({ games: info.games });
    },
  };

  /** Saving and deleting shut each other out. */
  private readonly commit = oneAtATime((change: () => Promise<void>) => change());

  /**
   * An arrow function because it is passed to the guard without its object.
   */
  private readonly save = async () => {
    const { sport, day, statTrackerGroupId, onConfirm } = this.props;
    const { stats, notificationType } = this;
    const answer = await send(
      Api.Player.CreateStatTrackerGroup({ statTrackerGroupId, sport, day, stats, notificationType }),
    );
    // Without an answer the modal stays open and the lines are kept, so the user can press again.
    if (answer) onConfirm(answer);
  };

  /**
   * The question is part of the guarded change, so saving is also shut out while the dialog is
   * open.
   */
  private async delete(statTrackerGroupId: Id) {
    const { confirmed } = await ModalStore.Modals.Confirmation({
      header: 'Delete tracker',
      text: 'Are you *for sure* that you want to delete this tracker? This cannot be undone.',
    });
    if (confirmed && (await send(Api.Player.DeleteStatTrackerGroup({ statTrackerGroupId })))) {
      this.props.onConfirm({ isDeleted: true });
    }
  }

  /**
   * The key names the subject, stat, value and team but not the side, so an under at 27.5 is
   * turned down when the over at 27.5 is in the list. New lines go on top. Keys must stay unique,
   * as removing and rendering both go by them.
   */
  @actionBound private add(line: TrackedStat) {
    if (this.stats.some(({ key }) => key === line.key)) {
      ToastStore.Info({ message: 'This stat and value already exist' });
    } else {
      this.stats = [line, ...this.stats];
    }
  }

  @actionBound private remove(line: TrackedStat) {
    this.stats = this.stats.filter(({ key }) => key !== line.key);
  }

  private async chooseNotificationType({ notificationTypes: options }: StatTrackerEditorInfo) {
    const { value } = await ModalStore.Modals.Menu({ options, selectedValue: this.notificationType });
    // What follows an await is no longer inside an action, so the change needs one of its own. A
    // menu closed without a value keeps the type as it was.
    runInAction(() => {
      this.notificationType = value || this.notificationType;
    });
  }

  /**
   * The notification type and the removal are offered only once there is a line, and the removal
   * only for a tracker that is already stored.
   */
  private renderEditor(info: StatTrackerEditorInfo, { sport, statTrackerGroupId }: StatTrackerModalProps) {
    return (
      // All of it scrolls: on a small phone the editor alone fills the sheet.
      <ScreenScrollView contentContainerStyle={WindowStore.BottomInsetPaddingWithBuffer}>
        <StatsTrackerStatControl
          info={info}
          sport={sport}
          onAdd={this.add}
          style={ThemeStore.ItemBorderedStyle}
        />
        <View style={styles.settings}>
          {this.stats.length === 0 ? (
            <KivoText color="secondary">Tracked stats will show here</KivoText>
          ) : (
            <>
              <IconTextButton
                icon="bell"
                align="left"
                text={notificationLabels[this.notificationType ?? '']}
                onPress={() => this.chooseNotificationType(info)}
              />
              {statTrackerGroupId ? (
                <TextButton
                  text="Remove"
                  color="red"
                  isDisabled={this.commit.IsBusy}
                  onPress={() => void this.commit(() => this.delete(statTrackerGroupId))}
                />
              ) : null}
            </>
          )}
        </View>
        <View style={styles.lines}>
          {this.stats.map((stat) => (
            <StatTrackerStatDisplay key={stat.key} stat={stat} isEditing onRemove={this.remove} />
          ))}
        </View>
      </ScreenScrollView>
    );
  }

  /**
   * The bar stands outside the loading part, so that cancelling works while the info is on its way
   * or has failed to come. Confirming stays disabled until there is at least one line.
   */
  override render() {
    const { props } = this;
    return (
      <>
        <TextButtonBar
          header="Track stats"
          confirmText={props.statTrackerGroupId ? 'Update' : 'Track'}
          isDisabled={this.stats.length === 0 || this.commit.IsBusy}
          onCancel={props.onCancel}
          onConfirm={() => this.commit(this.save)}
        />
        <Loaded load={this.Load()}>{() => this.info && this.renderEditor(this.info, props)}</Loaded>
      </>
    );
  }
}

const styles = StyleSheet.create({
  settings: { ...StyleConstants.Row, justifyContent: 'center', height: 48, gap: 32 },
  lines: { minHeight: 200, paddingHorizontal: StyleConstants.ScreenPadding },
});
