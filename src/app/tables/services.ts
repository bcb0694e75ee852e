/*
 * Offers the share and content menu services as functions that only show a toast saying the
 * service is not built yet.
 */
import { ToastStore } from '@/core/stores/ToastStore';
import { registerStandIn } from './standIns';

/** Answers a press on something whose service is still to be built. */
function standInService<Args>(name: string) {
  // Runs when the table is made, so the name is registered before any press. `ShareAlbum` gives
  // "Share Album: not built yet".
  const message = registerStandIn('services', name);
  return (_args: Args) => ToastStore.Info({ message });
}

export const ShareService = {
  Share: standInService<{ url: string; entityType?: string }>('Share'),
  ShareAlbum: standInService<{ albumId: string | number }>('ShareAlbum'),
};

type ContentMenu = object | undefined;

export const ClientContentService = {
  OpenPlayMenu: standInService<ContentMenu>('PlayMenu'),
  OpenNewsMenu: standInService<ContentMenu>('NewsMenu'),
  OpenPlayerBoxScoreMenu: standInService<ContentMenu>('PlayerBoxScoreMenu'),
  OpenTeamBoxScoreMenu: standInService<ContentMenu>('TeamBoxScoreMenu'),
};
