/*
 * Shows a login button, a spinner or the row of packs, depending on the user and on whether the
 * purchase is ready. One `CurrencyPurchase` serves the whole row, so its single price id marks the
 * tile being bought and blocks the others.
 */
import { observer } from 'mobx-react';
import { useLayoutEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AuthStore } from '@/core/accounts/AuthStore';
import { TextButton } from '@/ui/buttons/TextButton';
import { Spinner } from '@/ui/feedback/Spinner';
import { CurrencyPurchase, type PurchaseTerms } from './CurrencyPurchase';
import { VirtualCurrencyProduct } from './VirtualCurrencyProduct';

/** The packs of currency, side by side. A badge stands out 18 above them. */
export const VirtualCurrencyPurchaseProducts = observer(function VirtualCurrencyPurchaseProducts({
  style,
  ...terms
}: PurchaseTerms & { style?: StyleProp<ViewStyle> }) {
  // The initializer runs once per mount, so the purchase under way survives redraws. The function
  // that `SetUp` returns becomes the effect's cleanup.
  const [purchase] = useState(() => new CurrencyPurchase());
  // biome-ignore lint/correctness/useExhaustiveDependencies: the store is asked once.
  useLayoutEffect(() => purchase.SetUp(terms), []);

  // Packs wait for readiness because an earlier press would skip the store and go to the web.
  if (!AuthStore.UserId || !purchase.isReady) {
    return (
      <View style={[styles.box, style]}>
        {AuthStore.UserId ? (
          <Spinner />
        ) : (
          <TextButton text="Please login to purchase" onPress={() => void AuthStore.VerifyLoggedIn()} />
        )}
      </View>
    );
  }
  // `Buy` gets the terms of the latest render, though `SetUp` saw those of the first.
  return (
    <View style={[styles.row, style]}>
      {terms.products?.map((product) => (
        <VirtualCurrencyProduct
          key={product.priceId}
          product={product}
          isLoading={product.priceId === purchase.isPurchasingPriceId}
          onPurchase={() => void purchase.Buy(product, terms)}
          style={styles.tile}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  box: { minHeight: 77, justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 1 },
  tile: { flex: 1 },
});
