/*
 * Turns the album section into the one for galleries by setting its flag.
 */
import type { SectionProps } from '@/features/profile/sections/SectionProps';
import { UserAlbumSection } from './UserAlbumSection';

export const UserCardAlbumSection = (props: SectionProps) => (
  <UserAlbumSection isCardAlbumSection {...props} />
);
