import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import type { SportTypes } from '@/constants/SharedConstants';
import type { SocketProps } from '@/core/screens/SocketEnabled';
import type { CommentParams } from '@/navigation/ScreenParams';
import type { CommentSubject } from '@/shared/comments/CommentSubject';

/** The shared model of what is commented on. */
export interface CommentedContent {
  sport?: SportTypes | null;
  gameId?: Id | null;
  commentCount: number;
  activityCount?: number | null;
  IncrementCommentCount(commentId: Id): void;
}

/** Entity and thread are fixed for the life of the section: key it by them. */
export interface EntityCommentsWrapperProps extends CommentSubject, Pick<SocketProps, 'navigation'> {
  /** Outside a thread no comments show without it. */
  content?: CommentedContent | null;
  /** Those of the page's route. */
  params?: CommentParams;
  /** The group to begin in, unless `params` name one. */
  groupId?: Id | null;
  /** Shows this comment's thread in place of all comments. */
  commentId?: Id | null;
  autoFocus?: boolean;
  /** At the top, the heading of the comments does not scroll. */
  viewSelectorPosition?: 'top';
  pulse?: string | number | null;
  background?: StyleProp<ViewStyle>;
  period?: Id | null;
  isReplay?: boolean;
  /** With it, the send button closes while there is nothing to send. */
  onCloseWhenEmpty?: () => void;
  /** The page's own part of a pull to refresh. */
  onRefresh?: () => unknown;
  /** The page's content, above the comments. */
  children?: ReactNode;
}
