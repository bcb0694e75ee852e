import { sortBy } from 'es-toolkit';
import type { SkinMap } from '@/api/records/users';

/** In their owner's order. */
export const sortedSkins = (skins: SkinMap) =>
  sortBy(Object.values(skins), [({ priority }) => priority ?? 0]);
