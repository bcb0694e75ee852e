/*
 * A table that says how each type of document node is drawn, and what a renderer has to know about
 * it beforehand: its identity, whether it depends on the account, whether it is a full-width row
 * and what space it holds. `kindOfNode` is the way in, and gives undefined for a type that is not
 * in the table. Nodes with an answer from the user go to slotted components, apart from the rank
 * order, which is imported. Game, play and box score nodes carry their records inside the
 * document, so models are built from those without a request.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import type { ContentNode } from '@/api/records/documents';
import type { NodeTypes } from '@/constants/SharedConstants';
import { GameModel } from '@/models/sports/GameModel';
import { gameKeyOf } from '@/models/sports/gameKeyOf';
import { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import { PlayStore } from '@/models/sports/PlayStore';
import { TeamBoxScoreModel } from '@/models/sports/TeamBoxScoreModel';
import { StatLeaderListItem } from '@/shared/stats/StatLeaderListItem';
import { StretchStats } from '@/shared/stats/StretchStats';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { EntityRankOrder } from './EntityRankOrder';
import { Paragraph } from './Paragraph';
import type { NodeProps } from './richContentSlots';
import { slotted } from './slotted';

/** For the nodes that stand as rows of a list. */
interface Row {
  /**
   * Applied to the row before its own style, so a width set there for the bottom border wins.
   */
  border: ViewStyle;
  /** Above the first of its type. */
  gap: ViewStyle | null;
}

/**
 * The type argument ties `draw` and `id` to the same node type, so an entry can read that node's
 * own fields.
 */
interface NodeKind<Type extends NodeTypes = NodeTypes> {
  /**
   * `row` is used only by the entries marked `isRow`; the others ignore it.
   */
  draw(props: NodeProps<Type>, row: Row): ReactNode;
  /** What it shows: a node that comes to show something else starts afresh. */
  id?(node: ContentNode<Type>): Id | undefined;
  /** It holds the signed-in user's answer, and starts afresh under another account. */
  isUserKeyed?: boolean;
  /** It reaches from edge to edge, and brings its own padding. */
  isRow?: boolean;
  /** Keeps its place while the document is out of focus. */
  placeholder?: ViewStyle;
}

/**
 * `leader` sets its height back to auto, so that the padding and the content decide it.
 */
const styles = StyleSheet.create({
  divider: { borderBottomWidth: 1 },
  leader: { height: 'auto', paddingVertical: 3, borderBottomWidth: 1 },
  stretch: { paddingHorizontal: StyleConstants.ScreenPadding },
});

/**
 * For components that take two styles: the gap goes on the outside and the border on the content,
 * so the space above the first row lies outside its border.
 */
const cardStyles = ({ border, gap }: Row) => ({ style: gap, contentStyle: [border, styles.divider] });

/**
 * The mapped type demands an entry for each node type, typed for that very node. `kindOfNode` has
 * to cast this away, as it knows the type only at run time.
 */
const NodeTypeToComponent: { [Type in NodeTypes]: NodeKind<Type> } = {
  Paragraph: { draw: (props) => <Paragraph {...props} /> },
  Poll: {
    // A node whose poll id changes counts as another poll, so state kept for the old one is not
    // carried over.
    id: (node) => node.pollId,
    isUserKeyed: true,
    placeholder: { height: 52, marginTop: 8 },
    draw: (props) => slotted('Poll', props),
  },
  BattleRoyaleEntry: {
    id: (node) => node.battleRoyaleId,
    isUserKeyed: true,
    draw: (props) => slotted('BattleRoyaleEntry', props),
  },
  Pool: { id: (node) => node.poolId, isUserKeyed: true, draw: (props) => slotted('Pool', props) },
  PlayerRatingContest: {
    // The contest id alone is not taken as the identity: type 2 with id 15 gives `2_15`, which
    // stays apart from `3_15`.
    id: (node) => `${node.contestType}_${node.contestId}`,
    isUserKeyed: true,
    placeholder: { height: 152 },
    draw: (props) => slotted('PlayerRatingContest', props),
  },
  Bracket: { id: (node) => node.bracketId, isUserKeyed: true, draw: (props) => slotted('Bracket', props) },
  Trivia: { id: (node) => node.triviaId, isUserKeyed: true, draw: (props) => slotted('Trivia', props) },
  PredictionMarket: { id: (node) => node.marketId, draw: (props) => slotted('PredictionMarketEmbed', props) },
  PredictionFutures: {
    id: (node) => node.futuresId,
    // The same slot also draws the link card, which is why its props are a union: here it gets the
    // node, there the `futuresGroup`.
    draw: (props) => slotted('PredictionFuturesEmbed', props),
  },
  EntityRankOrder: {
    id: (node) => node.rankOrderId,
    isUserKeyed: true,
    // Takes the node alone; the text options and the position in the document are not passed on.
    draw: ({ node }) => <EntityRankOrder node={node} />,
  },

  PlayerStretchStats: {
    // The stats or their player may be missing, and then the node has no id.
    id: (node) => node.playerStretchStats?.player?.id,
    isRow: true,
    // Uses the border only, so a stretch row gets no gap above the first of its type.
    draw: ({ node }, { border }) => (
      <StretchStats playerStretchStats={node.playerStretchStats} style={[border, styles.stretch]} />
    ),
  },
  TeamStretchStats: {
    id: (node) => node.teamStretchStats?.team?.id,
    isRow: true,
    draw: ({ node }, { border }) => (
      <StretchStats teamStretchStats={node.teamStretchStats} style={[border, styles.stretch]} />
    ),
  },
  PlayerStatLeader: {
    isRow: true,
    // The gap stands last, so it wins over the row's own spacing. Leader rows have no `id`, unlike
    // the other rows.
    draw: ({ node }, { border, gap }) => (
      <StatLeaderListItem player={node.player} style={[border, styles.leader, gap]} />
    ),
  },
  TeamStatLeader: {
    isRow: true,
    draw: ({ node }, { border, gap }) => (
      <StatLeaderListItem team={node.team} style={[border, styles.leader, gap]} />
    ),
  },

  // Their models are the document's own: it shows things as they stood when it was written.
  PlayerBoxScore: {
    // Read without a check, as a node of this type must carry its box score; the play and game
    // nodes rely on the same.
    id: (node) => node.playerBoxScore.id,
    isRow: true,
    // A new model is made on each call, so nothing should be kept on it between draws.
    draw: ({ node }, row) =>
      slotted('PlayerPerformance', {
        playerBoxScore: new PlayerBoxScoreModel(node.playerBoxScore),
        ...cardStyles(row),
      }),
  },
  TeamBoxScore: {
    id: (node) => node.teamBoxScore.id,
    isRow: true,
    draw: ({ node }, row) =>
      slotted('TeamPerformance', {
        teamBoxScore: new TeamBoxScoreModel(node.teamBoxScore),
        ...cardStyles(row),
      }),
  },
  Play: {
    id: (node) => node.play.id,
    isRow: true,
    // Copied, where a link card runs its play through `Process` under a registration. No
    // registration is needed here.
    draw: ({ node }, row) => slotted('Play', { play: PlayStore.Copy(node.play), ...cardStyles(row) }),
  },
  Game: {
    // The key comes from `gameKeyOf` and not from a plain id field as with the other records.
    id: (node) => gameKeyOf(node.game),
    isRow: true,
    // `GameItem` gets its border, divider and gap in one style, not split as in `cardStyles`. The
    // detail is `date` here, while a link card asks for `day`.
    draw: ({ node }, { border, gap }) =>
      slotted('GameItem', {
        game: new GameModel(node.game),
        detail: 'date',
        style: [border, styles.divider, gap],
      }),
  },
};

/** Nothing for a type that only a newer app knows. */
export const kindOfNode = ({ type }: ContentNode) =>
  Object.hasOwn(NodeTypeToComponent, type) ? (NodeTypeToComponent[type] as NodeKind) : undefined;
