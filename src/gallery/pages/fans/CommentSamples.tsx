/*
 * Shows comments as full rows, as collapsed entries beside the thing they are about, and inside
 * group feed items, followed by group avatars and tiles. Most records are made up locally, but the
 * collapsed part needs a real play, which is fetched through Load and stored in an observable
 * field. The row models live at module level and outlast the screen, while the collapsed ones are
 * built during rendering. The other sections do not wait for the fetch.
 */
import { noop } from 'es-toolkit';
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { CommentEntityRecord, CommentRecord } from '@/api/records/comments';
import type { PlayRecord } from '@/api/records/content';
import type { UserRecord } from '@/api/records/users';
import { AllEmojis } from '@/constants/Emojis';
import {
  ActivityEntities,
  InlineTypes,
  KivoGroupId,
  NodeTypes,
  SportTypes,
} from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { GroupFeedItem } from '@/features/groups/tab/GroupFeedItem';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { CommentModel } from '@/models/fans/CommentModel';
import { CommentEntity } from '@/shared/comments/collapsed/CommentEntity';
import { Comment } from '@/shared/comments/row/Comment';
import { GroupAvatar } from '@/shared/groups/GroupAvatar';
import { GroupExploreTile } from '@/shared/groups/GroupExploreTile';
import { GroupInfoIcon } from '@/shared/groups/GroupInfoIcon';
import { Loaded } from '@/ui/feedback/Loaded';
import { StyleConstants } from '@/ui/theme/StyleConstants';

const { Game, News, Play, Post, PlayerBoxScore, UserPass } = ActivityEntities;
const sport = SportTypes.NBA;
/**
 * The underscore is only a digit separator; the id sent is 50010005.
 */
const playId = 5001_0005;
/**
 * Five minutes (300,000 ms) before the module was loaded. It is computed once, so the comments
 * grow older the longer the app stays open.
 */
const createdAt = new Date(Date.now() - 300_000).toISOString();
/**
 * The cast lets a partial record pass as a UserRecord; only these four fields exist at run time,
 * so a component reading another one gets undefined.
 */
const user = {
  id: '1',
  userName: 'courtside_carla',
  emblemIds: ['verified'],
  flairId: AllEmojis.Fire,
} as UserRecord;
const long = 'Third time tonight that they have run this exact set, and nobody on that bench has noticed yet';

/**
 * Builds a one-paragraph comment whose text is also its id. Since ids become React keys, two
 * comments in the same list must not share a text. The extra fields are spread last and can
 * replace any default, including the id.
 */
const said = (text: string, fields?: Partial<CommentRecord>): CommentRecord => ({
  id: text,
  userId: user.id,
  user,
  content: { nodes: [{ type: NodeTypes.Paragraph, children: [{ type: InlineTypes.Text, text }] }] },
  createdAt,
  depth: 0,
  groupId: KivoGroupId,
  ...fields,
});

/**
 * Only two attributions are listed, while the row that uses them states a count of 7, which covers
 * the case of more holders than are named. The second has no emojiId and is not marked active.
 */
const attributions = [
  { id: 1, type: UserPass, abbreviation: 'NO', emojiId: AllEmojis.Goat, label: 'Okafor', active: true },
  { id: 2, type: UserPass, abbreviation: 'PA', label: 'Port Alder' },
];

/**
 * Created once at module load, so changes made to these models survive leaving the screen and
 * coming back.
 */
const rows = [
  said('Pinned and edited, with a thread', {
    pinPriority: 1,
    numEdits: 1,
    replyCount: 12,
    karma: 14700,
    periodDisplay: 'Q3',
  }),
  said(long, {
    attributionInfo: { attributions, count: 7 },
    detail: 'Holds the card of this play',
    karma: 3,
  }),
  said('A reply to a reply', {
    parentCommentId: 1,
    replyNum: 4,
    replyingToUserName: 'a_rather_long_user_name',
    replyingToReplyNum: 2,
  }),
  said('Being edited', { isDownvoted: true }),
].map((record) => new CommentModel(record));
// Index 3 is the row 'Being edited'. The call runs once, when the module loads, and goes by
// position, so a row inserted above it would put the wrong comment into editing.
rows[3].onEdit();

/**
 * Decorators apply from the bottom up: observer wraps the class first, then FetchEnabled receives
 * the result.
 */
@FetchEnabled
@observer
export class CommentSamples extends ScreenComponent {
  /**
   * Only the reference is observed: assigning a new play triggers a render, changing a field
   * inside the record does not. It is null until the fetch has been handled.
   */
  @observableRef accessor play: PlayRecord | null = null;

  /**
   * The key Default pairs this request with the handler of the same name in HandleFetch, so rename
   * both together.
   */
  Fetch = { Default: () => Api.Play.GetPlay({ playId }) };

  HandleFetch: FetchHandlers<CommentSamples> = {
    Default: ({ play }) => {
      this.play = play;
    },
  };

  /**
   * Needs a loaded play, which the caller checks. It builds new comment models each time it runs,
   * so nothing kept on them lasts beyond a render.
   */
  private renderCollapsed(play: PlayRecord) {
    // The entity's own fields come after the defaults. A play therefore replaces id 1 with its own
    // id, whereas the empty entity of the post keeps id 1 and the sample sport.
    const about = (entityType: ActivityEntities, entity: Partial<CommentEntityRecord>, text: string) =>
      new CommentModel(
        said(text, { entityType, entity: { id: 1, sport, ...entity } as CommentEntityRecord }),
      );
    // Order matters, because each entry is given its neighbours as prevComment and nextComment.
    // The first two are about the same play, side by side, and the later ones change subject. At
    // the ends the index falls outside the array and the neighbour is undefined.
    const comments = [
      about(Play, play, long),
      about(Play, play, 'The same play'),
      about(PlayerBoxScore, { player: play.primaryPlayer }, 'What a night'),
      about(Post, {}, 'Good question'),
    ];
    const news = { id: 1, sport, label: 'League sets the date of the draft' };
    // Shared by both feed items, which add their own entityType, entity and comments. The as const
    // keeps 'entity' a literal type instead of widening it to string.
    const item = {
      id: 1,
      feedItemType: 'entity',
      entityId: 1,
      sport,
      groupId: KivoGroupId,
      createdAt,
      bumpedAt: createdAt,
    } as const;
    // The first feed item reports a commentCount of 6 but carries two comments, so the total
    // exceeds what is supplied; the second has one of one.
    return (
      <View style={styles.wide}>
        {comments.map((comment, index) => (
          <CommentEntity
            key={comment.id}
            comment={comment}
            prevComment={comments[index - 1]}
            nextComment={comments[index + 1]}
          />
        ))}
        <GroupFeedItem
          item={{
            ...item,
            entityType: News,
            entity: news,
            comments: [said(long), said('Finally')],
            commentCount: 6,
          }}
          numberOfLinesFirst={2}
        />
        <GroupFeedItem
          item={{
            ...item,
            entityType: Game,
            entity: { id: 1, sport, homeTeam: play.team },
            comments: [said('Here we go')],
            commentCount: 1,
          }}
        />
      </View>
    );
  }

  /**
   * The child of Loaded is a function, so renderCollapsed runs only when Loaded calls it, not
   * while this element tree is being built. The check on this.play covers the null start value and
   * narrows the type for the call.
   */
  override render() {
    return (
      <Samples>
        <Section title="Comments">
          <View style={styles.wide}>
            {rows.map((comment) => (
              <Comment
                key={comment.id}
                comment={comment}
                entityType={Play}
                entityId={playId}
                onReply={noop}
              />
            ))}
          </View>
        </Section>
        <Section title="Away from what they are about">
          <Loaded load={this.Load()}>{() => this.play && this.renderCollapsed(this.play)}</Loaded>
        </Section>
        <Section title="Groups">
          <Sample label="picture">
            <GroupAvatar avatar="kivo" size={40} />
          </Sample>
          <Sample label="none">
            <GroupAvatar name="Night Owls" size={40} />
          </Sample>
          <Sample label="suggested">
            <GroupExploreTile
              group={{
                id: 2,
                name: 'Night Owls',
                avatar: 'nightowls',
                numMembers: 1316,
                adminUserName: 'mara',
              }}
              onPress={noop}
              style={styles.tile}
            />
          </Sample>
          <Sample label="managed">
            <GroupInfoIcon group={{ id: 1, name: 'Kivo', isManaged: true }} />
          </Sample>
          <Sample label="emblems">
            <GroupInfoIcon group={{ id: 2, name: 'Night Owls', emblemIds: ['verified', 'champion'] }} />
          </Sample>
        </Section>
      </Samples>
    );
  }
}

// The rows bring their own margins.
const styles = StyleSheet.create({
  wide: { flexGrow: 1, flexBasis: '100%', marginHorizontal: -StyleConstants.ScreenPadding },
  tile: { width: 180 },
});
