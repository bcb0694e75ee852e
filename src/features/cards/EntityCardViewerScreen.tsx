/*
 * Fetches one card and scales it to fit the window's width and the page's measured height. Layout
 * events feed the height into an observable, and the scale is worked out from it during render. A
 * fetch that finds no card and a sale both leave the card null, which shows the same message.
 */
import { actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { EntityCard } from '@/api/records/cards';
import { CardHeight, CardWidth } from '@/constants/LayoutSizes';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { WindowStore } from '@/core/stores/WindowStore';
import { UntouchableStore } from '@/models/cards/UntouchableStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { EntityCardDisplay } from '@/shared/cards/EntityCardDisplay';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';

const SideMargin = 40;
const EndMargin = 20;

/** One card, as large as the window allows. */
@FetchEnabled
@observer
export class EntityCardViewerScreen extends ScreenComponent<ScreenProps<'EntityCardViewer'>> {
  @observableRef private accessor card: EntityCard | null = null;
  /**
   * Infinite until the first layout, so the width alone decides the scale at first.
   */
  @observable private accessor freeHeight = Number.POSITIVE_INFINITY;

  Fetch = { Default: () => Api.Collecting.GetCardById(this.props.route.params) };

  HandleFetch: FetchHandlers<EntityCardViewerScreen> = {
    Default: ({ card }) => {
      this.card = card;
      if (card) UntouchableStore.Process([card]);
    },
  };

  /**
   * The tighter side wins, which keeps the whole card in view. For a card of 320 by 500 in a
   * window 400 wide and a page 440 high, the width allows 320 / 320 = 1 and the height 400 / 500 =
   * 0.8, so the scale is 0.8.
   */
  private get scale() {
    return Math.min(
      (WindowStore.Width - 2 * SideMargin) / CardWidth,
      (this.freeHeight - 2 * EndMargin) / CardHeight,
    );
  }

  /**
   * A height of 40 or less would leave a scale of zero or below, so the last usable height is
   * kept.
   */
  @actionBound private handleLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // A screen that is covered may be laid out without any height.
    if (layout.height > 2 * EndMargin) this.freeHeight = layout.height;
  }

  /** Its menu would go on offering a card that is gone. */
  @actionBound private handleSold() {
    this.card = null;
  }

  /**
   * The transform enlarges or shrinks the card about its centre without changing its layout size,
   * so it stays centred on the page.
   */
  override render() {
    return (
      <View style={styles.page} onLayout={this.handleLayout}>
        <Loaded load={this.Load()}>
          {() =>
            this.card ? (
              <EntityCardDisplay
                card={this.card}
                canExpand={false}
                onCardQuickSold={this.handleSold}
                style={[styles.card, { transform: [{ scale: this.scale }] }]}
              />
            ) : (
              <EmptyState displayIcon="cards" displayPhrase="This card is gone" />
            )
          }
        </Loaded>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center' },
  card: { alignSelf: 'center' },
});
