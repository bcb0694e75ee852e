/*
 * Loads the currency info when the panel is shown and hands it to `CurrencyOffer`, which draws
 * either the packs or the reason for having none. `Fetch` names the request, `HandleFetch` stores
 * its answer in `info`, and `Loaded` holds back the offer until then.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Api } from '@/api/Api';
import type { CurrencyInfo } from '@/api/records/currency';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { Loaded } from '@/ui/feedback/Loaded';
import { Spinner } from '@/ui/feedback/Spinner';
import { CurrencyOffer } from './CurrencyOffer';

/** Lets whoever is short of a price top up on the spot. Its holder decides when it shows. */
@FetchEnabled
@observer
export class VirtualCurrencyInlinePurchase extends ScreenComponent<{ style?: StyleProp<ViewStyle> }> {
  /**
   * Replaced as a whole by each answer; changing a property inside it would not redraw the panel.
   */
  @observableRef private accessor info: CurrencyInfo = {};

  Fetch = { Default: () => Api.VirtualCurrency.GetVirtualCurrencyInfo() };

  /**
   * An answer without info becomes an empty object, which the offer can still read.
   */
  HandleFetch: FetchHandlers<VirtualCurrencyInlinePurchase> = {
    Default: ({ info }) => {
      this.info = info ?? {};
    },
  };

  override render() {
    return (
      <View style={[styles.panel, this.props.style]}>
        <Loaded load={this.Load()} placeholder={<Spinner />} isInline>
          {() => <CurrencyOffer info={this.info} messageLines={null} />}
        </Loaded>
      </View>
    );
  }
}

/**
 * The minimum height keeps room for the packs while the spinner stands there.
 */
const styles = StyleSheet.create({
  panel: { minHeight: 78, alignSelf: 'stretch', justifyContent: 'center' },
});
