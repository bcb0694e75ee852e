/*
 * Searches while the user types, lists what is found and keeps what is chosen. A keystroke sets
 * the query and starts a pause; when that ends, `refresh` requests the `Fetch` entry, and
 * `HandleFetch` takes the answer only if the query is still the same. Rendering then joins the
 * suggestions with `items` and `selectedKeyMap` to mark the rows. A press on a row either goes to
 * `onSelect` or adds to and removes from `items`. Rows and chips are matched by key, not by object
 * identity.
 */
import { debounce } from 'es-toolkit';
import { action, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { type ComponentType, createRef, type ReactNode } from 'react';
import { type ScrollViewInstance, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import { MentionTypes, type SportTypes } from '@/constants/SharedConstants';
import { PlatformInfo } from '@/core/PlatformInfo';
import { FetchEnabled } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { inSmallLetters } from '@/core/tools/inSmallLetters';
import { visibleText } from '@/core/tools/visibleText';
import { keepsFocus } from '@/platform/input/textFields';
import { ScrollView } from '@/platform/scrolling/ScrollView';
import { AnimationTools } from '@/ui/AnimationTools';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { Spinner } from '@/ui/feedback/Spinner';
import { HorizontalScrollView } from '@/ui/lists/HorizontalScrollView';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { KeyboardStore } from './KeyboardStore';
import { SearchBox, type SearchBoxProps } from './SearchBox';
import {
  type SearchParams,
  type SearchType,
  type Suggestion,
  type SuggestionProps,
  search,
} from './searches';

export interface SearchSelectorProps<Type extends SearchType, RowParams>
  extends Pick<SearchBoxProps, 'placeholder' | 'autoFocus' | 'showDone'> {
  type: Type;
  suggestionComponent: ComponentType<NoInfer<SuggestionProps<Type> & RowParams>>;
  /** Further props of every row. */
  suggestionParams?: RowParams;
  sport?: SportTypes | null;
  /** Further arguments of every search. After changing them, `refresh()`. */
  extraParams?: SearchParams<Type>;
  /**
   * Left out when rendering, so a change needs no new search. An answer with nothing but ignored
   * keys counts as no results.
   */
  ignoredKeys?: readonly Id[];
  /** Takes each choice. Without it the choices are collected in `items`, and shown as chips. */
  onSelect?: (suggestion: Suggestion<Type>) => unknown;
  /** The rows that the caller holds selected. */
  selectedKeyMap?: Readonly<Record<Id, boolean | undefined>>;
  /** Chosen from the start. */
  defaultUsers?: readonly { userName?: string; name?: string | null }[];
  isSingleSelect?: boolean;
  /** Only selected rows can be pressed. */
  isDisabled?: boolean;
  /** No suggestions until something is typed. */
  hideWhenEmpty?: boolean;
  header?: string;
  showsVerticalScrollIndicator?: boolean;
  /** Shown while the query is empty. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** What the selector itself reads of any suggestion. */
interface Named {
  key?: Id;
  id?: Id;
  userName?: string;
  name?: string | null;
  label?: string;
}

/**
 * `key` comes before `id`. Whatever compares suggestions goes through here, so the keys in
 * `ignoredKeys` and `selectedKeyMap` must be picked the same way.
 */
const keyOf = ({ key, id }: Named) => key ?? id ?? '';
const nameOf = ({ userName, name, label }: Named) => userName || name || label;

const TypingPauseMs = 500;

/** Searches the server as the user types, and lets them choose among what is found. */
@FetchEnabled
@observer
export class SearchSelector<Type extends SearchType = SearchType, RowParams = object> extends ScreenComponent<
  SearchSelectorProps<Type, RowParams>
> {
  /** What has been chosen. */
  @observableRef accessor items = (this.props.defaultUsers ?? []).map((user) => ({
    ...user,
    key: `${MentionTypes.User}_${user.userName ?? user.name}`,
  })) as unknown as readonly Suggestion<Type>[];

  @observable private accessor query = '';
  /**
   * Covers the pause between a keystroke and its request, while its own fetch has not begun.
   * Without it the old answer would pass for the new query's, down to a "No results".
   */
  @observable private accessor isWaitingToLoad = false;
  @observableRef private accessor suggestions: readonly Suggestion<Type>[] = [];
  /** Each answer gets a new list, which starts at the top. */
  @observable private accessor scrollKey = 1;

  private readonly chips = createRef<ScrollViewInstance>();

  Fetch = {
    Default: async () => {
      // Read before the wait and sent along with the answer, since `this.query` may have changed
      // by then.
      const { query } = this;
      const { type, sport, extraParams, hideWhenEmpty } = this.props;
      return {
        query,
        found: hideWhenEmpty && !query ? [] : await search(type, { query, sport, ...extraParams }),
      };
    },
  };

  HandleFetch = {
    Default: ({ query, found }: { query: string; found: Suggestion<Type>[] }) => {
      // The user has typed on, and the request for that still waits for a pause.
      if (query !== this.query) return;
      // Reached only by the answer to the current query. If 't' is answered when the field holds
      // 'th', the rows stay as they were and the spinner goes on.
      this.suggestions = found;
      this.scrollKey += 1;
    },
  };

  /** Searches for the current query now. */
  readonly refresh = action(() => {
    // Drops a pause still running, which would otherwise send the same query a second time.
    this.refreshAfterPause.cancel();
    this.isWaitingToLoad = false;
    return this.Request();
  });

  /**
   * Each call starts the pause afresh: keys at 0, 300 and 600 ms lead to one search, at 1100.
   */
  private readonly refreshAfterPause = debounce(() => void this.refresh(), TypingPauseMs);

  override componentWillUnmount() {
    // Otherwise a pause still running would send a request for a selector that is gone.
    this.refreshAfterPause.cancel();
  }

  private readonly handleType = action((text: string) => {
    const isGroups = this.props.type === 'groups';
    // Groups are searched for as typed, all else in small letters. The field shows `query` too, so
    // the user sees the small letters.
    const query = isGroups ? text : inSmallLetters(text);
    if (query === this.query) return;
    // What groups list for an empty query is dropped at the first letter. In any other case the
    // old rows wait for the new answer.
    if (isGroups && !this.query) this.suggestions = [];
    this.query = query;
    this.isWaitingToLoad = true;
    // An emptied field has no more typing to wait for. `refresh` also cancels the pause of the
    // letters just deleted, so their search is not sent.
    if (query) this.refreshAfterPause();
    else this.refresh();
  });

  private readonly handleChoose = action((_text: string, suggestion: Suggestion<Type>) => {
    AnimationTools.LayoutDefault();
    if (this.props.onSelect) this.props.onSelect(suggestion);
    else if (this.isChosen(suggestion)) this.remove(suggestion);
    else {
      // A new array, because `items` is observed by reference and a `push` would go unnoticed.
      this.items = [...this.items, suggestion];
      // The new chip is rendered after this action has ended, so the scroll waits a frame to reach
      // it.
      requestAnimationFrame(() => this.chips.current?.scrollToEnd());
    }
  });

  private isChosen(suggestion: Named) {
    return this.items.some((item) => keyOf(item) === keyOf(suggestion));
  }

  @action private remove(removed: Named) {
    this.items = this.items.filter((item) => keyOf(item) !== keyOf(removed));
  }

  private renderChips() {
    return (
      <HorizontalScrollView ref={this.chips} style={styles.chipRow} contentContainerStyle={styles.chips}>
        {this.items.map((item) => (
          <PrimaryButton
            key={keyOf(item)}
            size="sm"
            inverted
            text={nameOf(item)}
            aria-label={`Remove ${nameOf(item)}`}
            hitSlop={StyleConstants.DefaultSmallHitSlop}
            onPress={() => this.remove(item)}
          />
        ))}
      </HorizontalScrollView>
    );
  }

  private renderRow(suggestion: Suggestion<Type>) {
    const { suggestionComponent: Row, suggestionParams, selectedKeyMap, isSingleSelect } = this.props;
    const isSelected = this.isChosen(suggestion) || Boolean(selectedKeyMap?.[keyOf(suggestion)]);
    // When full, the unselected rows are disabled and the selected ones are not, so a choice can
    // be taken back. With `isSingleSelect` and 'theo' in `items`, 'mara' is disabled and 'theo'
    // can still be pressed.
    const isFull = Boolean(this.props.isDisabled || (isSingleSelect && this.items.length > 0));
    return (
      <Row
        key={keyOf(suggestion)}
        suggestion={suggestion}
        onChoose={this.handleChoose}
        isSelected={isSelected}
        isDisabled={isFull && !isSelected}
        isCheckbox
        {...(suggestionParams as RowParams)}
      />
    );
  }

  private renderResults() {
    const { ignoredKeys, hideWhenEmpty, children } = this.props;
    const { HasLoaded } = this.Load();
    // Also of a later search: what an earlier one has found is no answer to it.
    const HasFailed = Boolean(this.FetchFailed.Default);
    // Text with nothing visible in it counts as blank here and gets no "No results", but it does
    // hide `children`, which go by the query itself.
    const isBlank = !visibleText(this.query);
    const isLoading = this.isWaitingToLoad || Boolean(this.Fetching.Default);
    // With `hideWhenEmpty` the old rows go as soon as the field is cleared, ahead of the empty
    // answer.
    const isShown = HasLoaded && !(hideWhenEmpty && isBlank);
    const rows = isShown ? this.suggestions.filter((each) => !ignoredKeys?.includes(keyOf(each))) : [];
    return (
      <>
        {isLoading && <Spinner useDefaultSpacing style={styles.spinner} />}
        {!isLoading && !this.query && children}
        {!isLoading && HasFailed && (
          <LoadFailed load={{ Retry: this.refresh }} needsPress={HasLoaded} style={styles.failed} />
        )}
        {!isLoading && !HasFailed && isShown && !isBlank && rows.length === 0 && (
          <KivoText color="secondary" centered style={StyleConstants.ItemPadding}>
            No results
          </KivoText>
        )}
        {rows.length > 0 && <View {...keepsFocus}>{rows.map((row) => this.renderRow(row))}</View>}
      </>
    );
  }

  /**
   * The text field stands outside the `ScrollView`, whose key changes with each accepted answer.
   * The list is mounted anew and the field keeps its focus.
   */
  override render() {
    const { header, onSelect, placeholder, autoFocus, showDone } = this.props;
    const { showsVerticalScrollIndicator = true } = this.props;
    return (
      <View style={[styles.selector, this.props.style]}>
        <View style={styles.head}>
          {(header || !onSelect) && (
            <View style={[styles.title, !onSelect && styles.roomForChips]}>
              {header ? (
                <KivoText type="heading5" bold role="heading">
                  {header}
                </KivoText>
              ) : null}
              {!onSelect && this.renderChips()}
            </View>
          )}
          <SearchBox
            value={this.query}
            onChangeText={this.handleType}
            placeholder={placeholder}
            autoFocus={autoFocus}
            showDone={showDone}
          />
        </View>
        <ScrollView
          key={this.scrollKey}
          style={styles.selector}
          contentContainerStyle={styles.results}
          keyboardShouldPersistTaps="always"
          keyboardDismissMode="on-drag"
          onScrollBeginDrag={PlatformInfo.IsAndroid ? KeyboardStore.Dismiss : undefined}
          showsVerticalScrollIndicator={showsVerticalScrollIndicator}
        >
          {this.renderResults()}
        </ScrollView>
      </View>
    );
  }
}

const { ScreenPadding } = StyleConstants;

/**
 * `chipRow` undoes the head's padding on the right, so chips scroll to the very edge, and `chips`
 * puts the same space after the last one.
 */
const styles = StyleSheet.create({
  selector: { flex: 1 },
  head: { paddingHorizontal: ScreenPadding, paddingVertical: 8, gap: 8 },
  title: { ...StyleConstants.Row, gap: 8 },
  // There from the start: the first choice may not move the rows from under a finger that goes on to the next.
  roomForChips: { height: 32 },
  chipRow: { marginRight: -ScreenPadding },
  chips: { paddingRight: ScreenPadding, paddingVertical: 4, gap: 8 },
  // The last row can be scrolled clear of the bars at the bottom.
  results: { paddingBottom: 72 },
  spinner: { marginBottom: ScreenPadding },
  failed: { flexGrow: 0 },
});
