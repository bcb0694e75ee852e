/*
 * Draws one comment from a member's feed as a row, with the picture of what was commented on. A
 * press opens that place at the comment.
 */
import type { UserFeedItem } from '@/api/records/users';
import { Navigation } from '@/navigation/Navigation';
import { EntityIcon } from '@/shared/entities/EntityIcon';
import { Content } from '@/shared/richText/Content';
import { UserFeedRow } from './UserFeedRow';

export function UserFeedComment({ item }: { item: UserFeedItem }) {
  // The item's own entity decides where a press leads, while the entity in additionalInfo decides
  // the icon; the two are read apart on purpose of the names type and entity.
  const { entity: type, sport, contentId: entityId, commentId, groupId: section } = item;
  const { comment, entity, avatar, avatarSource, backgroundColor, createdBy } = item.additionalInfo ?? {};
  // Without the comment there is no text to show, so the row is left out.
  if (!comment) return null;
  return (
    <UserFeedRow
      createdAt={item.createdAt}
      numberOfLines={10}
      picture={
        <EntityIcon
          entity={entity}
          entityId={entityId}
          sport={sport}
          avatar={avatar}
          avatarSource={avatarSource}
          backgroundColor={backgroundColor}
          user={createdBy}
        />
      }
      onPress={type && (() => Navigation.NavigateToEntity({ type, sport, entityId, commentId, section }))}
    >
      <Content content={comment.content} interactive={false} />
    </UserFeedRow>
  );
}
