/*
 * Lets a user build a lineup for a rating contest and set wagers on its pools, then submit, clear
 * or cancel. The first fetch fills `info` and the wagers, while the lineup starts from the props.
 * Edits replace `draft` or `zibContestEntries` as a whole. Submit, clear and cancel all pass
 * through `leave`, and while it is busy no edit is taken. Success ends in `finish`, which marks
 * the contest as changed and answers the caller.
 */
import { actionBound, computed, observableRef, runInAction } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { ContestDraftInfo, LineupPlayer, ZibContestPool } from '@/api/records/contests';
import type { PlayerRatingContestTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { oneAtATime } from '@/core/screens/oneAtATime';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { send } from '@/core/screens/send';
import { ProductStore } from '@/core/stores/ProductStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { Loaded } from '@/ui/feedback/Loaded';
import { FormScrollView } from '@/ui/inputs/FormScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { takeBackButton } from '@/ui/modals/takeBackButton';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { LineupEditor } from './LineupEditor';
import type { LineupDraft } from './lineupEdits';
import { type Wagers, ZibContestControls } from './ZibContestControls';

/** It answers with the saved lineup; an empty one was cleared. */
interface PlayerRatingContestDraftModalProps extends ModalProps<{ lineup: LineupPlayer[] }> {
  contestId: Id;
  contestType: PlayerRatingContestTypes;
  /**
   * Only the starting value of the draft; a later change of this prop is not picked up.
   */
  lineup?: readonly LineupPlayer[] | null;
  /**
   * Changes only the button's text, to Update. The trash icon goes by the fetched info.
   */
  isEntered?: boolean;
}

/**
 * Gives an empty list before the info has come and for a contest without pools, so callers need no
 * checks.
 */
const poolsOf = (info: ContestDraftInfo | null) => info?.zibContestPoolDetails?.options ?? [];

/** Builds a lineup, and sends it with the wagers on the contest's pools. */
@FetchEnabled
@observer
export class PlayerRatingContestDraftModal extends ScreenComponent<PlayerRatingContestDraftModalProps> {
  /**
   * Null until the first answer, which is also how `HandleFetch` tells the first from a later one.
   */
  @observableRef private accessor info: ContestDraftInfo | null = null;
  @observableRef private accessor draft: LineupDraft = {
    lineup: this.props.lineup ?? [],
    selectedPlayer: null,
  };
  /**
   * Wagers as chosen here, by pool key. They may differ from those in `info` until they are
   * submitted.
   */
  @observableRef private accessor zibContestEntries: Wagers = {};

  /**
   * Taken once from the props, so every request and every nonce bump names the same contest.
   */
  private readonly contest = { contestId: this.props.contestId, contestType: this.props.contestType };

  /** While one way out is being taken the others are shut: a cancel must not seem to stop a wager. */
  private readonly leave = oneAtATime((way: () => Promise<unknown>) => way());
  private releaseBackButton?: () => void;

  Fetch = { Default: () => Api.Game.GetPlayerRatingContestDraftInfo(this.contest) };

  HandleFetch: FetchHandlers<PlayerRatingContestDraftModal> = {
    Default: ({ info }) => {
      // Asked again, it tells what has been entered. What was chosen here stays.
      if (this.info) ProductStore.BumpRatingContestNonce(this.contest);
      else
        this.zibContestEntries = Object.fromEntries(
          poolsOf(info).map(({ key, wager }) => [key, wager ?? null]),
        );
      // Set last, since the check above needs the old value. Fresh info also moves the base for
      // `hasZibEntriesChanged`: if a submit got through but its answer was lost, the wagers match
      // again and cancelling asks nothing.
      this.info = info;
    },
  };

  /**
   * A missing entry, null and 0 all count as no wager. A pool at null with no entry here is
   * unchanged; with 50 here it is changed.
   */
  @computed private get hasZibEntriesChanged() {
    return poolsOf(this.info).some(
      ({ key, wager }) => (this.zibContestEntries[key] || null) !== (wager || null),
    );
  }

  override componentDidMount() {
    // The back button takes the same way as Cancel, so it cannot skip the question about wagers.
    this.releaseBackButton = takeBackButton(this.props.navigation, this.handleCancel);
  }

  override componentWillUnmount() {
    // Gives the back button up again, so it does not call into a modal that is gone.
    this.releaseBackButton?.();
  }

  /**
   * `cancel` is looked up when pressed, so it may be declared further down.
   */
  private readonly handleCancel = () => void this.leave(this.cancel);

  @actionBound private setDraft(draft: LineupDraft) {
    // An edit during a submit would show a lineup other than the one sent, so it is dropped.
    if (!this.leave.IsBusy) this.draft = draft;
  }

  /**
   * Opens the pool's dialog with the wager held so far and stores what comes back.
   */
  private async chooseWager(poolDetails: ZibContestPool) {
    if (this.leave.IsBusy) return;
    const { key } = poolDetails;
    // Splits off this pool's entry, so the others can be kept whatever is chosen.
    const { [key]: held, ...others } = this.zibContestEntries;
    const { confirmed, wager } = await ModalStore.Modals.ZibContestInfoModal({ poolDetails, wager: held });
    if (!confirmed) return;
    // After the await the code no longer runs inside an action, so the change needs one of its
    // own.
    runInAction(() => {
      // No wager removes the key. From 50 on one pool and 20 on another, clearing the first leaves
      // only the 20.
      this.zibContestEntries = wager ? { ...others, [key]: wager } : others;
    });
  }

  private readonly submit = async () => {
    const gameId = this.info?.gameId;
    // The place in the lineup becomes `order`, counted from 0, so swapping two players changes
    // what is sent.
    const lineup = this.draft.lineup.map(({ id, sport }, order) => ({ playerId: id, order, sport, gameId }));
    // All entries go along, unchanged ones too, and not just the differences.
    const zibContestPools = this.zibContestEntries;
    const answer = await send(
      Api.Game.SetPlayerRatingContestLineup({ ...this.contest, lineup, zibContestPools }),
    );
    // The caller gets the lineup from the answer, not the draft that was sent.
    if (answer) this.finish(answer.updatedLineup);
    // It may have been only the answer that was lost.
    else await this.Request();
  };

  private readonly clear = async () => {
    const question = { header: 'Clear lineup', text: 'Are you sure you want to clear this lineup entry?' };
    // The question is asked inside `leave`, so edits are already shut while it is open.
    if (!(await ModalStore.Modals.Confirmation(question)).confirmed) return;
    // A failed request leaves the modal open with the draft as it was.
    if (await send(Api.Game.RemovePlayerRatingContestLineup(this.contest))) this.finish([]);
  };

  private readonly cancel = async () => {
    const question = {
      header: 'Cancel contests',
      text: 'You have entered Zib contests, but you did not submit. Are you sure you want to cancel?',
    };
    // The question is put only if wagers differ. A changed lineup alone is dropped without asking.
    if (!this.hasZibEntriesChanged || (await ModalStore.Modals.Confirmation(question)).confirmed)
      this.props.onClose();
  };

  private finish(lineup: LineupPlayer[]) {
    // Bumped before the caller is told, so the nonce is already new when `onConfirm` runs.
    ProductStore.BumpRatingContestNonce(this.contest);
    this.props.onConfirm({ lineup });
  }

  /**
   * The part under the scrolling editor: detail text, pools and buttons. Clearing is offered only
   * when the info says both that the contest is entered and that it can be cleared.
   */
  private renderPanel(info: ContestDraftInfo, isEntered?: boolean) {
    return (
      <View style={[styles.panel, ThemeStore.Borders.Gray1, WindowStore.BottomInsetPaddingWithBuffer]}>
        {info.detailText ? (
          <KivoText type="label" color="secondary" centered numberOfLines={null}>
            {info.detailText}
          </KivoText>
        ) : null}
        <ZibContestControls
          info={info}
          zibContestEntries={this.zibContestEntries}
          onButtonPress={(pool) => void this.chooseWager(pool)}
        />
        <View style={styles.buttons}>
          {info.isEntered && info.canClear && (
            <TouchableIcon
              name="trash"
              fill={ThemeStore.Colors.Red}
              aria-label="Clear lineup"
              onPress={() => this.leave(this.clear)}
            />
          )}
          <PrimaryButton
            text={isEntered || info.isEntered ? 'Update' : 'Submit'}
            size="lg"
            onPress={() => this.leave(this.submit)}
            style={styles.fill}
          />
        </View>
      </View>
    );
  }

  override render() {
    // Info is still null before the first answer, so the header falls back to Draft and the
    // content below checks it again.
    const { info, draft } = this;
    const { contestId, isEntered } = this.props;
    return (
      <View style={styles.fill}>
        <TextButtonBar
          header={info?.titleText || 'Draft'}
          confirmText="Cancel"
          onConfirm={this.handleCancel}
        />
        <Loaded load={this.Load()}>
          {() =>
            info && (
              <>
                <FormScrollView
                  alwaysBounceVertical={false}
                  keyboardShouldPersistTaps="handled"
                  contentContainerStyle={styles.editor}
                >
                  <LineupEditor contestId={contestId} info={info} draft={draft} onChange={this.setDraft} />
                </FormScrollView>
                {this.renderPanel(info, isEntered)}
              </>
            )
          }
        </Loaded>
      </View>
    );
  }
}

const { ScreenPadding, Row } = StyleConstants;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  editor: { flexGrow: 1 },
  panel: { borderTopWidth: 1, paddingTop: 8, paddingHorizontal: ScreenPadding, gap: 10 },
  buttons: { ...Row, gap: ScreenPadding },
});
