import type { AlbumInfo } from '../../src/api/records/albums';
import { seeded } from '../seeded';

export type Album = AlbumInfo & { userId: string };

const { mara, theo } = seeded.users;

export const seedAlbums: Album[] = [
  {
    id: seeded.albumId,
    userId: mara,
    name: 'Buzzer beaters',
    avatar: 'buzzerbeaters',
    count: 14,
    impressionCount: 2310,
  },
  { id: 2, userId: mara, name: 'To watch again', isPrivate: true, count: 3, impressionCount: 0 },
];

export const seedCardAlbums: Album[] = [
  {
    id: seeded.cardAlbumId,
    userId: theo,
    name: 'Rookie wall',
    isCardAlbum: true,
    count: 9,
    impressionCount: 148,
  },
];
