import { ClientContentService, ShareService } from '@/app/tables/services';
import { ActivityEntities, type SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ProductStore } from '@/core/stores/ProductStore';
import { StatsStore } from '@/core/stores/StatsStore';
import { AlbumStore } from '@/models/AlbumStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { Screens, ShareableScreens } from '@/navigation/ScreenNames';
import type { HeaderRoute } from './ScreenHeaderTools';

interface HeaderAction {
  icon: string | ((params: Params) => string | null);
  onPress: (params: Params, context: { route: HeaderRoute; pop: () => void }) => unknown;
}

// biome-ignore lint/suspicious/noExplicitAny: each action reads the params of its own route.
type Params = Record<string, any>;

const isOwn = (album: { userId?: unknown } | null) => album !== null && album.userId === AuthStore.UserId;
const openHelp = (key: string) => () => ProductStore.GoToHelpUrl(key);

/** The entity's own screen takes the request, makes its picture and opens the share flow. */
const shareEntity = (entityType: ActivityEntities, idParam: string) => (params: Params) =>
  ProductStore.SetShareEntityInfo({ entityType, entityId: params[idParam] });

const shareLink: HeaderAction['onPress'] = (_, { route }) => {
  const { url, entityType } = Navigation.GetUrlInfoFromRoute(route);
  return ShareService.Share({ url, entityType });
};

const menuOption = (value: string, label: string, icon: string) => ({ id: value, value, label, icon });

async function choose(options: ReturnType<typeof menuOption>[]) {
  const { value } = await ModalStore.Modals.Menu<{ value: string }>({ options });
  return value;
}

async function openAlbumMenu(params: Params) {
  const choice = await choose([
    menuOption('edit', 'Edit album', 'pencil'),
    menuOption('share', 'Share', 'share'),
  ]);
  if (choice === 'edit') {
    await ModalStore.Modals.ManageAlbumContent(params);
    ProductStore.IncrementAlbumContentKey();
  } else if (choice === 'share') {
    ShareService.ShareAlbum({ albumId: params.albumId });
  }
}

async function openCardAlbumMenu({ cardAlbumId }: Params, { pop }: { pop: () => void }) {
  if (AlbumStore.isUpdatingGallery) return AlbumStore.SetIsUpdatingGallery(false);
  const album = AlbumStore.GetAlbum(cardAlbumId, true);
  const ownOptions = [
    menuOption('update', 'Update cards', 'cards'),
    menuOption('edit', 'Edit settings', 'pencil'),
  ];
  const choice = await choose([...(isOwn(album) ? ownOptions : []), menuOption('share', 'Share', 'share')]);
  if (choice === 'update') AlbumStore.SetIsUpdatingGallery(true);
  if (choice === 'share') shareEntity(ActivityEntities.CardAlbum, 'cardAlbumId')({ cardAlbumId });
  if (choice !== 'edit') return;
  const { isDeleting } = await ModalStore.Modals.CreateAlbum<{ isDeleting?: boolean }>({
    album,
    isCardAlbumSection: true,
  });
  if (isDeleting) pop();
}

const openChannelInfo: HeaderAction['onPress'] = async (params, { pop }) => {
  const { confirmed, hasLeft } = await ModalStore.Modals.MessageChannelInfo<{ hasLeft?: boolean }>(params);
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
    [ShareableScreens.Play]: { icon: 'ellipsis', onPress: ClientContentService.OpenPlayMenu },
    [ShareableScreens.News]: { icon: 'ellipsis', onPress: ClientContentService.OpenNewsMenu },
    [ShareableScreens.PlayerBoxScore]: {
      icon: 'ellipsis',
      onPress: ClientContentService.OpenPlayerBoxScoreMenu,
    },
    [ShareableScreens.TeamBoxScore]: { icon: 'ellipsis', onPress: ClientContentService.OpenTeamBoxScoreMenu },
    [ShareableScreens.Rankings]: { icon: 'question', onPress: openHelp('kivoRankings') },
    [Screens.ExploreStack.ExplorePlayers]: { icon: 'question', onPress: openHelp('kivoRankings') },
    [ShareableScreens.KarmaLeaderboard]: { icon: 'question', onPress: openHelp('leaderboards') },
    [ShareableScreens.KarmaFeed]: { icon: 'question', onPress: openHelp('karmaUnlockables') },
    [ShareableScreens.Polls]: { icon: 'question', onPress: openHelp('polls') },
    [ShareableScreens.MessageChannel]: { icon: 'cog', onPress: openChannelInfo },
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

export function headerIcon({ name, params = {} }: HeaderRoute, screenIcon?: string): string | null {
  if (screenIcon && !ownIconRoutes.has(name)) return screenIcon;
  const icon = headerActions.get(name)?.icon;
  return (typeof icon === 'function' ? icon(params) : icon) ?? null;
}

export function pressHeaderIcon(route: HeaderRoute, pop: () => void) {
  return headerActions.get(route.name)?.onPress(route.params ?? {}, { route, pop });
}
