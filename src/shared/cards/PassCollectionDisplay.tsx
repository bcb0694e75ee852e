/*
 * Builds `PassCollectionDisplay` with `standInComponent` and an empty state to draw, typed with
 * the props and ref of collection content.
 */
import type { Ref } from 'react';
import { notBuiltYet, standInComponent } from '@/core/standIns';
import { EmptyState } from '@/ui/feedback/EmptyState';
import type { CollectionContent, CollectionContentProps } from './CollectionContent';

export const PassCollectionDisplay = standInComponent<
  CollectionContentProps & { ref?: Ref<CollectionContent> }
>('PassCollectionDisplay', () => <EmptyState displayIcon="pass" displayPhrase={notBuiltYet('Passes')} />);
