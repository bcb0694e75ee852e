/*
 * Draws the search field with its scope pills and buttons, and owns the typed query and the open
 * flag, which focus sets and cancel clears. Typed text goes through search into the query, which
 * returns to the field as its value, while the scope lives in HomeStore. As long as search is open
 * and its screen in front, a reaction holds the back button and Escape, and both lead to cancel.
 * The height of the bar is passed to SearchStore for the overlay to lay itself out by.
 */
import { actionBound, computed, observable } from 'mobx';
import { observer } from 'mobx-react';
import { createRef } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { SportTypes } from '@/constants/SharedConstants';
import { SportTypeDisplay } from '@/constants/sports/SportDisplay';
import { AppConfig } from '@/core/AppConfig';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ObservedComponent } from '@/core/screens/ObservedComponent';
import { ReactionEnabled } from '@/core/screens/ReactionEnabled';
import { HomeStore } from '@/core/stores/HomeStore';
import { listenToBack } from '@/platform/input/backButton';
import type { BackListener } from '@/platform/input/backListener';
import { listenToEscape } from '@/platform/input/escapeKey';
import { keepsFocus } from '@/platform/input/textFields';
import { AnimationTools } from '@/ui/AnimationTools';
import type { KivoInput } from '@/ui/inputs/KivoInput';
import { SearchInput } from '@/ui/inputs/SearchInput';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { ExploreSearchToggle } from './ExploreSearchToggle';
import { SearchBarButtons } from './SearchBarButtons';
import { SearchStore } from './SearchStore';

interface ExploreSearchBarProps {
  /** Whether its screen is in front. */
  isFocused: boolean;
  onFocus?: () => void;
}

/** Holds the query, and whether search is open. While it is closed, the pills are the sport of Explore's pages. */
@ReactionEnabled
@observer
export class ExploreSearchBar extends ObservedComponent<ExploreSearchBarProps> {
  @observable accessor isActive = false;
  /** As typed. */
  @observable accessor query = '';

  private readonly input = createRef<KivoInput>();
  private back?: BackListener;
  private stopEscape?: () => void;

  /**
   * The result of func is what takeKeys gets: the keys are taken when search is open and its
   * screen in front, and let go as soon as either ends. It reads observedProps so that a change of
   * the isFocused prop is noticed too.
   */
  readonly Reactions = [{ func: () => this.isActive && this.observedProps.isFocused, action: this.takeKeys }];

  @computed private get shouldShowIntelliSearch() {
    return AuthStore.LoggedIn && HomeStore.ExploreSearchOption !== 'members';
  }

  /**
   * All sports, and a sport without a display label, both fall back to the plain 'Search'.
   */
  @computed private get searchPlaceholder() {
    const scope = HomeStore.ExploreSearchOption;
    if (scope === 'members') return 'Search members';
    const label = scope !== SportTypes.All && SportTypeDisplay[scope]?.label;
    return label ? `Search ${label}` : 'Search';
  }

  override componentWillUnmount() {
    // Unmounting while search is open must release the listeners too, or they would go on calling
    // cancel on a bar that is gone.
    this.takeKeys(false);
  }

  focus() {
    this.input.current?.focus();
  }

  @actionBound cancel() {
    // While the query is there, and the scope still the one that it was typed in.
    this.remember();
    this.isActive = false;
    this.query = '';
    this.input.current?.clear();
    // Blurring the focused field runs remember again through onBlur, when the query has already
    // been reset. Only the call at the top still sees what was typed.
    this.blur();
    AnimationTools.LayoutDefault();
    // The members pill is offered only while search is open, so that scope cannot stay selected
    // once it closes. A sport is kept.
    if (HomeStore.ExploreSearchOption === 'members') HomeStore.SetExploreSearchOption(SportTypes.All);
  }

  /**
   * The query is set first because the trigger is given no text: by the time it runs, the new text
   * is already in place.
   */
  @actionBound search(text: string, withAnswer = false) {
    this.query = text;
    if (withAnswer) SearchStore.TriggerIntelliSearch();
  }

  /** The back button and Escape. */
  @actionBound private takeKeys(isWanted: boolean) {
    // Old listeners go before new ones are taken, so repeated calls never leave two of a kind
    // behind.
    this.back?.remove();
    this.stopEscape?.();
    this.back = isWanted ? listenToBack(this.handleBack) : undefined;
    this.stopEscape = isWanted ? listenToEscape(this.cancel) : undefined;
  }

  @actionBound private handleFocus() {
    // Focus can return while search is already open, and then there is no change of layout to
    // animate.
    if (!this.isActive) AnimationTools.LayoutDefault();
    this.props.onFocus?.();
    // Search opened from all sports starts in the sport of Home. A scope that was already narrowed
    // is left alone.
    if (HomeStore.ExploreSearchOption === SportTypes.All) HomeStore.SetExploreSearchOption(HomeStore.Sport);
    this.isActive = true;
  }

  @actionBound private handleLayout({ nativeEvent }: LayoutChangeEvent) {
    // The field grows with its text, from 40 to 140, so the height is taken at each layout and not
    // assumed.
    SearchStore.searchInputHeight = nativeEvent.layout.height;
  }

  private readonly remember = () => SearchStore.PushRecentSearch(this.query);
  private readonly blur = () => this.input.current?.blur();

  private readonly handleBack = () => {
    this.cancel();
    // Marks the press as handled, so that it closes search without also leaving the screen.
    return true;
  };

  override render() {
    const { isActive, query } = this;
    const scope = HomeStore.ExploreSearchOption;
    return (
      <View style={[styles.bar, ThemeStore.ContextInfo.background]} onLayout={this.handleLayout}>
        <View {...keepsFocus}>
          <ExploreSearchToggle
            tab={scope === SportTypes.All ? null : scope}
            showMembers={isActive}
            includeAll={!isActive}
            onChange={HomeStore.SetExploreSearchOption}
          />
        </View>
        <View style={[styles.controls, !AppConfig.IsWeb && styles.row]}>
          <SearchInput
            onGetRef={this.input}
            value={query}
            placeholder={this.searchPlaceholder}
            multiline
            // Return ends the typing and adds no line.
            submitBehavior="blurAndSubmit"
            onChangeText={this.search}
            onFocus={this.handleFocus}
            onBlur={this.remember}
            style={!AppConfig.IsWeb && styles.field}
            inputStyle={styles.text}
          />
          <SearchBarButtons
            showAnswer={this.shouldShowIntelliSearch}
            hasQuery={query !== ''}
            onCancel={isActive ? this.cancel : undefined}
          />
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  bar: { zIndex: 20, paddingBottom: 8 },
  controls: { gap: 8, paddingHorizontal: StyleConstants.ScreenPadding },
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  field: { flex: 1 },
  text: { minHeight: 40, maxHeight: 140, paddingLeft: 40, paddingTop: 10, paddingBottom: 10, lineHeight: 20 },
});
