/*
 * Shows a paged feed for one sport, season and type, with a line of count text above it. The paged
 * list does the loading and holds the items; it is followed from mount to unmount, and each answer
 * also updates the count text. The owner can call refresh through a ref.
 */
import { observable } from 'mobx';
import { observer } from 'mobx-react';
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { ShopFeedItem } from '@/api/records/cards';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { EntityCollectionShopFeedItem } from '@/shared/cards/packs/EntityCollectionShopFeedItem';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { NextPages } from '@/ui/lists/NextPages';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import type { ShopSeason } from './ShopSeason';

/** The latest openings and trades. It stands in the tab's scroll view. */
@observer
export class EntityCollectionShopFeed extends Component<ShopSeason & { type: string }> {
  /**
   * Set from each answer as its items are taken out; an answer without one clears it, and the line
   * disappears.
   */
  @observable private accessor countString = '';
  private stop?: () => void;

  /**
   * The props are read for each request, but a change in them does not by itself start the list
   * over. The shop does that by giving the feed another key.
   */
  private readonly feed = new PagedList({
    request: ({ offset }: Cursor<ShopFeedItem>) => {
      const { sport, season, type } = this.props;
      return Api.Collecting.GetCollectionShopFeed({ sport, season, type, before: offset });
    },
    itemsOf: ({ feedItems, countString }) => {
      this.countString = countString ?? '';
      return feedItems;
    },
    isLast: ({ hasMore }) => !hasMore,
  });

  /**
   * Follow returns the function that ends it, which is kept for the unmount.
   */
  override componentDidMount() {
    this.stop = this.feed.Follow();
  }

  override componentWillUnmount() {
    this.stop?.();
  }

  /**
   * Silent, as it runs after a pack was opened while the feed is already on screen.
   */
  refresh() {
    void this.feed.Refresh({ isSilent: true });
  }

  override render() {
    const { feed } = this;
    return (
      <Loaded load={feed}>
        {() => (
          <>
            {this.countString ? (
              <KivoText type="label" color="secondary" style={styles.count}>
                {this.countString}
              </KivoText>
            ) : null}
            {feed.IsEmpty && <EmptyState />}
            {feed.Items.map((item) => (
              <EntityCollectionShopFeedItem key={item.id} item={item} />
            ))}
            <NextPages list={feed} />
          </>
        )}
      </Loaded>
    );
  }
}

const styles = StyleSheet.create({
  count: { marginBottom: 4, marginHorizontal: StyleConstants.ScreenPadding },
});
