/*
 * Shows the collection of the user named in the route, with statistics among the views of plays.
 */
import type { ScreenProps } from '@/navigation/ScreenProps';
import { CardCollectionDisplay } from './CardCollectionDisplay';

/** Anybody's whole collection, to look through. */
export function UserCardCollectionScreen({ route }: ScreenProps<'UserCardCollection'>) {
  return <CardCollectionDisplay userId={route.params.userId} showStats />;
}
