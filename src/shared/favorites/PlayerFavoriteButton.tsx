/*
 * Fixes the kind of follow to players and passes everything else, the ref included, on to the
 * shared button.
 */
import { FollowTypes } from '@/constants/SharedConstants';
import { EntityFavoriteButton, type EntityFavoriteButtonProps } from './EntityFavoriteButton';

/** What a reference to it offers. */
export type PlayerFavoriteButton = EntityFavoriteButton;

export function PlayerFavoriteButton(props: Omit<EntityFavoriteButtonProps, 'followType'>) {
  return <EntityFavoriteButton {...props} followType={FollowTypes.Player} />;
}
