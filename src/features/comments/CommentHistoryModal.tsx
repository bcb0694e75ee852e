/*
 * Shows the current text of a comment above its earlier versions. The current text and the author
 * come in as props, while the earlier versions are fetched and kept in an observable field. All
 * rows are drawn under the same author.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { CommentVersionRecord } from '@/api/records/comments';
import type { Id, Timestamp } from '@/api/records/common';
import type { ContentDocument } from '@/api/records/documents';
import type { ActivityEntities } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { WindowStore } from '@/core/stores/WindowStore';
import { ScrollView } from '@/platform/scrolling/ScrollView';
import { CommentsNotice } from '@/shared/comments/list/CommentsNotice';
import type { CommentAvatarProps } from '@/shared/comments/row/CommentAvatar';
import { Loaded } from '@/ui/feedback/Loaded';
import { MenuModalHeader } from '@/ui/modals/MenuModalHeader';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { CommentHistoryItem } from './CommentHistoryItem';

interface CommentHistoryModalProps extends ModalProps, CommentAvatarProps {
  entityType: ActivityEntities;
  commentId: Id;
  /**
   * Drawn under Latest version; it comes from the opener because the request brings only the
   * earlier versions.
   */
  currentContent: ContentDocument | null;
  createdAt: Timestamp;
}

/** What an edited comment says, and what it said before. */
@FetchEnabled
@observer
export class CommentHistoryModal extends ScreenComponent<CommentHistoryModalProps> {
  /** Newest first, each with the time at which it was replaced. */
  @observableRef accessor versions: readonly CommentVersionRecord[] | undefined = undefined;

  Fetch = { Default: () => Api.Comment.GetCommentPreviousVersions(this.props) };

  HandleFetch: FetchHandlers<CommentHistoryModal> = {
    Default: (versions) => {
      this.versions = versions;
    },
  };

  private renderVersions() {
    const { user, entityAvatar, priorityAvatar, currentContent, createdAt } = this.props;
    const { versions } = this;
    const author = { user, entityAvatar, priorityAvatar };
    // The latest text dates from the moment the newest earlier version was replaced, which is
    // editedAt of the first entry; with no entries it dates from the comment's creation. The
    // oldest version stands last and was there from the start, so it gets createdAt: with three
    // versions that is the one at index 2.
    return (
      <>
        <MenuModalHeader header="Latest version" style={styles.header} />
        <CommentHistoryItem
          {...author}
          content={currentContent}
          editedAt={versions?.[0]?.editedAt ?? createdAt}
        />
        <MenuModalHeader header="Version history" style={styles.header} />
        {versions?.map(({ version, content, editedAt }, index) => (
          <CommentHistoryItem
            key={version}
            {...author}
            content={content}
            editedAt={index === versions.length - 1 ? createdAt : editedAt}
          />
        )) ?? <CommentsNotice text="No previous versions" />}
      </>
    );
  }

  override render() {
    // Building the rows here, and not inside the callback, makes this render read the versions, so
    // the observer redraws when they arrive. The first pass runs before there is an answer, hence
    // the optional access to the versions.
    const versions = this.renderVersions();
    return (
      <ScrollView
        style={[styles.frame, WindowStore.MediumDrawerHeightStyle]}
        contentContainerStyle={styles.content}
      >
        <Loaded load={this.Load()}>{() => versions}</Loaded>
      </ScrollView>
    );
  }
}

/**
 * The frame takes no spare height for itself, while its content may grow to fill the frame.
 */
const styles = StyleSheet.create({
  frame: { flexGrow: 0 },
  content: { flexGrow: 1, paddingBottom: 48 },
  header: { marginTop: StyleConstants.VerticalItemPadding },
});
