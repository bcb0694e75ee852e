/*
 * Shows what passes earned on one day, grouped by sport, and lets the user claim row by row. The
 * fetch fills sportEarnings and info, and sportId picks the group that the rows and the remaining
 * count come from. A claim goes through handleClaim: confirmation, a fresh look at the day, the
 * claim itself, then either an update of the group in memory or a new load. processingId is held
 * over all these steps and keeps a second claim from starting meanwhile.
 */
import { compact } from 'es-toolkit';
import { action, actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { HistoricalEarnings, PassEarning, SportEarnings } from '@/api/records/cards';
import type { Day, Id } from '@/api/records/common';
import type { SportTypes } from '@/constants/SharedConstants';
import { SportTypeDisplay } from '@/constants/sports/SportDisplay';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { send } from '@/core/screens/send';
import { HomeStore } from '@/core/stores/HomeStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { StringTools } from '@/core/tools/StringTools';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { UserCardHistoricalEarningsItem } from '@/shared/cards/UserCardHistoricalEarningsItem';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

const claimsText = (count: number) => StringTools.Pluralize({ count, label: 'claim' });

/**
 * The count is made a string first because compact would drop the number 0, while '0' stays and
 * gives "0 NBA claims remaining". A sport without a display label just leaves its word out.
 */
const remainingText = ({ sport, claimsRemaining: count }: SportEarnings) =>
  compact([String(count), SportTypeDisplay[sport]?.label, claimsText(count), 'remaining']).join(' ');

interface EarningsDayProps {
  day: Day;
  /** The day was open to claims, and is no longer. */
  onClosed(): void;
}

/** What the user's passes earned on one day, sport by sport, to be claimed one at a time. */
@FetchEnabled
@observer
export class UserCardHistoricalEarningsDay extends ScreenComponent<EarningsDayProps> {
  /**
   * Only the reference is observed, so a change has to put a new array here, as showClaimed does.
   * Changing a row in place would not redraw anything.
   */
  @observableRef private accessor sportEarnings: readonly SportEarnings[] = [];
  @observableRef private accessor info: Omit<HistoricalEarnings, 'sportEarnings'> = {};
  /**
   * Starts with the home's sport, read once when the view is made. It may name a sport that this
   * day lacks until HandleFetch corrects it.
   */
  @observable private accessor sportId: SportTypes | undefined = HomeStore.Sport;
  /**
   * The pass whose claim is under way, or null. It is compared with null and not tested for truth,
   * so that an id of 0 would count as well.
   */
  @observable private accessor processingId: Id | null = null;

  Fetch = { Default: () => Api.Collecting.GetCardHistoricalEarnings({ day: this.props.day }) };

  HandleFetch: FetchHandlers<UserCardHistoricalEarningsDay> = {
    Default: ({ sportEarnings, ...info }) => {
      this.sportEarnings = sportEarnings ?? [];
      this.info = info;
      // Has to follow the assignment above, since sportEarning searches the new list. With NHL and
      // NBA loaded, a choice of NBA survives a reload; with NHL alone the choice moves to NHL;
      // with no groups it becomes undefined and the empty state shows.
      if (!this.sportEarning) this.sportId = this.sportEarnings[0]?.sport;
    },
  };

  private get sportEarning() {
    return this.sportEarnings.find(({ sport }) => sport === this.sportId);
  }

  @actionBound private selectSport(sport: SportTypes) {
    this.sportId = sport;
  }

  @action private setProcessing(id: Id | null) {
    this.processingId = id;
  }

  private readonly handleClaim = async (pass: PassEarning) => {
    const count = this.sportEarning?.claimsRemaining ?? 0;
    // Guards the handler itself, so it holds even for a press that arrives before the disabled
    // buttons are drawn.
    if (count < 1 || this.processingId !== null) return;
    // Set before the first await: a second press while the confirmation is open already finds it
    // and returns.
    this.setProcessing(pass.id);
    const { confirmed } = await ModalStore.Modals.Confirmation({
      header: 'Claim',
      text: `You have ${count} ${claimsText(count)} remaining for this sport today. Are you sure you want to use a claim?`,
    });
    // Each step runs only if the one before it succeeded. Declining sends nothing, and a day that
    // is closed or could not be checked stops before the claim.
    const answer =
      confirmed &&
      (await this.checkDay()) &&
      (await send(Api.Collecting.ClaimCardHistoricalEarnings({ id: pass.id })));
    // No answer after a confirmation covers three cases: the check failed, the day has closed, or
    // the claim itself failed. All three load the day again, while a declined claim leaves
    // everything as it is.
    if (answer) {
      this.showClaimed(pass, answer.claimsRemaining, answer.updatedProcessedPass);
      if (answer.message) ToastStore.Success({ message: answer.message });
    } else if (confirmed) {
      // If only the answer was lost, or another device was first, the claim is used all the same.
      this.Request();
    }
    // Reached after a declined claim too, so that the other rows can be pressed again.
    this.setProcessing(null);
  };

  /** A claim names no day: once another one is open, it would collect what that one has earned. */
  private async checkDay(): Promise<boolean> {
    const { day, onClosed } = this.props;
    const present = await send(Api.Collecting.GetCardHistoricalEarnings({ day }));
    // Without an answer this returns false, because a day of unknown state must not be claimed on.
    // An active day returns true, and only an inactive one goes on to the message and onClosed.
    if (!present || present.isActiveDay) return present !== null;
    ToastStore.Info({ message: present.detailMessage });
    onClosed();
    return false;
  }

  /**
   * Puts the server's new count and row fields into the loaded data, without a fetch. The group is
   * found by the pass's own sport, not by the selected one, as the user may have switched sport
   * while the claim was under way.
   */
  @action private showClaimed(
    { id, sport }: PassEarning,
    claimsRemaining: number,
    change?: Partial<PassEarning>,
  ) {
    this.sportEarnings = this.sportEarnings.map((group) => {
      if (group.sport !== sport) return group;
      // The change is laid over the row: { claimDisplay: 'Claimed', isDisabled: true } replaces
      // those two fields and keeps the earnings. A missing change adds nothing, and the count is
      // still updated.
      const passEarnings = group.passEarnings.map((row) => (row.id === id ? { ...row, ...change } : row));
      return { ...group, claimsRemaining, passEarnings };
    });
  }

  private readonly renderSports = () => {
    const { sportEarning, info, processingId } = this;
    if (!sportEarning) return <EmptyState displayIcon="cards" displayPhrase={info.emptyMessage} />;
    const canClaim = info.isActiveDay && sportEarning.claimsRemaining >= 1;
    // True for the other rows while a claim is under way. The row being claimed is left out and is
    // marked by isProcessing instead.
    const isWaiting = ({ id }: PassEarning) => processingId !== null && processingId !== id;
    // The scroll view has the sport as its key, so a change of sport mounts a new one that starts
    // at the top. A detailMessage from the server takes the place of the counted text.
    return (
      <>
        <PillToggle
          tabs={this.sportEarnings.map(({ sport, label }) => ({ id: sport, label }))}
          value={this.sportId}
          onChange={this.selectSport}
          style={ThemeStore.LightBottomBorderStyle}
        />
        <KivoText color="secondary" centered numberOfLines={null} style={styles.claims}>
          {info.detailMessage || remainingText(sportEarning)}
        </KivoText>
        <ScreenScrollView
          key={sportEarning.sport}
          contentContainerStyle={[styles.rows, WindowStore.BottomInsetPaddingWithBuffer]}
        >
          {sportEarning.passEarnings.map((pass) => (
            <UserCardHistoricalEarningsItem
              key={pass.id}
              passEarning={pass}
              isProcessing={processingId === pass.id}
              isDisabled={!canClaim || isWaiting(pass)}
              onClaim={this.handleClaim}
            />
          ))}
        </ScreenScrollView>
      </>
    );
  };

  override render() {
    return <Loaded load={this.Load()}>{this.renderSports}</Loaded>;
  }
}

const styles = StyleSheet.create({
  claims: { paddingVertical: 8, paddingHorizontal: StyleConstants.ScreenPadding },
  rows: { gap: 32, paddingTop: 8 },
});
