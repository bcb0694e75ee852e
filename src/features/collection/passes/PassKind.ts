import type { CollectionContentProps } from '@/features/collection/CollectionContent';

/** The passes of a sport's players, or of its teams, in one season. */
export type PassKind = Pick<CollectionContentProps, 'sport' | 'season' | 'entityType'>;
