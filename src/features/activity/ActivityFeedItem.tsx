/*
 * Draws one row of activity: who acted, what was done, the words concerned, the time, an icon, and
 * a dot while it is unseen. The record is first checked for spoilers, and if it runs ahead of what
 * the user has seen, a stripped copy takes its place for both the text and the press. Its type
 * then decides the layout: a notification has a title and a body, the others one running text, and
 * what a person did also an avatar and a menu to delete it.
 */
import dayjs from 'dayjs';
import { omit } from 'es-toolkit';
import { computed } from 'mobx';
import { observer } from 'mobx-react';
import { useContext, useMemo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ActivityRecord } from '@/api/records/activity';
import type { Id, Timestamp as Time } from '@/api/records/common';
import { KivoBotUser } from '@/constants/ProfileDisplay';
import { ActivityTypes } from '@/constants/SharedConstants';
import { isSpoiler } from '@/navigation/links/isSpoiler';
import { RoutingTypes } from '@/navigation/links/RoutingTypes';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { openTarget } from '@/shared/activity/openTarget';
import { EntityIcon } from '@/shared/entities/EntityIcon';
import { Content } from '@/shared/richText/Content';
import { DotBadge } from '@/ui/badges/DotBadge';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { KivoText } from '@/ui/text/KivoText';
import { Timestamp } from '@/ui/text/Timestamp';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { actionTextOf } from './actionTextOf';

export interface ActivityRowExtras {
  /** What was bumped at this time or later is unseen. */
  bumpedAt?: Time | null;
  /**
   * Rows that lose their dot although `bumpedAt` alone would give them one.
   */
  seenActivityIds?: readonly Id[];
  markSeen?: (id: Id) => void;
  /**
   * Without it a long press does nothing; with it, only personal rows offer the menu.
   */
  onDelete?: (id: Id) => void;
}

interface ActivityFeedItemProps extends ActivityRowExtras {
  activity: ActivityRecord;
  style?: StyleProp<ViewStyle>;
}

/**
 * Goes to the content itself when both its id and its entity are known. Otherwise `additionalInfo`
 * is the target, or an empty object if there is none.
 */
function open({ entity, contentId, sport, commentId, groupId, additionalInfo }: ActivityRecord) {
  if (contentId && entity) {
    void Navigation.NavigateToEntity({
      type: entity,
      sport,
      entityId: contentId,
      commentId,
      section: groupId,
    });
  } else openTarget(additionalInfo ?? {});
}

/** Whether it tells of a game, or has the words of somebody about it, before the time of who sees that late. */
function isAhead({ entity, contentId: id, sport, additionalInfo, bumpedAt }: ActivityRecord) {
  // An entity without a routing type, or no entity at all, leaves the check to the path in
  // `additionalInfo`.
  const type = RoutingTypes[entity as RoutingTypes];
  return isSpoiler(type ? { type, id, sport } : additionalInfo?.path, bumpedAt);
}

/** No more than that there is some news. */
const withoutSpoiler = (activity: ActivityRecord): ActivityRecord => ({
  ...activity,
  additionalInfo: {
    ...omit(activity.additionalInfo ?? {}, ['comment', 'content']),
    display: 'Slowmode',
    body: 'Slowmode',
  },
});

/** A mention, a reply or another piece of news for the user, or one for everybody. */
export const ActivityFeedItem = observer(function ActivityFeedItem(props: ActivityFeedItemProps) {
  const { bumpedAt, seenActivityIds, markSeen, onDelete, style } = props;
  // Slow mode asks every second, and mostly gets the same.
  const isHidden = useMemo(() => computed(() => isAhead(props.activity)), [props.activity]).get();
  // The copy has lost its comment and content, so `content` below is undefined. It keeps its ids,
  // entity and path, so a press still leads to the same place.
  const activity = isHidden ? withoutSpoiler(props.activity) : props.activity;
  const { backgroundBorder } = useContext(ThemeContext);
  const { id, type, createdBy } = activity;
  const info = activity.additionalInfo ?? {};
  const isNotification = type === ActivityTypes.Notification;
  // Somebody did this to the user, as in a mention, a reply or a host request.
  const isPersonal = !isNotification && type !== ActivityTypes.Announcement;
  // A personal row has an icon in any case, a notification only if it brings something to draw in
  // it, an announcement none.
  const hasIcon = isPersonal || (isNotification && Boolean(info.avatar || info.name || info.avatarSource));
  // The limit itself counts as unseen: with a `bumpedAt` of 12:00:00 a row of 12:00:00 has a dot,
  // one of 11:59:59 has none. The negated isBefore is what includes the equal time.
  const isUnseen = bumpedAt && !seenActivityIds?.includes(id) && !dayjs(activity.bumpedAt).isBefore(bumpedAt);
  const content = info.comment?.content ?? info.content;
  // Stands in for the avatar and the profile it opens. The bold name in the text depends on
  // `createdBy` itself and is left out without it.
  const author = createdBy ?? KivoBotUser;
  // Placed inside the text in both layouts, so that it follows the last word instead of taking a
  // line of its own.
  const time = <Timestamp timestamp={activity.bumpedAt} type="label" shorthand preText=" " />;

  const handlePress = () => {
    // Comes first, so the dot goes whichever way the press then leads.
    markSeen?.(id);
    open(activity);
  };
  const offerDelete = async () => {
    const { value } = await ModalStore.Modals.Menu({ options: [{ value: 'delete', label: 'Delete' }] });
    // Any other result of the menu leaves the row as it is.
    if (value === 'delete') onDelete?.(id);
  };

  return (
    <KivoTouchable
      testID="activity"
      hitSlop={null}
      onPress={handlePress}
      onLongPress={isPersonal && onDelete ? offerDelete : undefined}
      style={[styles.row, style]}
    >
      {isPersonal && (
        <KivoTouchable
          aria-label={author.userName}
          hitSlop={null}
          onPress={() => Navigation.User.Push({ userName: author.userName })}
        >
          <UserAvatar user={author} size={40} />
        </KivoTouchable>
      )}
      <View style={styles.texts}>
        {isNotification ? (
          <>
            {info.title ? <KivoText bold>{info.title}</KivoText> : null}
            <KivoText numberOfLines={null}>
              {info.body}
              {time}
            </KivoText>
          </>
        ) : (
          <KivoText numberOfLines={26}>
            {isPersonal && createdBy && <KivoText bold>{createdBy.userName}</KivoText>}
            {actionTextOf(activity)}
            {isHidden && activity.commentId && info.display}
            {content && (
              <Content content={content} type={isPersonal ? 'default' : 'comment'} interactive={false} />
            )}
            {time}
          </KivoText>
        )}
      </View>
      {hasIcon && (
        <EntityIcon
          entity={info.entity}
          avatar={info.avatar}
          name={info.name}
          avatarSource={info.avatarSource}
          backgroundColor={info.backgroundColor}
          user={info.createdBy}
        />
      )}
      {isUnseen ? (
        <View testID="unseen" style={styles.dot}>
          <DotBadge border={backgroundBorder} />
        </View>
      ) : null}
    </KivoTouchable>
  );
});

/**
 * The dot lies outside the row's flow, so nothing shifts when it goes. Its middle is at 22 + 6 =
 * 28, level with that of the avatar: 8 of padding and half of 40.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    minHeight: 56,
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: StyleConstants.ScreenPadding,
  },
  texts: { flex: 1, alignSelf: 'center' },
  dot: { position: 'absolute', left: 2, top: 22, width: 12, height: 12 },
});
