/*
 * Joins the look of a favourite button to the follows held in `AuthStore`. It keeps no state of
 * its own: a press goes to `toggleFollow`, which changes the store, and the observer redraws from
 * there.
 */
import { observer } from 'mobx-react';
import { type Ref, useImperativeHandle } from 'react';
import { AuthStore } from '@/core/accounts/AuthStore';
import { FavoriteButton, type FavoriteLook } from './FavoriteButton';
import { type FollowWish, toggleFollow } from './toggleFollow';

/** What a reference to it offers. */
export interface EntityFavoriteButton {
  onToggleFollow(): Promise<void>;
}

export interface EntityFavoriteButtonProps extends FavoriteLook, FollowWish {
  ref?: Ref<EntityFavoriteButton>;
}

export const EntityFavoriteButton = observer(function EntityFavoriteButton({
  ref,
  ...props
}: EntityFavoriteButtonProps) {
  // `type` among the props is the look, so the kind of follow arrives as `followType`.
  const { entityId, sport, skinId, followType: type } = props;
  useImperativeHandle(ref, () => ({ onToggleFollow: () => toggleFollow(props) }));
  return (
    <FavoriteButton
      {...props}
      isFollowing={entityId ? AuthStore.GetIsFollowing({ entityId, sport, skinId, type }) : false}
      isDisabled={!entityId}
      onPress={() => void toggleFollow(props)}
    />
  );
});
