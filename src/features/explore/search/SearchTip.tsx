/*
 * Shows a small tip with an example search for the current sport, placed just above the search
 * bar. Whether it shows depends on observable state: the stored intro flag, the toasts on screen
 * and, for the All scope, the home sport. Pressing it sets the flag, which hides it through the
 * same observer.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { BySport } from '@/api/records/common';
import { SportTypes } from '@/constants/SharedConstants';
import { HomeStore } from '@/core/stores/HomeStore';
import { ProductStore } from '@/core/stores/ProductStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { Tip } from '@/ui/feedback/Tip';
import { SearchStore } from './SearchStore';

/**
 * A sport that is missing here gets no tip.
 */
const TipSearches: BySport<string> = {
  [SportTypes.NCAAM]: 'walkoff',
  [SportTypes.NCAAF]: 'Alabama touchdown',
  [SportTypes.NHL]: 'hattrick',
  [SportTypes.MLB]: 'walkoff homerun',
  [SportTypes.NCAABB]: 'homerun',
  [SportTypes.NBA]: 'Ivo Tanaka-Hill dunk',
  [SportTypes.WNBA]: 'Quinn Ridley three',
  [SportTypes.NFL]: 'Luca Okonjo touchdown',
  [SportTypes.Golf]: 'Callum Ashdown eagle',
  [SportTypes.Soccer]: 'Felix Sorensen goal',
  [SportTypes.UFC]: 'Emeka Lockhart knockout',
};

export const dismissSearchTip = () => void ProductStore.SetIntroFlag('hasUpsoldSearch');

/** Floats above the search bar until it is pressed or the bar is used, once on each device. */
export const SearchTip = observer(function SearchTip({ sport }: { sport: SportTypes }) {
  // All has no example of its own, so it borrows that of the home sport: with NBA there, the tip
  // offers 'Ivo Tanaka-Hill dunk'.
  const example = TipSearches[sport === SportTypes.All ? HomeStore.Sport : sport];
  // One tip at a time: the other tells of what was just pressed.
  const hasOther = ToastStore.toasts.some(({ isTip }) => isTip);
  if (ProductStore.IntroFlags.hasUpsoldSearch || !example || hasOther) return null;
  // The bar's height is observable, so the tip moves up when the bar grows.
  return (
    <View style={[styles.place, { bottom: SearchStore.searchInputHeight }]}>
      <Tip toast={{ message: `Try searching for "${example}"` }} onGotIt={dismissSearchTip} />
    </View>
  );
});

/**
 * The place spans the full width; box-none lets touches beside the tip reach what lies beneath.
 */
const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 30,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
});
