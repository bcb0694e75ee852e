/*
 * Connects the general favourite button to one player: it reads from `AuthStore` whether the
 * player is followed, and toggles that on a press. A parent can cause the same toggle through
 * `ref`, for instance from a press on a whole row.
 */
import { observer } from 'mobx-react';
import { type Ref, useImperativeHandle } from 'react';
import { FollowTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { FavoriteButton, type FavoriteLook } from './FavoriteButton';
import { type PlayerFollow, togglePlayerFollow } from './togglePlayerFollow';

/** What a reference to it offers. */
export interface PlayerFavoriteButton {
  onToggleFollow(): Promise<void>;
}

interface PlayerFavoriteButtonProps extends FavoriteLook, PlayerFollow {
  ref?: Ref<PlayerFavoriteButton>;
}

export const PlayerFavoriteButton = observer(function PlayerFavoriteButton({
  ref,
  ...props
}: PlayerFavoriteButtonProps) {
  // Without an `entityId` the store is not asked: the button shows as not following and is
  // disabled.
  const { entityId, sport, skinId } = props;
  // With no dependency list the handle is renewed after each render, so a parent's call toggles
  // with the latest props.
  useImperativeHandle(ref, () => ({ onToggleFollow: () => togglePlayerFollow(props) }));
  return (
    <FavoriteButton
      {...props}
      isFollowing={
        entityId ? AuthStore.GetIsFollowing({ entityId, sport, skinId, type: FollowTypes.Player }) : false
      }
      isDisabled={!entityId}
      onPress={() => void togglePlayerFollow(props)}
    />
  );
});
