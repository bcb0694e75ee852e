/*
 * Loads one position with its transactions and shows them as a ticket over a feed. The answer
 * lands in two observables, from which the feed's rows are derived through a filter that holds
 * back spoilers. Sharing takes a picture of the ticket alone and sends it with the position's id;
 * both a press on the ticket and the bar from renderBar start it. The bar stands outside Loaded,
 * so it is drawn whatever the state of the load.
 */
import { compareShallow, computed, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { CurrencyTransaction } from '@/api/records/currency';
import type { PositionRecord } from '@/api/records/predictions';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { oneAtATime } from '@/core/screens/oneAtATime';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { NoPredictions } from '@/features/markets/NoPredictions';
import { isSpoiler } from '@/navigation/links/isSpoiler';
import { CapturedView } from '@/shared/sharing/CapturedView';
import { ScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { ShareService } from '@/shared/sharing/ShareService';
import { Loaded } from '@/ui/feedback/Loaded';
import { Feed } from '@/ui/lists/feed/Feed';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { PredictionTicketDisplay } from './PredictionTicketDisplay';

interface PositionContentProps {
  /** Without it there is no position to be found. */
  ledgerId?: Id;
  showBranding?: boolean;
  /** Stands above the rest, and is handed the way to share once there is a position. */
  renderBar?: (share?: () => unknown) => ReactNode;
}

/** One position: its ticket, which a press shares, over its transactions. */
@FetchEnabled
@observer
export class PredictionPositionContent extends ScreenComponent<PositionContentProps> {
  /**
   * Both fields are observed by reference: assign a new value, since a change made inside the
   * object or array redraws nothing.
   */
  @observableRef private accessor position: PositionRecord | undefined;
  @observableRef private accessor items: readonly CurrencyTransaction[] = [];

  /**
   * Tied to the CapturedView around the ticket in render, so the feed and the bar stay out of the
   * picture.
   */
  private readonly taker = new ScreenshotTaker();

  Fetch = {
    Default: async () => {
      // With no ledgerId the server isn't asked. The null answer then clears both fields below,
      // and render ends at "Position not found".
      const { ledgerId } = this.props;
      return ledgerId ? Api.Prediction.GetPosition({ ledgerId }) : null;
    },
  };

  HandleFetch: FetchHandlers<PredictionPositionContent> = {
    Default: (answer) => {
      this.position = answer?.position;
      this.items = answer?.items ?? [];
    },
  };

  /** A payout would tell who sees the game late how that has ended. */
  @computed({ equals: compareShallow }) private get toldItems() {
    // Comparing shallowly means that a reload which gives the same item objects in a new array
    // doesn't rebuild the rows.
    const path = this.position?.gameDisplay?.path;
    // A negative value is kept whatever its time: -50 stays, while 120 stays only if isSpoiler
    // clears its transactedAt. Zero is checked like a payout.
    return this.items.filter(({ value, transactedAt }) => value < 0 || !isSpoiler(path, transactedAt));
  }

  @computed private get rows() {
    return this.toldItems.map((item): FeedItem => ({ type: 'Transaction', id: item.id, item }));
  }

  /**
   * Wrapped so that a second press during a share doesn't start another one beside it.
   */
  private readonly share = oneAtATime(async () => {
    if (!this.position) return;
    // A position without a shared id is shared under its own.
    const sharedPositionId = this.position.sharedPositionId ?? this.position.id;
    // The picture is awaited before the service is called, so if taking it fails nothing is
    // shared.
    await ShareService.SharePredictionPosition({ sharedPositionId, screenshotInfo: await this.taker.Take() });
  });

  override render() {
    const { showBranding, renderBar } = this.props;
    // Reading position and rows here is what makes this render follow them.
    const { position, rows, share } = this;
    // The bar gets undefined in place of share while there is no position, so it can't offer to
    // share nothing.
    return (
      <View style={styles.content}>
        {renderBar?.(position && share)}
        <Loaded load={this.Load()}>
          {() =>
            position ? (
              <>
                <CapturedView taker={this.taker} style={styles.ticket}>
                  <PredictionTicketDisplay
                    position={position}
                    showBranding={showBranding}
                    canNavigateUser
                    onPress={share}
                  />
                </CapturedView>
                <Feed items={rows} itemBorder={null} />
              </>
            ) : (
              <NoPredictions
                phrase="Position not found"
                instructions="This prediction position may have been removed or does not exist."
              />
            )
          }
        </Loaded>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  ticket: { padding: StyleConstants.ScreenPadding },
});
