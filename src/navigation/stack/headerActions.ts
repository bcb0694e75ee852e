/*
 * Decides, by route name, which icon stands at the right of a stack's header and what a press on
 * it does. A table holds for a route its icon, fixed or worked out from the params, and its
 * action; `headerIcon` and `pressHeaderIcon` both look there, so the two stay together. Actions
 * lead on to stores, modals or services from `slots()`, whose types are merged in here. Icon
 * functions read the stores afresh on each call, so an action that changes a store, such as
 * starting a gallery update, can change the next icon.
 */
import type { Id } from '@/api/records/common';
import type { IconName } from '@/constants/IconName';
import { ActivityEntities } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { slots } from '@/core/slots';
import { ProductStore } from '@/core/stores/ProductStore';
import { StatsStore } from '@/core/stores/StatsStore';
import { AlbumStore } from '@/models/cards/AlbumStore';
import { MessageChannelStore } from '@/models/fans/MessageChannelStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { Screens, ShareableScreens } from '@/navigation/ScreenNames';
import type { ScreenName, ScreenParams } from '@/navigation/ScreenParams';
import type { MenuOption } from '@/ui/menus/MenuOption';
import type { HeaderRoute } from './ScreenHeaderTools';

/** The param that each menu reads. */
interface ContentMenus {
  OpenPlayMenu: 'playId';
  OpenNewsMenu: 'newsId';
  OpenPlayerBoxScoreMenu: 'playerBoxScoreId';
  OpenTeamBoxScoreMenu: 'teamBoxScoreId';
}

declare module '@/core/slots' {
  interface Slots {
    ShareService: {
      Share: (link: { url: string; entityType?: ActivityEntities }) => unknown;
      ShareAlbum: (album: { albumId: Id }) => unknown;
    };
    ClientContentService: {
      /**
       * Ties each menu to its one param: `OpenPlayMenu` takes `{ playId }` and nothing else will
       * type-check in its place.
       */
      [Menu in keyof ContentMenus]: (params: Record<ContentMenus[Menu], Id>) => unknown;
    };
  }
}

interface HeaderContext {
  route: HeaderRoute;
  pop: () => void;
}

interface HeaderAction<Params> {
  /**
   * A function returns null when the route should show no icon for these params.
   */
  icon: IconName | ((params: Params) => IconName | null);
  onPress: (params: Params, context: HeaderContext) => unknown;
}

/**
 * Used with `satisfies` on the table, so each handler is checked against the params of the route
 * it stands under.
 */
type HeaderActions = { [Name in ScreenName]?: HeaderAction<NonNullable<ScreenParams[Name]>> };

const isOwn = (album: { userId?: unknown } | null) => album !== null && album.userId === AuthStore.UserId;
/**
 * The slot is read on the press, not while the table is built at module load, so the service may
 * be registered later than this module.
 */
const openMenu =
  <Menu extends keyof ContentMenus>(menu: Menu) =>
  (params: Record<ContentMenus[Menu], Id>) =>
    slots().ClientContentService[menu](params);
const openHelp = (key: string) => () => ProductStore.GoToHelpUrl(key);

/** The entity's own screen takes the request, makes its picture and opens the share flow. */
const shareEntity =
  <IdParam extends string>(entityType: ActivityEntities, idParam: IdParam) =>
  (params: Record<IdParam, Id>) =>
    ProductStore.SetShareEntityInfo({ entityType, entityId: params[idParam] });

/**
 * Needs the whole route rather than its params, since the link is worked out from the route.
 */
const shareLink = (_: unknown, { route }: HeaderContext) => {
  const { url, entityType } = Navigation.GetUrlInfoFromRoute(route);
  return slots().ShareService.Share({ url, entityType });
};

/**
 * The `const` type parameter keeps the option values as literals, so callers compare against
 * 'edit' or 'share' and a misspelt value fails to compile.
 */
async function choose<const Value>(options: MenuOption<Value>[]) {
  const { value } = await ModalStore.Modals.Menu({ options });
  return value;
}

async function openAlbumMenu({ albumId }: ScreenParams['Album']) {
  const choice = await choose([
    { value: 'edit', label: 'Edit album', icon: 'pencil' },
    { value: 'share', label: 'Share', icon: 'share' },
  ]);
  if (choice === 'edit') {
    // Waits for the dialog, so the content key goes up after the editing and not before it.
    await ModalStore.Modals.ManageAlbumContent({ albumId });
    ProductStore.IncrementAlbumContentKey();
  } else if (choice === 'share') {
    slots().ShareService.ShareAlbum({ albumId });
  }
}

async function openCardAlbumMenu({ cardAlbumId }: ScreenParams['CardAlbum'], { pop }: HeaderContext) {
  // Has to come first: during an update the same icon is the checkmark, and the press ends the
  // update instead of opening the menu.
  if (AlbumStore.isUpdatingGallery) return AlbumStore.SetIsUpdatingGallery(false);
  const album = AlbumStore.GetAlbum(cardAlbumId, true);
  const ownOptions = [
    { value: 'update', label: 'Update cards', icon: 'cards' },
    { value: 'edit', label: 'Edit settings', icon: 'pencil' },
  ] as const;
  // The owner gets all three options, anyone else just 'share', so the update and edit branches
  // below are reached from the owner's menu.
  const choice = await choose([
    ...(isOwn(album) ? ownOptions : []),
    { value: 'share', label: 'Share', icon: 'share' },
  ]);
  if (choice === 'update') AlbumStore.SetIsUpdatingGallery(true);
  if (choice === 'share') shareEntity(ActivityEntities.CardAlbum, 'cardAlbumId')({ cardAlbumId });
  if (choice !== 'edit') return;
  const { isDeleting } = await ModalStore.Modals.CreateAlbum({
    album,
    isCardAlbumSection: true,
  });
  // After a deletion the screen would show an album that is going away, so it is left.
  if (isDeleting) pop();
}

async function openChannelInfo({ channelId }: ScreenParams['MessageChannel'], { pop }: HeaderContext) {
  const { confirmed, hasLeft } = await ModalStore.Modals.MessageChannelInfo({ channelId });
  // Closing the info dialog without confirming, or confirming without leaving the channel, keeps
  // the screen.
  if (confirmed && hasLeft) pop();
}

/** What the icon at the right of the header shows and does, by route. */
const headerActions = new Map<string, HeaderAction<never>>(
  Object.entries({
    [ShareableScreens.Game]: { icon: () => (AuthStore.IsHost ? 'ellipsis' : 'share'), onPress: shareLink },
    [ShareableScreens.Tag]: { icon: 'share', onPress: shareLink },
    [ShareableScreens.Team]: { icon: 'share', onPress: shareEntity(ActivityEntities.Team, 'teamId') },
    [ShareableScreens.PredictionMarket]: {
      icon: 'share',
      onPress: shareEntity(ActivityEntities.PredictionMarket, 'marketId'),
    },
    [ShareableScreens.PredictionFutures]: {
      icon: 'share',
      onPress: shareEntity(ActivityEntities.PredictionFutures, 'futuresId'),
    },
    [ShareableScreens.Player]: {
      icon: 'share',
      // Without a sport the season stays unset and the stats store is not asked.
      onPress: ({ playerId, sport }) =>
        ProductStore.SetShareEntityInfo({
          entityType: ActivityEntities.Player,
          entityId: playerId,
          season: sport && StatsStore.GetSelectedHistoricalSeasonForSport(sport),
        }),
    },
    [ShareableScreens.Play]: { icon: 'ellipsis', onPress: openMenu('OpenPlayMenu') },
    [ShareableScreens.News]: { icon: 'ellipsis', onPress: openMenu('OpenNewsMenu') },
    [ShareableScreens.PlayerBoxScore]: {
      icon: 'ellipsis',
      onPress: openMenu('OpenPlayerBoxScoreMenu'),
    },
    [ShareableScreens.TeamBoxScore]: { icon: 'ellipsis', onPress: openMenu('OpenTeamBoxScoreMenu') },
    [ShareableScreens.Rankings]: { icon: 'question', onPress: openHelp('kivoRankings') },
    [Screens.ExploreStack.ExplorePlayers]: { icon: 'question', onPress: openHelp('kivoRankings') },
    [ShareableScreens.KarmaLeaderboard]: { icon: 'question', onPress: openHelp('leaderboards') },
    [ShareableScreens.KarmaFeed]: { icon: 'question', onPress: openHelp('karmaUnlockables') },
    [ShareableScreens.Polls]: { icon: 'question', onPress: openHelp('polls') },
    [ShareableScreens.MessageChannel]: {
      // A guest, for one, never gets to know the channel.
      icon: ({ channelId }) =>
        channelId && MessageChannelStore.GetMessageChannel({ channelId }) ? 'cog' : null,
      onPress: openChannelInfo,
    },
    [ShareableScreens.Album]: {
      // `isOwn` is false for an album that is not found, so the icon is missing until the album is
      // in the store.
      icon: ({ albumId }) => (isOwn(AlbumStore.GetAlbum(albumId)) ? 'ellipsis' : null),
      onPress: openAlbumMenu,
    },
    [ShareableScreens.CardAlbum]: {
      // The `true` looks among card albums, which are kept apart from plain ones. An unknown album
      // gives null; a known one gives the checkmark only if it is the user's own and an update is
      // running, otherwise the menu.
      icon: ({ cardAlbumId }) => {
        const album = AlbumStore.GetAlbum(cardAlbumId, true);
        return album && (AlbumStore.isUpdatingGallery && isOwn(album) ? 'checkmark' : 'ellipsis');
      },
      onPress: openCardAlbumMenu,
    },
  } satisfies HeaderActions),
);

/** These decide on their icon themselves, whatever their screen asks for. */
const ownIconRoutes: ReadonlySet<string> = new Set([
  ShareableScreens.Game,
  ShareableScreens.Album,
  ShareableScreens.CardAlbum,
]);

/** The table has given each action its route's own. */
const paramsOf = ({ params = {} }: HeaderRoute) => params as never;

/**
 * The screen's wish wins except on the routes listed above: asking for 'cog' gives 'cog' on Team,
 * but Game still shows its own icon. A route without an entry and without a wish gets null.
 */
export function headerIcon(route: HeaderRoute, screenIcon?: IconName): IconName | null {
  if (screenIcon && !ownIconRoutes.has(route.name)) return screenIcon;
  const icon = headerActions.get(route.name)?.icon;
  return (typeof icon === 'function' ? icon(paramsOf(route)) : icon) ?? null;
}

/**
 * Hands back what the action returns, so a caller can await the menus, which are async. A route
 * without an entry does nothing and gives undefined.
 */
export function pressHeaderIcon(route: HeaderRoute, pop: () => void) {
  return headerActions.get(route.name)?.onPress(paramsOf(route), { route, pop });
}
