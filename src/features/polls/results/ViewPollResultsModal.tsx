/*
 * Fetches the results of a poll and lists them in a tall drawer, one `PollResult` row for each
 * option. The results come from the server, while the winners, the push flag and the user's own
 * pick come in as props; `render` joins the two into feed items.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { PollRecord, PollResultRecord } from '@/api/records/polls';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { WindowStore } from '@/core/stores/WindowStore';
import { isSameId } from '@/core/tools/isSameId';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { Feed } from '@/ui/lists/feed/Feed';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface ViewPollResultsModalProps extends ModalProps, Pick<PollRecord, 'winningPollOptionIds' | 'isPush'> {
  pollId: Id;
  /** The user's pick. */
  pollOptionId?: Id;
}

/** How each of a poll's options has done. */
@FetchEnabled
@observer
export class ViewPollResultsModal extends ScreenComponent<ViewPollResultsModalProps> {
  /**
   * Empty before the answer as well as after one without results; `Loaded` decides when the list
   * or the empty state may show.
   */
  @observableRef private accessor results: readonly PollResultRecord[] = [];

  Fetch = { Default: () => Api.Poll.GetPollResults({ pollId: this.props.pollId }) };

  HandleFetch: FetchHandlers<ViewPollResultsModal> = {
    Default: ({ results }) => {
      this.results = results ?? [];
    },
  };

  override render() {
    const { pollId, pollOptionId, winningPollOptionIds, isPush } = this.props;
    // Built outside the function given to `Loaded`, so that this component's own render reads
    // `results` and follows its changes. A push marks every option as winning: with options 1, 2
    // and 3 and winner 2, just 2 gets the check mark, but with `isPush` all three do.
    const items = this.results.map(
      (result): FeedItem => ({
        type: 'PollResult',
        id: result.id,
        result,
        pollId,
        isWinning: isPush || winningPollOptionIds?.some((id) => isSameId(id, result.id)),
        isSelected: isSameId(result.id, pollOptionId),
      }),
    );
    return (
      <View style={WindowStore.LargeDrawerHeightStyle}>
        <View style={[styles.title, ThemeStore.ItemBorderedStyle]}>
          <KivoText type="heading4" bold centered role="heading">
            Poll results
          </KivoText>
        </View>
        <Loaded load={this.Load()}>
          {() =>
            items.length > 0 ? <Feed items={items} contentContainerStyle={styles.rows} /> : <EmptyState />
          }
        </Loaded>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  title: { height: 40, justifyContent: 'center' },
  // The button that closes the drawer lies over the end of the list.
  rows: { paddingBottom: 72 },
});
