/*
 * Frames the collection home with a header, or shows the signed-out view when there is no user.
 * Each socket greeting may refresh the home through its ref and also carries switches for the
 * earnings icon and the card marketplace. The web edition goes without the header.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { action, observable } from 'mobx';
import { observer } from 'mobx-react';
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SocketHandlers } from '@/api/sockets/SocketProtocol';
import { SocketTypes } from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled } from '@/core/screens/SocketEnabled';
import { ProductStore } from '@/core/stores/ProductStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { SignedOut } from '@/shared/signup/SignedOut';
import { CollectionHomeDisplay } from './CollectionHomeDisplay';
import { ItemShopScreenHeader } from './ItemShopScreenHeader';

/** The Cards tab. It connects with each return to it, and the server then says whether what it shows is stale. */
@SocketEnabled(SocketTypes.ItemShop)
@observer
export class ItemShopScreen extends ScreenComponent<ScreenProps<'ItemShop'>> {
  @observable private accessor showEarningsIcon = true;
  private readonly home = createRef<CollectionHomeDisplay>();
  /**
   * Not observable, as nothing drawn depends on it.
   */
  private lastAccessedAt?: Dayjs;

  SocketHandlers: SocketHandlers<'ItemShop'> = {
    InitialData: action(({ shouldRefresh, resetSecondsThreshold, ...switches }) => {
      // The first greeting never refreshes, since the home loads its own data on mounting.
      if (this.lastAccessedAt) {
        // With a threshold of 300, a gap of 299 seconds is still fresh and 300 is old. Without
        // one, age never counts.
        const isOld = dayjs().diff(this.lastAccessedAt, 'second') >= (resetSecondsThreshold ?? Infinity);
        if (shouldRefresh || isOld) this.home.current?.refresh({ isSilent: true });
      }
      // Set after the comparison, which would otherwise measure a gap of zero.
      this.lastAccessedAt = dayjs();
      this.showEarningsIcon = Boolean(switches.showEarningsIcon);
      ProductStore.SetCardMarketplaceEnabled(switches.cardMarketplaceEnabled);
    }),
  };

  override render() {
    const userId = AuthStore.UserId;
    return (
      <View style={styles.screen}>
        {!AppConfig.IsWeb && <ItemShopScreenHeader showEarningsIcon={this.showEarningsIcon} />}
        {userId ? <CollectionHomeDisplay ref={this.home} userId={userId} /> : <SignedOut />}
      </View>
    );
  }
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
