/*
 * Offers recent searches and example queries to tap, with a line for no results between them when
 * asked for. Recent ones come from SearchStore and can be removed singly. Examples are fetched for
 * a reader who is logged in and come from a local table otherwise. A tap on either kind hands its
 * text to the search bar, which makes it the query and may also ask for an answer.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import { AuthStore } from '@/core/accounts/AuthStore';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { type ExploreSearchOption, HomeStore } from '@/core/stores/HomeStore';
import { keepsFocus } from '@/platform/input/textFields';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { Spinner } from '@/ui/feedback/Spinner';
import { KeyboardSpacer } from '@/ui/inputs/KeyboardSpacer';
import { ListScrollComponent, type ListScrollProps } from '@/ui/lists/ListScrollComponent';
import { KivoText } from '@/ui/text/KivoText';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { exampleSearches } from './exampleSearches';
import { SearchStore } from './SearchStore';

interface ExploreSearchEmptyProps
  extends Pick<ListScrollProps, 'animatedScrollValue' | 'onScrollEndDrag' | 'bounces' | 'style'> {
  /** Fixed for the life of the view: key it by the scope. */
  tab: ExploreSearchOption;
  showNoResults: boolean;
}

/**
 * The bar owns the query, so a tap goes through it. Without a bar in HomeStore the tap does
 * nothing.
 */
const search = (text: string, withAnswer: boolean) => HomeStore.ExploreSearchBar?.search(text, withAnswer);

const heading = (text: string) => (
  <KivoTextHeader type="heading5" style={styles.row}>
    {text}
  </KivoTextHeader>
);

/** What there is to search for, while there is nothing else to show. */
@FetchEnabled
@observer
export class ExploreSearchEmpty extends ScreenComponent<ExploreSearchEmptyProps> {
  /**
   * Replaced as a whole by each fetch, so tracking the reference is enough. It is used only while
   * logged in.
   */
  @observableRef private accessor examples: readonly string[] = [];

  /**
   * Null stands for nothing to request: without a login the local table serves, and the members
   * scope has no examples. HandleFetch turns a null answer into an empty list.
   */
  Fetch = {
    Default: async () => {
      const { tab: sport } = this.props;
      return AuthStore.LoggedIn && sport !== 'members'
        ? Api.Explore.GetIntelliSearchExamples({ sport })
        : null;
    },
  };

  HandleFetch: FetchHandlers<ExploreSearchEmpty> = {
    Default: (answer) => {
      this.examples = answer?.examples ?? [];
    },
  };

  private renderRecent() {
    // Texts that are also in recentQuestions are asked again as questions, but only while logged
    // in. The others, and all of them when logged out, are just searched for.
    const { RecentSearches, recentQuestions } = SearchStore;
    if (RecentSearches.length === 0) return null;
    return (
      <View style={styles.recent}>
        {heading('Recent searches')}
        {RecentSearches.map((text) => (
          <View key={text} style={StyleConstants.Row}>
            <KivoTouchable
              hitSlop={null}
              onPress={() => search(text, AuthStore.LoggedIn && recentQuestions.includes(text))}
              style={[styles.row, styles.fill]}
            >
              <KivoText bold color="primary" numberOfLines={2}>
                {text}
              </KivoText>
            </KivoTouchable>
            <TouchableIcon
              name="close"
              size={16}
              fill={ThemeStore.ContextInfo.secondaryTextColor}
              aria-label={`Remove ${text}`}
              onPress={() => SearchStore.RemoveSearchKey(text)}
              style={styles.remove}
            />
          </View>
        ))}
      </View>
    );
  }

  /**
   * A tap on an example asks for an answer as well when the reader is logged in, and only searches
   * otherwise. The spinner replaces the rows just for the fetched kind, as the local ones are
   * there at once.
   */
  private renderExamples() {
    const { tab } = this.props;
    const { LoggedIn } = AuthStore;
    const examples = LoggedIn ? this.examples : exampleSearches[tab];
    // The members scope shows no examples, and a scope without an entry in the local table leaves
    // out the heading too.
    if (tab === 'members' || !examples) return null;
    return (
      <>
        {heading('Example searches')}
        {LoggedIn && this.Fetching.Default ? (
          <Spinner useDefaultSpacing />
        ) : (
          examples.map((text) => (
            <KivoTouchable
              key={text}
              hitSlop={null}
              onPress={() => search(text, LoggedIn)}
              style={styles.row}
            >
              <KivoText bold color="primary" numberOfLines={null}>
                {text}
              </KivoText>
            </KivoTouchable>
          ))
        )}
      </>
    );
  }

  override render() {
    // What this view uses itself is taken out, so that only the scroll props are spread onto the
    // list. The passed style comes after fill and can override it.
    const { showNoResults, tab: _tab, style, ...scrolling } = this.props;
    return (
      <ListScrollComponent {...scrolling} contentHeight={null} style={[styles.fill, style]}>
        {/* A blur would record the query, and so move the rows under the pointer. */}
        <View style={styles.content} {...keepsFocus}>
          {this.renderRecent()}
          {showNoResults && <KivoText style={styles.row}>No results</KivoText>}
          {this.renderExamples()}
        </View>
        <KeyboardSpacer />
      </ListScrollComponent>
    );
  }
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingTop: 8, paddingHorizontal: StyleConstants.ScreenPadding },
  recent: { paddingBottom: 16 },
  row: { paddingVertical: 10 },
  remove: { marginLeft: 8 },
});
