import type { Id } from '@/api/records/common';
import type { IconName } from '@/constants/IconName';
import { ActivityEntities, type SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { slots } from '@/core/slots';
import { ProductStore } from '@/core/stores/ProductStore';
import { StatsStore } from '@/core/stores/StatsStore';
import { AlbumStore } from '@/models/cards/AlbumStore';
import { MessageChannelStore } from '@/models/fans/MessageChannelStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { Screens, ShareableScreens } from '@/navigation/ScreenNames';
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
      [Menu in keyof ContentMenus]: (params: Record<ContentMenus[Menu], Id>) => unknown;
    };
  }
}

interface HeaderAction {
  icon: IconName | ((params: Params) => IconName | null);
  onPress: (params: Params, context: { route: HeaderRoute; pop: () => void }) => unknown;
}

// biome-ignore lint/suspicious/noExplicitAny: each action reads the params of its own route.
type Params = Record<string, any>;

const isOwn = (album: { userId?: unknown } | null) => album !== null && album.userId === AuthStore.UserId;
const openMenu = (menu: keyof ContentMenus) => (params: Params) =>
  slots().ClientContentService[menu](params as Record<ContentMenus[typeof menu], Id>);
const openHelp = (key: string) => () => ProductStore.GoToHelpUrl(key);

/** The entity's own screen takes the request, makes its picture and opens the share flow. */
const shareEntity = (entityType: ActivityEntities, idParam: string) => (params: Params) =>
  ProductStore.SetShareEntityInfo({ entityType, entityId: params[idParam] });

const shareLink: HeaderAction['onPress'] = (_, { route }) => {
  const { url, entityType } = Navigation.GetUrlInfoFromRoute(route);
  return slots().ShareService.Share({ url, entityType });
};

async function choose<const Value>(options: MenuOption<Value>[]) {
  const { value } = await ModalStore.Modals.Menu({ options });
  return value;
}

async function openAlbumMenu(params: Params) {
  const choice = await choose([
    { value: 'edit', label: 'Edit album', icon: 'pencil' },
    { value: 'share', label: 'Share', icon: 'share' },
  ]);
  if (choice === 'edit') {
    await ModalStore.Modals.ManageAlbumContent({ albumId: params.albumId });
    ProductStore.IncrementAlbumContentKey();
  } else if (choice === 'share') {
    slots().ShareService.ShareAlbum({ albumId: params.albumId });
  }
}

async function openCardAlbumMenu({ cardAlbumId }: Params, { pop }: { pop: () => void }) {
  if (AlbumStore.isUpdatingGallery) return AlbumStore.SetIsUpdatingGallery(false);
  const album = AlbumStore.GetAlbum(cardAlbumId, true);
  const ownOptions = [
    { value: 'update', label: 'Update cards', icon: 'cards' },
    { value: 'edit', label: 'Edit settings', icon: 'pencil' },
  ] as const;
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
  if (isDeleting) pop();
}

const openChannelInfo: HeaderAction['onPress'] = async (params, { pop }) => {
  const { confirmed, hasLeft } = await ModalStore.Modals.MessageChannelInfo({ channelId: params.channelId });
  if (confirmed && hasLeft) pop();
};

/** What the icon at the right of the header shows and does, by route. */
const headerActions = new Map<string, HeaderAction>(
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
      onPress: ({ playerId, sport }) =>
        ProductStore.SetShareEntityInfo({
          entityType: ActivityEntities.Player,
          entityId: playerId,
          season: StatsStore.GetSelectedHistoricalSeasonForSport(sport as SportTypes),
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
      icon: ({ albumId }) => (isOwn(AlbumStore.GetAlbum(albumId)) ? 'ellipsis' : null),
      onPress: openAlbumMenu,
    },
    [ShareableScreens.CardAlbum]: {
      icon: ({ cardAlbumId }) =>
        AlbumStore.isUpdatingGallery && isOwn(AlbumStore.GetAlbum(cardAlbumId, true))
          ? 'checkmark'
          : 'ellipsis',
      onPress: openCardAlbumMenu,
    },
  } satisfies Record<string, HeaderAction>),
);

/** These decide on their icon themselves, whatever their screen asks for. */
const ownIconRoutes: ReadonlySet<string> = new Set([
  ShareableScreens.Game,
  ShareableScreens.Album,
  ShareableScreens.CardAlbum,
]);

export function headerIcon({ name, params = {} }: HeaderRoute, screenIcon?: IconName): IconName | null {
  if (screenIcon && !ownIconRoutes.has(name)) return screenIcon;
  const icon = headerActions.get(name)?.icon;
  return (typeof icon === 'function' ? icon(params) : icon) ?? null;
}

export function pressHeaderIcon(route: HeaderRoute, pop: () => void) {
  return headerActions.get(route.name)?.onPress(route.params ?? {}, { route, pop });
}
