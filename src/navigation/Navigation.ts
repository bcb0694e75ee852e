import {
  CommonActions,
  type NavigationAction,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  type Route,
  StackActions,
} from '@react-navigation/core';
import { action, computed, observable, observableRef, when } from 'mobx';
import { ActivityEntities, CareerSeasonKey, KivoGroupId, type SportTypes } from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { StatsStore } from '@/core/stores/StatsStore';
import { type LinkParams, RoutingTools } from './links/RoutingTools';
import {
  ActivityEntityToRoutingType,
  NestedRoutingTypes,
  RoutingTypes,
  RoutingTypesToIdParam,
  RoutingTypeToActivityEntity,
  RoutingTypeToScreen,
} from './links/RoutingTypes';
import type { ModalEntry } from './modals/ModalCatalogue';
import { ModalTypes } from './modals/ModalTypes';
import {
  isShareableScreen,
  Screens,
  type ShareableScreen,
  ShareableScreens,
  type StackName,
  Stacks,
} from './ScreenNames';
import type {
  AuthScreen,
  ParamsArgs,
  RouteName,
  RouteParams,
  ScreenName,
  ScreenParams,
} from './ScreenParams';

type RootHandle = NavigationContainerRef<ParamListBase>;
type AnyState = NavigationState | PartialState<NavigationState>;
type Params = object;
type Id = string | number;

/** What a mounted stack navigator hands in. */
interface StackHandle {
  /** The route that holds the stack; nothing for the root stack. */
  routeKey?: string;
  push(name: string, params?: object): void;
}

export interface EntityLink {
  type: ActivityEntities;
  entityId?: Id | null;
  sport?: SportTypes | null;
  commentId?: Id | null;
  section?: Id | null;
  userName?: string | null;
  isCommentEntry?: boolean;
  isCommentEntryWithReply?: boolean;
  commentView?: string;
  useSharedStack?: boolean;
}

export interface KarmaEntity {
  gameId?: Id | null;
  postId?: Id | null;
  entityType?: ActivityEntities | null;
  entityId?: Id | null;
  sport?: SportTypes | null;
  commentId?: Id | null;
  groupId?: Id | null;
}

interface PushOptions {
  useSharedStack?: boolean;
}

type ExploreScreen = ShareableScreen | typeof Screens.ExploreStack.ExplorePlayers;
type ExploreTarget = {
  [Screen in ExploreScreen]: { screen: Screen } & ([] extends ParamsArgs<ScreenParams[Screen]>
    ? { params?: ScreenParams[Screen] }
    : { params: ScreenParams[Screen] });
}[ExploreScreen];

type ScreenPushers = {
  readonly [Screen in ShareableScreen]: { Push(...params: ParamsArgs<ScreenParams[Screen]>): Promise<void> };
};

/** Screens that cover what the user was doing, whatever their caller asks. */
const StackedOnlyScreens: ReadonlySet<ShareableScreen> = new Set<ShareableScreen>([
  'MessageChannel',
  'Album',
  'CardAlbum',
  'GameSwitcher',
  'PlayerBoxScoreSwitcher',
  'Group',
  'GroupExplore',
  'GroupsManage',
  'User',
  'UserPassEntity',
  'UserPassViewer',
  'UserCardCollection',
  'KarmaFeed',
  'StatTrackerGroup',
  'StatTrackerAllGroups',
]);

const ScreenToRoutingType = new Map<string, RoutingTypes>(
  Object.entries(RoutingTypeToScreen).map(([type, screen]) => [screen, type as RoutingTypes]),
);

const present = (value: unknown) => value !== null && value !== undefined && value !== '';

function focusedRoute(state: AnyState) {
  return state.routes[state.index ?? state.routes.length - 1];
}

export interface NavigationService extends ScreenPushers {}

export class NavigationService {
  @observableRef accessor navigation: RootHandle | null = null;
  /** The mounted stack navigators by name, newest first. */
  @observableRef accessor stacks: Readonly<Record<StackName, readonly StackHandle[]>> = Object.freeze(
    Object.fromEntries(Object.values(Stacks).map((name) => [name, []])) as Record<StackName, never[]>,
  );
  @observable accessor activeRouteName: string | null = null;
  /** The tab in view; null while something covers the tabs. */
  @observable accessor activeStackName: string | null = null;
  @observableRef accessor activeRouteParams: object | null | undefined = null;

  /** Before the app was drawn, something was to open over its first screen. */
  StartsElsewhere = false;

  private listeners: ((state: unknown) => void)[] = [];
  private listenerDisposers: (() => void)[] = [];

  constructor() {
    for (const screen of Object.values(ShareableScreens)) {
      Object.assign(this, { [screen]: { Push: (params?: Params) => this.Push(screen, params) } });
    }
  }

  /** The top of the window is dark in every theme: a profile's banner, or what a drawer dims. */
  @computed get LightStatusRouteActive() {
    const { activeRouteName, activeRouteParams } = this;
    return (
      activeRouteName === ShareableScreens.Profile ||
      activeRouteName === ShareableScreens.User ||
      (activeRouteParams as { modalType?: string } | null | undefined)?.modalType === ModalTypes.Drawer
    );
  }

  @action Initialize({ navigation }: { navigation: RootHandle }) {
    this.navigation = navigation;
    this.RegisterListeners();
  }

  @action HandleStateChange(state: AnyState | undefined) {
    if (!state) return;
    if (state.index === 0) StatsStore.ResetHistoricalSeasonSports();
    Object.assign(this, this.GetActiveRouteInfo(state));
  }

  @action RegisterStack(name: StackName, handle: StackHandle) {
    this.stacks = { ...this.stacks, [name]: [handle, ...this.stacks[name]] };
  }

  /** Names the handle, too: a stack can also go from under a newer one. */
  @action UnregisterStack(name: StackName, handle: StackHandle) {
    this.stacks = { ...this.stacks, [name]: this.stacks[name].filter((each) => each !== handle) };
  }

  AddListeners(listeners: ((state: unknown) => void)[]) {
    this.listeners.push(...listeners);
    this.RegisterListeners();
  }

  RegisterListeners() {
    for (const dispose of this.listenerDisposers) dispose();
    const { navigation } = this;
    this.listenerDisposers = navigation
      ? this.listeners.map((listener) => navigation.addListener('state', listener))
      : [];
  }

  /** The root stack's state: there from the moment that the handle is, which the container gives when it is ready. */
  private get rootState() {
    return this.navigation?.getRootState() as NavigationState;
  }

  /** The root handle; whoever asks before the app is drawn waits for it. */
  private async ready(): Promise<RootHandle> {
    this.StartsElsewhere ||= this.navigation === null;
    await when(() => this.navigation !== null);
    return this.navigation as RootHandle;
  }

  async Navigate<Name extends RouteName>(name: Name, ...[params]: ParamsArgs<RouteParams[Name]>) {
    const navigation = await this.ready();
    // Without `pop` the core lays a second copy of a route on top instead of going back to it.
    navigation.dispatch(CommonActions.navigate(name, params, { pop: true }));
  }

  async Dispatch(navigationAction: NavigationAction) {
    const navigation = await this.ready();
    navigation.dispatch(navigationAction);
  }

  Push<Name extends RouteName>(
    screen: Name,
    ...args: ParamsArgs<RouteParams[Name], [options: PushOptions]>
  ): Promise<void>;
  async Push(screen: string, params?: Params, { useSharedStack }: PushOptions = {}) {
    await this.ready();
    await this._handleScreenPush({ screen, params, useSharedStack });
  }

  async _handleScreenPush(push: { screen: string; params?: Params; useSharedStack?: boolean }) {
    const { screen, useSharedStack = true } = push;
    const given = push.params as { nestedId?: unknown } | undefined;
    const params = given && { ...given, nestedId: present(given.nestedId) ? given.nestedId : null };
    const { shouldStack, isNotCurrentlyStacked } = this.GetStackedRouteInfo();
    const isShared =
      isShareableScreen(screen) && (shouldStack || StackedOnlyScreens.has(screen) || useSharedStack);

    if (!isShared) this.navigation?.dispatch(StackActions.push(screen, params));
    else if (isNotCurrentlyStacked) this.stacks.Root[0].push(Screens.Root.Shared, { screen, params });
    else await this.pushOnSharedStack(screen, params);
  }

  /**
   * Onto the Shared stack in view. One that was only just opened is not mounted yet, and the newest that is may be
   * an older one, out of sight: the push waits for its own, and is lost if that closes before.
   */
  private async pushOnSharedStack(screen: string, params?: Params) {
    const { key } = focusedRoute(this.rootState);
    const findStack = () => this.stacks.Shared.find(({ routeKey }) => routeKey === key);
    if (!findStack()) await when(() => findStack() !== undefined);
    findStack()?.push(screen, params);
  }

  /** Closes one level: the innermost stack that holds more than one route goes back to its first. */
  async PopToTop() {
    const navigation = await this.ready();
    if (this.rootState.routes.length > 1) navigation.dispatch(StackActions.popToTop());
  }

  /** Closes all that covers the tabs, however many stacks lie there. */
  async PopToTabs() {
    const navigation = await this.ready();
    const { key, routes } = this.rootState;
    if (routes.length > 1) navigation.dispatch({ ...StackActions.popToTop(), target: key });
  }

  /** A form of signing in is open, in view or under what was opened since. */
  get HasForms() {
    return Boolean(this.rootState?.routes.some(({ name }) => name === Screens.Root.Auth));
  }

  /** Closes the forms of signing in with what led there, and leaves the pages that they lie over. */
  async CloseForms() {
    const navigation = await this.ready();
    const state = this.rootState;
    const routes = state.routes.filter(({ name, params }) => {
      const modal = (params as { modal?: ModalEntry } | undefined)?.modal;
      return name !== Screens.Root.Auth && !modal?.OutlivesSwitch;
    });
    navigation.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
  }

  /** Closes what a swipe would close: the screen in view, unless it is a modal that must be answered. */
  async Dismiss() {
    const navigation = await this.ready();
    const { name, params } = focusedRoute(this.rootState);
    const isLocked =
      name === Screens.Root.Modal && (params as { isGestureDisabled?: boolean }).isGestureDisabled;
    if (!isLocked) navigation.dispatch(StackActions.pop());
  }

  /** Puts another screen in the place of the one in view. */
  async ReplaceScreen<Name extends ScreenName>(screen: Name, ...[params]: ParamsArgs<ScreenParams[Name]>) {
    await this.Dispatch(StackActions.replace(screen, params));
  }

  GetUrl({ type, params }: { type: RoutingTypes; params: LinkParams }): string {
    return AppConfig.Url + RoutingTools.GetPath({ type, params });
  }

  /** Opens links to our own sites; those of others are not opened here. */
  async NavigateToUrl(url: string) {
    const domain = AppConfig.WebDomains.find((each) => url.includes(each));
    if (domain) await this.NavigateToPath(url.split(domain)[1]);
  }

  async NavigateToEntity(entity: EntityLink) {
    const { type, entityId, sport, commentId, section, userName, useSharedStack } = entity;
    const { isCommentEntry, isCommentEntryWithReply, commentView } = entity;
    const routingType = ActivityEntityToRoutingType[type];
    if (!routingType) return;
    const path = RoutingTools.GetPath({
      type: routingType,
      params: { sport, id: entityId, nestedId: commentId, section, userName },
    });
    await this.NavigateToPath(path, { useSharedStack, isCommentEntry, isCommentEntryWithReply, commentView });
  }

  async NavigateToKarmaEntity({ entity, isComment }: { entity: KarmaEntity; isComment?: boolean }) {
    const type = entity.gameId
      ? ActivityEntities.Game
      : entity.postId
        ? ActivityEntities.Post
        : entity.entityType;
    const entityId = entity.entityId ?? entity.gameId ?? entity.postId;
    if (!type || !entityId) return;
    await this.NavigateToEntity({
      type,
      sport: entity.sport,
      entityId,
      commentId: entity.commentId,
      section: entity.groupId ?? (isComment ? KivoGroupId : undefined),
    });
  }

  async NavigateToPath(
    path?: string | null,
    options: { useSharedStack?: boolean; [extra: string]: unknown } = {},
  ) {
    const link = path ? RoutingTools.ParsePath(path) : null;
    if (!link?.type) return;
    const { useSharedStack = true, ...extras } = options;
    const { type, id, nestedId, section, sport } = link;
    // What a link holds is known only when it is read.
    const push = (name: ShareableScreen, params: Params) => this.Push(name, params, { useSharedStack });

    if (type === RoutingTypes.User) {
      const params = { userName: link.userName, userId: link.userId ?? null, ...extras };
      return push(ShareableScreens.User, params);
    }
    const screen = RoutingTypeToScreen[type];
    if (!screen) return;
    if (type === RoutingTypes.Group && nestedId) {
      const params = {
        commentId: nestedId,
        groupId: Number(section),
        entityType: ActivityEntities.Group,
        entityId: id,
      };
      return push(ShareableScreens.Comment, params);
    }
    if (type === RoutingTypes.Game && nestedId === NestedRoutingTypes.BaseballScorebook) {
      return push(ShareableScreens.BaseballScorebook, { sport, gameId: id, ...extras });
    }
    const hasSeason = type === RoutingTypes.Player || type === RoutingTypes.Team;
    const season = hasSeason ? this.SeasonFromNestedId(nestedId) : null;
    const idParam = RoutingTypesToIdParam[type];
    const params = {
      ...link,
      ...(idParam && { [idParam]: id }),
      ...(season !== null && { season }),
      ...extras,
    };
    return push(screen, params);
  }

  SeasonFromNestedId(nestedId?: string | null): number | string | null {
    const [season] = (nestedId ?? '').split('_');
    return season === CareerSeasonKey ? season : Number(season) || null;
  }

  GetUrlInfoFromRoute({ name, params }: Pick<Route<string>, 'name' | 'params'>) {
    const routingType = ScreenToRoutingType.get(name) as RoutingTypes;
    return {
      url: this.GetUrl({ type: routingType, params: (params ?? {}) as LinkParams }),
      entityType: RoutingTypeToActivityEntity.get(routingType),
      routingType,
    };
  }

  NavigateToHome() {
    const params = { screen: Screens.HomeStack.Home, pop: true };
    return this.Navigate(Screens.Root.Tabs, { screen: Stacks.Home, params });
  }

  async NavigateToExplore({ screen, params = {} }: ExploreTarget) {
    await this.Navigate(Screens.Root.Tabs, { screen: Stacks.Explore });
    await this.Push(screen, params);
  }

  PushAuth<Name extends AuthScreen>(screen: Name, ...[params]: ParamsArgs<ScreenParams[Name]>) {
    return this.Push(Screens.Root.Auth, { screen, params });
  }

  GetActiveRouteInfo(state: AnyState) {
    let activeStackName: string | null = null;
    let route = focusedRoute(state);
    while (route.state) {
      const inner = focusedRoute(route.state);
      if (route.name === Screens.Root.Tabs) activeStackName = inner.name;
      route = inner;
    }
    return { activeRouteName: route.name, activeStackName, activeRouteParams: route.params };
  }

  GetStackedRouteInfo() {
    const state = this.rootState;
    return {
      routes: state.routes,
      shouldStack: state.routes.length > 1,
      isNotCurrentlyStacked: focusedRoute(state).name !== Screens.Root.Shared,
    };
  }
}

export const Navigation = new NavigationService();
