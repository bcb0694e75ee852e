/*
 * Loads one trade by its id and shows it in a drawer without its buttons. The fetch result lands
 * in an observable field, and the render function given to Loaded picks either the trade or an
 * empty state from it. The cards' own menus stay able to transfer.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { CardTrade } from '@/api/records/cards';
import type { Id } from '@/api/records/common';
import { CardHeight } from '@/constants/LayoutSizes';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { DrawerScrollView } from '@/ui/modals/DrawerScrollView';
import { MenuModalHeader } from '@/ui/modals/MenuModalHeader';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { UserCardTradeItem } from './UserCardTradeItem';

/** A trade to look at: the server has no operation that answers one. */
@FetchEnabled
@observer
export class UserCardTradeModal extends ScreenComponent<ModalProps & { tradeId: Id }> {
  /**
   * Null stands both for not yet loaded and for not found; it is Loaded that keeps the two apart.
   * Just the reference is observed, so a change must replace the whole trade.
   */
  @observableRef private accessor trade: CardTrade | null = null;

  /**
   * The props object itself is the request's argument, which is how tradeId gets there.
   */
  Fetch = { Default: () => Api.Collecting.GetUserCardTradeById(this.props) };

  HandleFetch: FetchHandlers<UserCardTradeModal> = {
    Default: ({ trade }) => {
      this.trade = trade ?? null;
    },
  };

  /**
   * An arrow field keeps its "this" when it is handed to Loaded as a child.
   */
  private readonly renderTrade = () =>
    this.trade ? (
      <UserCardTradeItem trade={this.trade} canTransfer hideControls />
    ) : (
      <EmptyState displayIcon="cards" displayPhrase="This trade no longer exists" />
    );

  override render() {
    return (
      <DrawerScrollView contentContainerStyle={styles.drawer}>
        <MenuModalHeader header="Trade" style={styles.header} />
        <Loaded load={this.Load()}>{this.renderTrade}</Loaded>
      </DrawerScrollView>
    );
  }
}

/**
 * The minimum height builds on that of a card, so the drawer doesn't shrink to its header when
 * there is little to show.
 */
const styles = StyleSheet.create({
  drawer: { minHeight: CardHeight + 62, paddingTop: StyleConstants.VerticalItemPadding },
  header: { marginBottom: StyleConstants.ScreenPadding },
});
