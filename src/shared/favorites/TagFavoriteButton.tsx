import { FollowTypes } from '@/constants/SharedConstants';
import { EntityFavoriteButton, type EntityFavoriteButtonProps } from './EntityFavoriteButton';

/** What a reference to it offers. */
export type TagFavoriteButton = EntityFavoriteButton;

/** The server keeps tags for the account alone, so this shows and changes the account's follow under any skin. */
export function TagFavoriteButton(props: Omit<EntityFavoriteButtonProps, 'followType' | 'flexed'>) {
  return (
    <EntityFavoriteButton
      {...props}
      followType={FollowTypes.Tag}
      skinId={undefined}
      avatar={undefined}
      hidesCheckmark
    />
  );
}
