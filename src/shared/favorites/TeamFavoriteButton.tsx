/*
 * Fixes the kind of follow to teams; set after the spread, `followType` cannot be replaced by a
 * passed prop.
 */
import { FollowTypes } from '@/constants/SharedConstants';
import { EntityFavoriteButton, type EntityFavoriteButtonProps } from './EntityFavoriteButton';

/** What a reference to it offers. */
export type TeamFavoriteButton = EntityFavoriteButton;

export function TeamFavoriteButton(props: Omit<EntityFavoriteButtonProps, 'followType'>) {
  return <EntityFavoriteButton {...props} followType={FollowTypes.Team} />;
}
