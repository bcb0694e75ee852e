/*
 * Shows a paged list of scores whose source can be switched between several views. The chosen view
 * is an observable that the list's request and filter read when they are called, and that the
 * render reads to mark the active button. Scores become feed rows only at the last step, inside
 * the list view's render function.
 */
import { action, observable } from 'mobx';
import { observer } from 'mobx-react';
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { GetScores, type Score, type ScoreView, ScoreViews } from '@/gallery/pretendScores';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Feed } from '@/ui/lists/feed/Feed';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';
import { PagedListView } from '@/ui/lists/PagedListView';

const rowOf = ({ id, label }: Score): FeedItem => ({ type: 'GeneralListItem', id, label });

@observer
export class PagedSamples extends Component {
  /**
   * Declared ahead of `scores`, because fields are set in order and the functions given to the
   * list read this one.
   */
  @observable accessor view: ScoreView = 'Many';

  readonly scores = new PagedList({
    // The cursor is the last score already held. With none yet, `last` is undefined and so is
    // `after`, which asks for the start.
    request: ({ last }: Cursor<Score>) => GetScores({ view: this.view, after: last?.id }),
    itemsOf: ({ scores }) => scores,
    filter: () => this.view,
  });

  /**
   * Changes the view within a MobX action. Choosing the current view again assigns an equal value,
   * which MobX does not report as a change.
   */
  @action choose(view: ScoreView) {
    this.view = view;
  }

  override render() {
    // `items` comes after the spread options, so the mapped rows win over any `items` among them.
    return (
      <>
        <View style={styles.views}>
          {ScoreViews.map((view) => (
            <PrimaryButton
              key={view}
              size="sm"
              text={view}
              isTertiary={view !== this.view}
              onPress={() => this.choose(view)}
            />
          ))}
        </View>
        <PagedListView list={this.scores} empty={<EmptyState displayPhrase="No scores yet" />}>
          {(scores, options) => <Feed {...options} items={scores.map(rowOf)} />}
        </PagedListView>
      </>
    );
  }
}

const styles = StyleSheet.create({
  views: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 6, padding: 8 },
});
