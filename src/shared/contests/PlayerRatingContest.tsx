/*
 * Loads a player rating contest and draws its header, lineup, controls and, where it applies, the
 * manager that reports live changes. The entry is the state they share: a fetch fills it, a live
 * update replaces it and a finished draft gives it a new lineup. Presses on the lineup and on the
 * main button meet in `open`, which checks the login and then leads to the leaderboard, the draft
 * or a message. An update that marks the contest invalid hides the whole card.
 */
import { actionBound, observable, observableRef, runInAction } from 'mobx';
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { ContestEntryInfo, ContestUpdate } from '@/api/records/contests';
import { PlayerRatingContestTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import type { SocketProps } from '@/core/screens/SocketEnabled';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { LoadingCard } from '@/shared/richText/LoadingCard';
import { CapturedView } from '@/shared/sharing/CapturedView';
import { ScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { ShareService } from '@/shared/sharing/ShareService';
import { Loaded } from '@/ui/feedback/Loaded';
import { ContentDisplayHeader } from '@/ui/text/ContentDisplayHeader';
import { KivoText } from '@/ui/text/KivoText';
import { ContestControls } from './ContestControls';
import type { Standing } from './lineups';
import { PlayerRatingContestDisplay } from './PlayerRatingContestDisplay';
import { PlayerRatingContestManager } from './PlayerRatingContestManager';
import { withUpdate } from './withUpdate';

interface ContestName {
  contestId: Id;
  contestType?: PlayerRatingContestTypes;
}

/**
 * The contest is named either directly in the props or under `node`, and `keyOf` brings both to
 * one form.
 */
type PlayerRatingContestProps = (ContestName | { node: ContestName }) &
  Pick<SocketProps, 'navigation'> & {
    source?: string;
    /** Shows the saved lineup of `userId`, without drafting or live changes. */
    isViewOnly?: boolean;
    /**
     * Sent only with the view-only request.
     */
    userId?: Id;
    isHomeModule?: boolean;
    style?: StyleProp<ViewStyle>;
  };

/**
 * The result is spread into the requests and modals, so they all name the same contest. A node
 * with only a `contestId` gets the type `Game`.
 */
function keyOf(props: PlayerRatingContestProps) {
  const { contestId, contestType = PlayerRatingContestTypes.Game } =
    'contestId' in props ? props : props.node;
  return { contestId, contestType };
}

/** A draft contest with the user's lineup, which scores live. */
@FetchEnabled
@observer
export class PlayerRatingContest extends ScreenComponent<PlayerRatingContestProps> {
  /**
   * Only the reference is observed, so a change has to assign a new object. Writing to a field of
   * the held one would not redraw the card.
   */
  @observableRef private accessor entry: ContestEntryInfo | null = null;
  /**
   * Nothing in this class sets it back, so the card stays hidden until it is mounted anew.
   */
  @observable private accessor shouldHide = false;

  /**
   * Worked out once, from the first props. To show another contest the owner has to mount a new
   * instance, for example through a different key.
   */
  private readonly contest = keyOf(this.props);
  /**
   * Links the drawn lineup with `share`: the captured view registers with the same taker that is
   * later asked for the picture.
   */
  private readonly taker = new ScreenshotTaker();

  Fetch = {
    Default: () => {
      const { isViewOnly, userId, source } = this.props;
      return isViewOnly
        ? Api.Game.GetPlayerRatingContestEmbed({ ...this.contest, userId, source })
        : Api.Game.GetPlayerRatingContest({ ...this.contest, source });
    },
  };

  HandleFetch: FetchHandlers<PlayerRatingContest> = {
    // A missing lineup becomes an empty list, since the controls read its length.
    Default: ({ playerRatingContestInfo: { info, lineup } }) => {
      this.entry = { info, lineup: lineup ?? [] };
    },
  };

  /**
   * Bound because it is handed to the manager as a bare function.
   */
  @actionBound private handleChange({ data }: { data?: ContestUpdate }) {
    // An update that comes before the first load is dropped, as there is no entry to merge it
    // into.
    if (!this.entry || !data) return;
    // The order matters: a refresh wins over an invalid mark, and only an update with neither is
    // merged.
    if (data.isRefresh) void this.Request();
    else if (data.isInvalid) this.shouldHide = true;
    else this.entry = withUpdate(this.entry, data);
  }

  /**
   * The main button passes nothing, while a press on the lineup may pass the standing it was made
   * on.
   */
  private async open({ zibContestType, isGuillotine = false }: Standing = {}) {
    // Has to be read before the wait, since the login check can turn a guest into a user and the
    // difference would be lost.
    const wasLoggedIn = AuthStore.LoggedIn;
    if (!(await AuthStore.VerifyLoggedIn())) return;
    // What is held is a guest's view, without the lineup that the account may have.
    const entry = wasLoggedIn ? this.entry : await this.loadOwn();
    if (!entry) return;
    const { contest, canEnter, permissionMessage } = entry.info;
    // A finalized contest shows its leaderboard whether or not the user could enter. Before that,
    // a press on a standing only gets a message, and the draft opens for those who can enter.
    // Without permission or a message nothing happens.
    if (contest.isFinalized) {
      const standing = { zibContestType: zibContestType ?? null, isGuillotine };
      await ModalStore.Modals.PlayerRatingContestLeaderboard({ ...this.contest, ...standing });
    } else if (zibContestType) ToastStore.Info({ message: 'Leaderboard will show when draft is complete' });
    else if (canEnter) await this.draft(entry);
    else if (permissionMessage) ToastStore.Info({ message: permissionMessage });
  }

  /**
   * Calls the fetch directly, so the entry on screen is not replaced here. Without an answer the
   * result is undefined, and `open` stops.
   */
  private async loadOwn() {
    return (await send(this.Fetch.Default()))?.playerRatingContestInfo;
  }

  private async draft({ lineup: held = [] }: ContestEntryInfo) {
    const isEntered = held.length > 0;
    const { lineup } = await ModalStore.Modals.PlayerRatingContestDraft({
      ...this.contest,
      lineup: held,
      isEntered,
    });
    // What was submitted without an answer may have gone through.
    if (!lineup) return void this.Request();
    // After the wait the code no longer runs inside an action, so the change needs one of its own.
    // The `&&=` leaves an entry that is still null as it is; otherwise the newest entry is copied,
    // which keeps live updates made during the draft.
    runInAction(() => {
      this.entry &&= { ...this.entry, lineup };
    });
  }

  private async share({ info }: ContestEntryInfo) {
    // The entry's own user comes first, so a view of somebody else's lineup is shared under that
    // user. The account's id is the fallback, and without either nothing is shared.
    const userId = info.userId ?? AuthStore.UserId;
    if (!userId) return;
    ShareService.SharePlayerRatingContest({
      ...this.contest,
      userId,
      screenshotInfo: await this.taker.Take(),
    });
  }

  private renderEntry(entry: ContestEntryInfo, props: PlayerRatingContestProps) {
    // The manager is mounted only with a nonce, a login and outside the view-only mode, so a
    // guest's card gets no live changes through it.
    const { isViewOnly, isHomeModule, navigation } = props;
    const { contest, userId, headerText, streakDisplay, nonce } = entry.info;
    return (
      <>
        {headerText && !isViewOnly ? (
          <ContentDisplayHeader header={headerText} style={styles.header}>
            {streakDisplay ? (
              <KivoText type="label" color="secondary" style={styles.streak}>
                {streakDisplay}
              </KivoText>
            ) : null}
          </ContentDisplayHeader>
        ) : null}
        <View style={styles.aroundPicture}>
          <CapturedView taker={this.taker} style={styles.picture}>
            <PlayerRatingContestDisplay
              contestInfo={entry}
              isViewOnly={isViewOnly}
              onPress={(line) => void this.open(line)}
            />
          </CapturedView>
        </View>
        <ContestControls
          contestInfo={entry}
          isViewOnly={isViewOnly}
          isHomeModule={isHomeModule}
          onPress={() => void this.open()}
          onStats={() =>
            void ModalStore.Modals.PlayerRatingContestStats({ ...this.contest, sport: contest.sport, userId })
          }
          onShare={() => this.share(entry)}
        />
        {!isViewOnly && nonce && AuthStore.LoggedIn ? (
          <PlayerRatingContestManager
            {...this.contest}
            contestNonce={nonce}
            navigation={navigation}
            onChange={this.handleChange}
          />
        ) : null}
      </>
    );
  }

  override render() {
    // The entry is read here and not inside the function given to `Loaded`, so this render
    // observes it wherever that function is called.
    const { entry, props } = this;
    if (this.shouldHide) return null;
    return (
      <View testID="contest" style={[styles.card, props.style]}>
        <Loaded load={this.Load()} placeholder={<LoadingCard style={styles.loading} />}>
          {() => entry && this.renderEntry(entry, props)}
        </Loaded>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  card: { minHeight: 152, paddingTop: 8 },
  loading: { flexGrow: 1 },
  header: { marginBottom: 8 },
  // The shared picture gets an edge that takes no room on the screen.
  aroundPicture: { margin: -8 },
  picture: { padding: 8 },
  streak: { marginLeft: 'auto' },
});
