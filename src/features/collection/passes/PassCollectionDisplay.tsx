import { pick } from 'es-toolkit';
import { actionBound, observable } from 'mobx';
import { observer } from 'mobx-react';
import { Component, createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WindowStore } from '@/core/stores/WindowStore';
import type { CollectionContentProps } from '@/features/collection/CollectionContent';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { PassCollectionCardDisplay } from './PassCollectionCardDisplay';
import { PassCollectionShop } from './PassCollectionShop';
import { PassCollectionShopBuyButton } from './PassCollectionShopBuyButton';

type Tab = 'cards' | 'shop';

const Tabs: { id: Tab; label: string }[] = [
  { id: 'cards', label: 'Cards' },
  { id: 'shop', label: 'Global' },
];

/** A person's passes of one kind; for whoever manages them, beside the shop. */
@observer
export class PassCollectionDisplay extends Component<CollectionContentProps> {
  @observable private accessor tab: Tab = 'cards';
  private readonly cards = createRef<PassCollectionCardDisplay>();
  private readonly shop = createRef<PassCollectionShop>();

  readonly onRefresh = () => (this.cards.current ?? this.shop.current)?.onRefresh();

  @actionBound private setTab(tab: Tab) {
    this.tab = tab;
  }

  override render() {
    const { tab } = this;
    const { userId, canManage, onCardSelected } = this.props;
    const kind = pick(this.props, ['sport', 'season', 'entityType']);
    return (
      <>
        {canManage && (
          <View style={[styles.tabRow, ThemeStore.LightBottomBorderStyle]}>
            <PillToggle tabs={Tabs} value={tab} onChange={this.setTab} isScrollable={false} />
            <PassCollectionShopBuyButton {...kind} />
          </View>
        )}
        <ScreenScrollView
          key={tab}
          testID="passes"
          removeClippedSubviews
          contentContainerStyle={WindowStore.BottomInsetPaddingWithBuffer}
          onRefresh={this.onRefresh}
        >
          {tab === 'shop' ? (
            <PassCollectionShop ref={this.shop} {...kind} />
          ) : (
            <PassCollectionCardDisplay
              ref={this.cards}
              {...kind}
              userId={userId}
              onCardSelected={onCardSelected}
            />
          )}
        </ScreenScrollView>
      </>
    );
  }
}

const { Row, ScreenPadding } = StyleConstants;

const styles = StyleSheet.create({
  tabRow: { ...Row, justifyContent: 'space-between', paddingRight: ScreenPadding },
});
