/*
 * Shows one person's achievements in rows of two, with selectors for category and view above and
 * examples of locked ones at the end. A choice changes an observable that the paged list has in
 * its filter, so the list starts over; answers come back through itemsOf, which also stores the
 * selectors' options, the count and the examples. Following starts on mount and must be stopped on
 * unmount. The host can call onRefresh to load again from the start.
 */
import { chunk, pick } from 'es-toolkit';
import { actionBound, computed, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { CollectionAchievement as Achievement, CollectionAchievementInfo } from '@/api/records/cards';
import type { Id } from '@/api/records/common';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import type { CollectionKey } from '@/features/collection/CollectionKey';
import { EntityCollectionControls } from '@/shared/cards/viewer/EntityCollectionControls';
import { Loaded } from '@/ui/feedback/Loaded';
import { NextPages } from '@/ui/lists/NextPages';
import { KivoText } from '@/ui/text/KivoText';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { CollectionAchievement } from './CollectionAchievement';

/**
 * Stands for no category in the selector; the request sends null in its place.
 */
const AllCategories = 'all';

function Tiles({ achievements }: { achievements: readonly Achievement[] }) {
  // An odd last tile gets an empty cell beside it, so that it keeps half the width instead of
  // filling the row.
  return chunk(achievements, 2).map(([left, right]) => (
    <View key={left.id} style={styles.row}>
      <CollectionAchievement achievement={left} style={styles.cell} />
      {right ? (
        <CollectionAchievement key={right.id} achievement={right} style={styles.cell} />
      ) : (
        <View style={styles.cell} />
      )}
    </View>
  ));
}

const Title = ({ text }: { text: string }) => <KivoTextHeader style={styles.title}>{text}</KivoTextHeader>;

/** What a collection has unlocked, page by page, and at the end some of what it has not. Its host scrolls it. */
@observer
export class EntityCollectionAchievements extends Component<CollectionKey> {
  /** Of the first answer: the selectors keep their options. */
  @observableRef private accessor info: CollectionAchievementInfo | undefined;
  /**
   * Those of the latest answer, not a running list.
   */
  @observableRef private accessor examples: readonly Achievement[] = [];
  @observable private accessor count = 0;
  @observable private accessor collectingCategoryId: Id = AllCategories;
  @observable private accessor chosenView: Id | undefined;

  /**
   * Picked once, so the list stays with the collection it was made for; another collection needs a
   * new instance.
   */
  private readonly collection = pick(this.props, ['userId', 'sport', 'season', 'entityType']);
  private stopFollowing?: () => void;

  /**
   * The offset counts unlocked tiles: with one of them and one example loaded, the next page asks
   * from 1, not 2. An offset of 0 stays 0, so a refresh starts at the top whatever is still held.
   */
  private readonly achievements = new PagedList({
    request: ({ offset }: Cursor<Achievement>) =>
      Api.Collecting.GetCollectionAchievements({
        ...this.collection,
        view: this.view?.toString(),
        collectingCategoryId: this.collectingCategoryId === AllCategories ? null : this.collectingCategoryId,
        // The server counts without the examples.
        offset: offset && this.unlocked.length,
      }),
    itemsOf: ({ achievements, count, info }, { isFirst }) => {
      this.info ??= info;
      this.examples = achievements?.filter(({ isExample }) => isExample) ?? [];
      // Later pages set the count only while it is 0, so a total from the first page is not
      // overwritten.
      if (isFirst || !this.count) this.count = count ?? 0;
      return achievements;
    },
    isLast: ({ hasMore }) => !hasMore,
    // Names chosenView rather than view: view changes by itself when the first answer brings the
    // options, and that must not look like a new filter.
    filter: () => [this.collectingCategoryId, this.chosenView],
  });

  readonly onRefresh = () => void this.achievements.Reset();

  @computed private get unlocked(): readonly Achievement[] {
    return this.achievements.Items.filter(({ isExample }) => !isExample);
  }

  /**
   * Undefined until the first answer, then its first option unless the user has chosen.
   */
  private get view(): Id | undefined {
    return this.chosenView ?? this.info?.viewOptions?.[0]?.id;
  }

  @actionBound private setCategory({ value }: { value: Id }) {
    this.collectingCategoryId = value;
  }

  @actionBound private setView({ value }: { value: Id }) {
    this.chosenView = value;
  }

  override componentDidMount() {
    this.stopFollowing = this.achievements.Follow();
  }

  override componentWillUnmount() {
    this.stopFollowing?.();
  }

  private renderEnd() {
    const { achievements, info, examples } = this;
    // Until the last page is in, the loader for the next one stands here, so the instructions and
    // examples cannot appear between pages.
    if (!achievements.HasEnded) return <NextPages list={achievements} />;
    return (
      <>
        {info?.instructions ? (
          <>
            <Title text="Instructions" />
            <KivoText color="secondary" numberOfLines={null}>
              {info.instructions}
            </KivoText>
          </>
        ) : null}
        {examples.length > 0 && <Title text={info?.examplesHeader || 'Yet to unlock'} />}
        <Tiles achievements={examples} />
      </>
    );
  }

  /**
   * The selectors sit outside Loaded and depend on info alone, so they do not vanish while another
   * category loads.
   */
  override render() {
    const { achievements, info } = this;
    return (
      <>
        {info && (
          <EntityCollectionControls
            categoryOptions={info.categoryOptions}
            collectingCategoryId={this.collectingCategoryId}
            onCategoryChange={this.setCategory}
            viewOptions={info.viewOptions}
            view={this.view}
            onViewChange={this.setView}
            count={achievements.HasLoaded ? this.count : 0}
            countIcon="certificate"
            hideFilter
          />
        )}
        <Loaded load={achievements}>
          {() => (
            <View style={styles.content}>
              <Tiles achievements={this.unlocked} />
              {this.renderEnd()}
            </View>
          )}
        </Loaded>
      </>
    );
  }
}

const styles = StyleSheet.create({
  content: { gap: 8, padding: StyleConstants.ScreenPadding, paddingBottom: 32 },
  row: { flexDirection: 'row', gap: 8 },
  cell: { flex: 1 },
  title: { marginTop: 8 },
});
