/*
 * Keeps the chosen sport, the lists it is chosen from and what is known per sport, and passes
 * presses on tabs to their screens. Most getters look up the entry of the current Sport in a map,
 * so choosing another sport changes them together. Lists and maps are replaced whole, never
 * written into. AvailableSports joins the server's offer, the hidden sports and the user's order,
 * and both Sport and GoToNextSport build on it. The members named at the end are handed to
 * StorageEnabled.
 */
import { actionBound, computed, computedStruct, observable, observableRef } from 'mobx';
import type { BySport, MediaSource, OptionRecord } from '@/api/records/common';
import type { LiveGameInfo } from '@/api/records/content';
import { type SportFeatures, SportTypes, SupportedSportList } from '@/constants/SharedConstants';
import { SportTypeDisplay } from '@/constants/sports/SportDisplay';
import { AuthStore } from '@/core/accounts/AuthStore';
import { BrowserTools } from '@/core/tools/BrowserTools';
import { StorageEnabled, type StorageMembers } from './StorageEnabled';

/** Of the mounted search bar, which its own feature draws. */
interface SearchBar {
  /**
   * The store holds the bar by reference, so IsExploreSearchActive follows a change of this only
   * if the bar itself makes it observable.
   */
  readonly isActive: boolean;
  readonly query: string;
  focus(): void;
  cancel(): void;
  search(text: string, withAnswer: boolean): void;
}

/**
 * A search covers one sport, all of them through SportTypes.All, or the members.
 */
export type ExploreSearchOption = SportTypes | 'members';

/** A press on the tab that is open already, or on the menu button: its screen acts on it and clears it. */
type PressSignal = 'explore' | 'mainMenu' | 'groups' | 'itemShop' | 'profile' | 'home';

/** Which sport the user looks at, which there are to look at, and what the server says of each. */
class HomeStoreClass {
  /**
   * Null means that none is chosen; Sport then falls back on the list.
   */
  @observable accessor sport: SportTypes | null = SportTypes.NBA;
  /** In the server's order. */
  @observableRef accessor availableSports: readonly SportTypes[] = [];
  /** Left out of the lists, but still to be chosen in the menus. */
  @observableRef accessor hiddenSports: readonly SportTypes[] = [];
  /** As a guest has ordered them. It holds for an account too, until that has an order of its own. */
  @observableRef accessor guestSportPriority: readonly SportTypes[] = [];
  /**
   * A sport without an entry is not in beta.
   */
  @observableRef accessor betaSportMap: BySport<boolean> = {};
  @observableRef accessor sportToCohort: BySport<number> = {};
  @observableRef accessor sportToCohortOptions: BySport<readonly OptionRecord[] | null> = {};
  /** Bits of `SportFeatures`. */
  @observableRef accessor sportFeatureMap: BySport<number> = {};
  @observableRef accessor sportToDataMessage: BySport<string | null> = {};
  @observableRef accessor generalPollsUnseenMap: BySport<boolean> = {};
  @observableRef accessor liveGameInfo: LiveGameInfo = {};
  @observableRef accessor homeIconSource: MediaSource | null = null;
  /** Lets people in who do not want an account yet. */
  @observable accessor showSignupLater = false;
  /** In the key of the home tab's content: a new number makes it anew. */
  @observable accessor homeKey = 1;

  /**
   * Null reads as SportTypes.All. SetSport puts it back to null.
   */
  @observable accessor exploreSearchOption: ExploreSearchOption | null = null;
  @observableRef accessor exploreSearchBar: SearchBar | null = null;

  /**
   * Each signal is true from a press until its screen clears it. A further press before that
   * changes nothing, so a screen that does not clear its signal misses the next one.
   */
  @observable accessor explore: true | null = null;
  @observable accessor mainMenu: true | null = null;
  @observable accessor groups: true | null = null;
  @observable accessor itemShop: true | null = null;
  @observable accessor profile: true | null = null;
  @observable accessor home: true | null = null;

  /**
   * Read once, when the store is created.
   */
  readonly IsMobileWeb = BrowserTools.GetIsMobile();
  /**
   * Belongs to this instance and is not among the stored members, so a new start may select a live
   * sport again.
   */
  private hasAutoSelectedLiveSport = false;

  /** A chosen sport stays chosen, offered or not. */
  @computed get Sport(): SportTypes {
    // If every sport is hidden the list is empty, and NBA is the last resort.
    return this.sport || this.AvailableSports[0] || SportTypes.NBA;
  }

  /** In the user's own order, then the server's. */
  @computedStruct get AvailableSports(): readonly SportTypes[] {
    // An empty list means that the server has not said anything yet, so all supported sports are
    // offered. Otherwise those without an entry in SportTypeDisplay are dropped, as the app could
    // not show them.
    const offered = this.availableSports.length
      ? this.availableSports.filter((sport) => SportTypeDisplay[sport])
      : SupportedSportList;
    // This filter also makes the copy that is sorted below. Without it the sort would reorder
    // SupportedSportList itself.
    const sports = offered.filter((sport) => !this.hiddenSports.includes(sport));
    // An account's empty order counts as none, and the guest's is used.
    const own = AuthStore.Info?.sportPriority;
    const priority = own?.length ? own : this.guestSportPriority;
    // Sports outside the order all get the place after its end, and the stable sort leaves them as
    // the server sent them. With the order NHL, MLB, the list NBA, NFL, MLB, NHL gets the places
    // 2, 2, 1, 0 and becomes NHL, MLB, NBA, NFL.
    const place = (sport: SportTypes) =>
      priority.includes(sport) ? priority.indexOf(sport) : priority.length;
    return sports.sort((a, b) => place(a) - place(b));
  }

  @computedStruct get HiddenSports() {
    return this.hiddenSports;
  }

  /**
   * Another sport also ends a narrowed search: its option goes back to the default.
   */
  @actionBound SetSport(sport: SportTypes | null) {
    this.sport = sport;
    this.exploreSearchOption = null;
  }

  /** Round and round; from a sport that is not in the list to the first. */
  @actionBound GoToNextSport() {
    // A sport that is not in the list has the index -1, which makes the next one 0. Past the end
    // the lookup gives undefined and the first sport follows; an empty list leaves null, which
    // Sport resolves.
    const next = this.AvailableSports.indexOf(this.Sport) + 1;
    this.SetSport(this.AvailableSports[next] ?? this.AvailableSports[0] ?? null);
  }

  /**
   * Null and an empty list are the same here: AvailableSports then offers all supported sports.
   */
  @actionBound SetAvailableSports(sports: readonly SportTypes[] | null | undefined) {
    this.availableSports = sports ?? [];
    return this.availableSports;
  }

  @actionBound SetHiddenSports(sports: readonly SportTypes[] | null | undefined) {
    this.hiddenSports = sports ?? [];
    return this.hiddenSports;
  }

  @actionBound SetGuestSportPriority(sports: readonly SportTypes[]) {
    this.guestSportPriority = sports;
  }

  @computed get IsSportBeta() {
    return this.GetIsSportBeta(this.Sport);
  }

  /**
   * A plain method, since it takes an argument. Called from a computed getter or an observer, it
   * is still tracked through the map it reads.
   */
  GetIsSportBeta(sport: SportTypes): boolean {
    return Boolean(this.betaSportMap[sport]);
  }

  @actionBound SetBetaSportMap(map: BySport<boolean> | null | undefined) {
    this.betaSportMap = map ?? {};
  }

  /**
   * Builds a new map without the key; a sport that is not in it changes nothing.
   */
  @actionBound RemoveSportFromBeta(sport: SportTypes) {
    const { [sport]: _, ...others } = this.betaSportMap;
    this.betaSportMap = others;
  }

  /** A sport of which the server says nothing has every feature. */
  GetIsSportFeatureEnabled(sport: SportTypes, feature: SportFeatures): boolean {
    const features = this.sportFeatureMap[sport];
    // The type is tested because 0 is a real answer, no feature at all, and must not pass for a
    // missing one. One shared bit is enough: 5 & 4 is 4 and enables, 5 & 2 is 0 and does not.
    return typeof features !== 'number' || (features & feature) !== 0;
  }

  @actionBound SetSportFeatureMap(map: BySport<number> | null | undefined) {
    this.sportFeatureMap = map ?? {};
  }

  /**
   * A sport without a chosen cohort has 0.
   */
  @computed get Cohort() {
    return this.sportToCohort[this.Sport] ?? 0;
  }

  @actionBound SetCohort({ sport, cohort }: { sport: SportTypes; cohort: number }) {
    this.sportToCohort = { ...this.sportToCohort, [sport]: cohort };
  }

  @computed get CohortOptions() {
    return this.sportToCohortOptions[this.Sport] ?? null;
  }

  /**
   * Leaving out cohortOptions clears those of that sport alone; the other sports keep theirs.
   */
  @actionBound SetCohortOptions(args: { sport: SportTypes; cohortOptions?: readonly OptionRecord[] | null }) {
    const { sport, cohortOptions = null } = args;
    this.sportToCohortOptions = { ...this.sportToCohortOptions, [sport]: cohortOptions };
  }

  @computed get DataMessage() {
    return this.sportToDataMessage[this.Sport] ?? null;
  }

  /**
   * A call without dataMessage takes the sport's message away.
   */
  @actionBound SetDataMessage(args: { sport: SportTypes; dataMessage?: string | null }) {
    const { sport, dataMessage = null } = args;
    this.sportToDataMessage = { ...this.sportToDataMessage, [sport]: dataMessage };
  }

  @computed get GeneralPollsUnseen() {
    return Boolean(this.generalPollsUnseenMap[this.Sport]);
  }

  @actionBound SetGeneralPollsUnseen({ sport, unseen }: { sport: SportTypes; unseen: unknown }) {
    this.generalPollsUnseenMap = { ...this.generalPollsUnseenMap, [sport]: Boolean(unseen) };
  }

  @computed get LiveGameInfo() {
    return this.liveGameInfo;
  }

  /**
   * The sum over all sports: { NBA: 2, NFL: 2, NHL: 5 } gives 9, and an empty map 0.
   */
  @computed get LiveGameCount() {
    return Object.values(this.liveGameInfo).reduce((sum, count) => sum + count, 0);
  }

  @computed get IsLive() {
    return Object.values(this.liveGameInfo).some(Boolean);
  }

  @computed get ShowLiveFeed() {
    return this.LiveGameCount >= 1;
  }

  /**
   * The info has to be stored first, since selectLiveSport reads it from the store.
   */
  @actionBound SetLiveGameInfo(info: LiveGameInfo | null | undefined) {
    this.liveGameInfo = info ?? {};
    if (this.IsMobileWeb) this.selectLiveSport();
  }

  /** Visitors with a phone's browser come for a game that is on. Tried once, unless the address names a sport. */
  private selectLiveSport() {
    // An empty map does not count as the one try, so the selection waits for the first info with
    // an entry.
    if (this.hasAutoSelectedLiveSport || !Object.keys(this.liveGameInfo).length) return;
    // Set before the address is looked at: a sport named there uses up the try as well, and later
    // info does not override it.
    this.hasAutoSelectedLiveSport = true;
    if (BrowserTools.GetAddressParameter('sport')) return;
    // Sorted by count, highest first; on a tie the earlier entry wins. If no sport has a live game
    // this is undefined, and the chosen sport stays.
    const [mostLive] = Object.entries(this.liveGameInfo)
      .filter(([, count]) => count > 0)
      .sort(([, a], [, b]) => b - a);
    if (mostLive) this.SetSport(mostLive[0] as SportTypes);
  }

  @actionBound SetHomeIconSource(source: MediaSource | null | undefined) {
    this.homeIconSource = source ?? null;
    return this.homeIconSource;
  }

  @actionBound SetShowSignupLater(flag: unknown) {
    this.showSignupLater = Boolean(flag);
    return this.showSignupLater;
  }

  /**
   * Only ever rises, so a key is not used twice while the store lives.
   */
  @actionBound BumpHomeKey() {
    this.homeKey++;
  }

  @computed get ExploreSearchOption(): ExploreSearchOption {
    return this.exploreSearchOption || SportTypes.All;
  }

  @actionBound SetExploreSearchOption(option: ExploreSearchOption | null) {
    this.exploreSearchOption = option;
    return option;
  }

  @computed get ExploreSearchBar() {
    return this.exploreSearchBar;
  }

  @computed get IsExploreSearchActive() {
    return Boolean(this.exploreSearchBar?.isActive);
  }

  /**
   * Null takes the bar away, after which IsExploreSearchActive is false.
   */
  @actionBound SetExploreSearchBarRef(bar: SearchBar | null) {
    this.exploreSearchBar = bar;
    return bar;
  }

  /**
   * The signal's name is also the name of the member it sets, so PressSignal and those members
   * have to match.
   */
  @actionBound private raise(signal: PressSignal): true {
    this[signal] = true;
    return true;
  }

  @actionBound private clear(signal: PressSignal): null {
    this[signal] = null;
    return null;
  }

  /**
   * Despite the name these only raise the signal; a second press does not lower it. That is left
   * to the Clear methods below.
   */
  readonly ToggleExplore = () => this.raise('explore');
  readonly ToggleMainMenu = () => this.raise('mainMenu');
  readonly ToggleGroups = () => this.raise('groups');
  readonly ToggleItemShop = () => this.raise('itemShop');
  readonly ToggleProfile = () => this.raise('profile');
  readonly ToggleHome = () => this.raise('home');

  readonly ClearExplore = () => this.clear('explore');
  readonly ClearMainMenu = () => this.clear('mainMenu');
  readonly ClearGroups = () => this.clear('groups');
  readonly ClearItemShop = () => this.clear('itemShop');
  readonly ClearProfile = () => this.clear('profile');
  readonly ClearHome = () => this.clear('home');
}
/**
 * Merges with the class of the same name and adds the types of the storage members to it, without
 * any code of its own.
 */
interface HomeStoreClass extends StorageMembers {}

/**
 * Each key is the name of a member above. The sport has to be a string to be valid, which does not
 * check that it is one of the offered sports; Sport keeps it either way. Live games, press signals
 * and the search are not listed.
 */
export const HomeStore = new (StorageEnabled<HomeStoreClass>([
  { key: 'sport', defaultValue: null, isValid: (sport) => typeof sport === 'string' },
  { key: 'availableSports', defaultValue: [], isCopy: true },
  { key: 'hiddenSports', defaultValue: [], isCopy: true },
  { key: 'guestSportPriority', defaultValue: [] },
  { key: 'sportToCohort', defaultValue: {} },
  { key: 'sportToCohortOptions', defaultValue: {}, isCopy: true },
  { key: 'sportFeatureMap', defaultValue: {}, isCopy: true },
])(HomeStoreClass))();
