/*
 * Draws a feed row for something a member began or ceased to follow. The wording comes from
 * actionOf, the picture from the same item, and a press leads to the entity when there is one.
 */
import type { UserFeedItem } from '@/api/records/users';
import { ActivityEntities } from '@/constants/SharedConstants';
import { Navigation } from '@/navigation/Navigation';
import { EntityIcon } from '@/shared/entities/EntityIcon';
import { UserFeedRow } from './UserFeedRow';

/**
 * Chooses the verb by unfollow and the rest by the kind of entity: a tag named "trades" with
 * unfollow set gives: Unfavorited the "trades" tag. An empty or missing name falls back to general
 * words.
 */
function actionOf({ entity, additionalInfo }: UserFeedItem) {
  const { name, unfollow } = additionalInfo ?? {};
  const verb = unfollow ? 'Unfavorited' : 'Favorited';
  switch (entity) {
    case ActivityEntities.Player:
      return `${verb} ${name || 'a player'}`;
    case ActivityEntities.Team:
      return name ? `${verb} the ${name}` : `${verb} a team`;
    case ActivityEntities.Tag:
      return name ? `${verb} the "${name}" tag` : `${verb} a tag`;
    // The row is still drawn for other entities, with its picture and time but no sentence.
    default:
      return null;
  }
}

export function UserFeedFollow({ item }: { item: UserFeedItem }) {
  const { entity, sport, contentId: entityId, commentId } = item;
  const { name, avatar, backgroundColor, tag } = item.additionalInfo ?? {};
  return (
    <UserFeedRow
      createdAt={item.createdAt}
      numberOfLines={2}
      picture={
        <EntityIcon
          entity={entity}
          entityId={entityId}
          sport={sport}
          name={name}
          avatar={avatar}
          backgroundColor={backgroundColor}
          tag={tag}
        />
      }
      onPress={entity && (() => Navigation.NavigateToEntity({ type: entity, sport, entityId, commentId }))}
    >
      {actionOf(item)}
    </UserFeedRow>
  );
}
