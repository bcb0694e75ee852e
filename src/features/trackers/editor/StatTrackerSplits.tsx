/*
 * Asks the server for the splits of one stat and value and lists them, or says that there are
 * none. An answer is taken only if it names the same value and stat as the request; otherwise the
 * load fails instead of showing numbers under the wrong line. The request is read from the props,
 * so the owner gives the component a new key for each line it should show.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { BoxScoreSplit } from '@/api/records/boxScores';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ScrollView } from '@/platform/scrolling/ScrollView';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { SplitRow } from './SplitRow';

type StatTrackerSplitsProps = Parameters<typeof Api.Player.GetPlayerBoxScoreSplits>[0] & {
  /** Of the player or the game. */
  label: string;
  valueLabel?: string;
};

/** How often a value was missed and passed, by kind of game. Key it by what it asks for. */
@FetchEnabled
@observer
export class StatTrackerSplits extends ScreenComponent<StatTrackerSplitsProps> {
  @observableRef private accessor splits: readonly BoxScoreSplit[] = [];

  Fetch = {
    Default: async () => {
      // Held before the wait, so that the answer is compared with what was sent and not with props
      // that came later.
      const asked = this.props;
      const { splits, value, statType } = await Api.Player.GetPlayerBoxScoreSplits(asked);
      // Both sides are converted because the answer may carry text where the request had a number:
      // '24.5' passes for 24.5, while '27.5' fails. An answer without a value becomes NaN and
      // fails too.
      if (Number(value) !== asked.value || String(statType) !== String(asked.statType)) {
        throw new Error('These are the splits of another line');
      }
      return splits ?? [];
    },
  };

  HandleFetch: FetchHandlers<StatTrackerSplits> = {
    Default: (splits) => {
      this.splits = splits;
    },
  };

  override render() {
    const { label, valueLabel } = this.props;
    return (
      <ScrollView nestedScrollEnabled style={styles.table} contentContainerStyle={styles.content}>
        <Loaded load={this.Load()}>
          {() =>
            this.splits.length === 0 ? (
              <EmptyState displayIcon="noStats" displayPhrase={`No stats available for ${label}`} />
            ) : (
              this.splits.map((split) => (
                <SplitRow
                  key={`${split.type}_${split.label}_${split.numGames}`}
                  split={split}
                  valueLabel={valueLabel}
                />
              ))
            )
          }
        </Loaded>
      </ScrollView>
    );
  }
}

/**
 * The fixed height keeps the buttons below in place while one set of splits gives way to the next.
 * Longer lists scroll inside it, and the growing content lets a short state fill it.
 */
const styles = StyleSheet.create({
  table: { minHeight: 280, maxHeight: 280 },
  content: { flexGrow: 1 },
});
