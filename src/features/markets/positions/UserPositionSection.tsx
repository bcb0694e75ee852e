/*
 * Lists the user's positions in a market or futures group and keeps the list current. The first
 * load shows through Loaded; afterwards a cash-out on a ticket and a change reported by
 * watchBalance each request the same fetch again. Either way the answer replaces the whole list,
 * and the tickets are drawn from that.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { PositionRecord } from '@/api/records/predictions';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { NoPredictions } from '@/features/markets/NoPredictions';
import { watchBalance } from '@/shared/currency/watchBalance';
import { Loaded } from '@/ui/feedback/Loaded';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { OwnTicket, positionKey } from './OwnTicket';

/**
 * The key that is present tells the two kinds apart, so give just one of them.
 */
export type PositionSubject = { marketId: Id } | { futuresGroupId: Id };

/** What the user holds in one market, or in all of a group. */
@FetchEnabled
@observer
export class UserPositionSection extends ScreenComponent<PositionSubject> {
  /**
   * Replaced as a whole at each answer; pushing into it would redraw nothing.
   */
  @observableRef private accessor positions: readonly PositionRecord[] = [];
  private stopWatching?: () => void;

  Fetch = {
    Default: () => {
      const subject: PositionSubject = this.props;
      // This tests for the key, not its value: a futuresGroupId that is present but undefined
      // still asks for a group.
      return 'futuresGroupId' in subject
        ? Api.Prediction.GetUserPositionsForFuturesGroup(subject)
        : Api.Prediction.GetUserPositionsForMarket(subject);
    },
  };

  HandleFetch: FetchHandlers<UserPositionSection> = {
    // An answer without positions counts as an empty list, which brings up the "No predictions"
    // text.
    Default: ({ positions }) => {
      this.positions = positions ?? [];
    },
  };

  /**
   * Watching starts at mount and must end at unmount, so the function that stops it is kept.
   */
  override componentDidMount() {
    // An order whose sheet was closed while it was under way tells nobody else that it has filled.
    this.stopWatching = watchBalance(
      () => void this.Request('Default', { isRefresh: true, silentRefresh: true }),
    );
  }

  override componentWillUnmount() {
    // Otherwise a later balance change would still request data for a section that is gone.
    this.stopWatching?.();
  }

  /** As a refresh, so that tickets which could not be renewed don't pass for fresh. */
  readonly Reload = () => this.Request('Default', { isRefresh: true });

  /**
   * A field, so Loaded gets the same function at each render. Reload is one too, which lets the
   * memoised tickets skip needless redraws. Keys pair market and outcome, since a group's list can
   * span several markets.
   */
  private readonly renderPositions = () => (
    <>
      <KivoTextHeader type="comment" style={styles.header}>
        Your Predictions
      </KivoTextHeader>
      {this.positions.map((position) => (
        <OwnTicket key={positionKey(position)} position={position} onCashedOut={this.Reload} />
      ))}
      {this.positions.length === 0 && (
        <NoPredictions
          phrase="No predictions"
          instructions="Your predictions for this market will show here"
        />
      )}
    </>
  );

  override render() {
    return <Loaded load={this.Load()}>{this.renderPositions}</Loaded>;
  }
}

const styles = StyleSheet.create({
  header: { marginHorizontal: StyleConstants.ScreenPadding, marginTop: StyleConstants.VerticalItemPadding },
});
