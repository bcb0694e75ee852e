/*
 * Leads the user through the rounds of a bracket, one tab each, with a single button below. The
 * button moves to the next round until the last one, where it saves. Which tab is open is local
 * state, while the picks belong to the parent.
 */
import { observer } from 'mobx-react';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BracketMatchupRecord, BracketRecord } from '@/api/records/contests';
import { WindowStore } from '@/core/stores/WindowStore';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Tabs } from '@/ui/tabs/Tabs';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { BracketRound } from './BracketRound';
import { isComplete, isRoundComplete, type Picks, type Side } from './picks';

interface BracketTabsProps {
  bracket: BracketRecord;
  picks: Picks;
  onSelectionChange: (matchup: BracketMatchupRecord, side: Side) => void;
  onSave: () => Promise<unknown>;
}

/** A tab for each round, above the button that leads through them. */
export const BracketTabs = observer(function BracketTabs({ onSave, ...page }: BracketTabsProps) {
  // `page` is all that a round needs besides its index; `onSave` was taken out, as only the button
  // uses it.
  const { bracket, picks } = page;
  // Set only by the strip's `onChange`. The Next button asks the strip to move and does not touch
  // the index.
  const [index, setIndex] = useState(0);
  const strip = useRef<Tabs>(null);
  // The ids, such as `round_2`, are turned back into an index when a tab is chosen, so they must
  // be unique.
  const tabs = picks.rounds.map(({ round, label }) => ({ id: `round_${round}`, label }));
  // With no rounds this compares 0 to -1, and the button is a disabled Next. On the last round a
  // complete page is not enough to save: a changed early pick can empty a middle round while the
  // final keeps its pick, hence the added `isComplete`.
  const isLastRound = index === tabs.length - 1;
  return (
    <>
      {tabs.length > 0 && (
        <Tabs
          ref={strip}
          tabs={tabs}
          value={tabs[index].id}
          onChange={(id) => setIndex(tabs.findIndex((tab) => tab.id === id))}
          isSelectorScrollable={tabs.length > 3}
        >
          {tabs.map(({ id }, tabIndex) => (
            <BracketRound key={id} {...page} tabIndex={tabIndex} />
          ))}
        </Tabs>
      )}
      <View style={[styles.bar, WindowStore.BottomInsetPaddingWithBuffer]}>
        {!bracket.isLocked && (
          <PrimaryButton
            text={isLastRound ? 'Save Selections' : 'Next'}
            size="lg"
            isDisabled={!isRoundComplete(picks, index) || (isLastRound && !isComplete(picks))}
            onPress={isLastRound ? onSave : () => strip.current?.onSelectorChange(tabs[index + 1].id)}
          />
        )}
      </View>
    </>
  );
});

const styles = StyleSheet.create({ bar: { paddingTop: 8, paddingHorizontal: StyleConstants.ScreenPadding } });
