/*
 * Answers questions about a document's nodes without drawing them: whether a paragraph can become
 * a card, whether someone is mentioned, and which emojis it holds. The scans flatten the nodes
 * into one list of inline items, one level deep.
 */
import type { ContentDocument, ContentNode } from '@/api/records/documents';
import { InlineTypes } from '@/constants/SharedConstants';
import { type LinkRecord, RoutingTools } from '@/navigation/links/RoutingTools';
import { NestedRoutingTypes, RoutingTypes } from '@/navigation/links/RoutingTypes';

const EmbeddableTypes = [
  RoutingTypes.Play,
  RoutingTypes.PlayerBoxScore,
  RoutingTypes.TeamBoxScore,
  RoutingTypes.Game,
  RoutingTypes.UserPass,
  RoutingTypes.Card,
  RoutingTypes.Player,
  RoutingTypes.Team,
  RoutingTypes.IntelliSearch,
  RoutingTypes.PredictionPosition,
  RoutingTypes.PredictionMarket,
  RoutingTypes.PredictionFutures,
  RoutingTypes.News,
  RoutingTypes.StatTrackerGroup,
  RoutingTypes.Badge,
  RoutingTypes.CardAlbum,
  RoutingTypes.Album,
  RoutingTypes.PlayerRatingContest,
] as const;
export type EmbeddableType = (typeof EmbeddableTypes)[number];

/**
 * A second piece from this list selects a part of the thing that has its own card.
 */
const EmbeddableNestedTypes = [NestedRoutingTypes.Momentum, NestedRoutingTypes.GameLineup] as const;
export type EmbeddableNestedType = (typeof EmbeddableNestedTypes)[number];

/** Their links' second piece is a season or a person. Elsewhere it points into the thing, as at a comment. */
const TypesWithAnyNestedId: readonly RoutingTypes[] = [
  RoutingTypes.Player,
  RoutingTypes.Team,
  RoutingTypes.PlayerRatingContest,
];

export interface EmbedParams extends LinkRecord {
  type: EmbeddableType;
  nestedType: EmbeddableNestedType | null;
}

/**
 * A node without `children`, or with null there, counts as empty, so callers need no check of
 * their own.
 */
const childrenOf = (node: ContentNode) => ('children' in node && node.children) || [];

/**
 * `Content` passes a method of this class to `map` as a bare function, so the static methods must
 * not rely on `this`.
 */
export class ClientContentTools {
  /** What to draw as a card, where a paragraph is nothing but a link to something that has one. */
  static GetRichEmbedParamsFromNode(node: ContentNode): EmbedParams | null {
    const children = childrenOf(node);
    const [first] = children;
    // The length is tested first, because `first` is undefined in an empty paragraph.
    if (children.length !== 1 || first.type !== InlineTypes.KivoLink) return null;

    const link = RoutingTools.ParsePath(first.path);
    // Searching the list, rather than testing membership, also narrows the type to
    // `EmbeddableType`.
    const type = EmbeddableTypes.find((each) => each === link?.type);
    if (!link || !type) return null;

    const nestedType = EmbeddableNestedTypes.find((each) => each === link.nestedId) ?? null;
    // A play with second piece "3" gets no card, as that points at a comment. A game with
    // "momentum" does, and so does a player with "2024_x", whose `nestedType` stays null.
    if (link.nestedId && !nestedType && !TypesWithAnyNestedId.includes(type)) return null;
    return { ...link, type, nestedType };
  }

  static GetHasMentionForUser(args: { content?: ContentDocument | null; userName?: string | null }): boolean {
    const { content, userName } = args;
    if (!content?.nodes || !userName) return false;
    return content.nodes
      .flatMap(childrenOf)
      .some((item) => item?.type === InlineTypes.Mention && item.name === userName);
  }

  /** Those of a document that holds nothing else. */
  static GetEmojiIdsAlone(nodes: readonly ContentNode[]): string[] {
    const items = nodes.flatMap(childrenOf);
    const ids = items.flatMap((item) => (item.type === InlineTypes.Emoji ? item.emojiId : []));
    // One emoji beside one text gives 1 id for 2 items, so the answer is empty. An empty document
    // gives the same answer.
    return ids.length === items.length ? ids : [];
  }

  static GetHasEmoji(content?: ContentDocument | null): boolean {
    return Boolean(content?.nodes?.flatMap(childrenOf).some((item) => item?.type === InlineTypes.Emoji));
  }
}
