import { standInService } from '@/core/standIns';

export const ShareService = {
  Share: standInService<{ url: string; entityType?: string }>('Share'),
  ShareAlbum: standInService<{ albumId: string | number }>('ShareAlbum'),
};
