/*
 * Turns an in-app path into one pressable word. `wordFor` picks the text by going from the most
 * specific rule to the most general, and `open` decides on a press between a modal over the
 * current screen and ordinary navigation.
 */
import { memo } from 'react';
import { SportTypeDisplay } from '@/constants/sports/SportDisplay';
import { ProductStore } from '@/core/stores/ProductStore';
import { RoutingTools } from '@/navigation/links/RoutingTools';
import {
  NestedRoutingTypeToDisplay,
  RoutingTypes,
  RoutingTypeToDisplay,
} from '@/navigation/links/RoutingTypes';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { KivoText, type TextType } from '@/ui/text/KivoText';

interface KivoLinkProps {
  path: string;
  /** In place of the word for its kind. */
  display?: string | null;
  type?: TextType;
  interactive?: boolean;
}

/** A map, because a link's second piece is a stranger's text, such as "constructor". */
const NestedWords = new Map<string | undefined, string>(Object.entries(NestedRoutingTypeToDisplay));

/**
 * For these the kind's word is used even if the link brings a `display` of its own.
 */
const AlwaysCalledByKind: readonly RoutingTypes[] = [
  RoutingTypes.PlayerRatingContest,
  RoutingTypes.CardAlbum,
  RoutingTypes.Album,
];

function wordFor(path: string, display?: string | null): string {
  // A path that does not parse leaves all three undefined, and falls through to "link".
  const { type, nestedId, sport } = RoutingTools.ParsePath(path) ?? {};
  const nestedWord = NestedWords.get(nestedId);
  if (nestedWord) return nestedWord;
  if (type && AlwaysCalledByKind.includes(type)) return RoutingTypeToDisplay[type];
  // Teams and players are left out because their second piece is no comment. A play with "3" reads
  // "comment"; a player with "2024_x" goes on to its `display`.
  if (nestedId && type !== RoutingTypes.Team && type !== RoutingTypes.Player) return 'comment';
  if (!type) return 'link';
  if (display) return display;
  // The sport may have its own word for a team: for UFC it is "fighter".
  const sportsWord = type === RoutingTypes.Team && sport && SportTypeDisplay[sport]?.teamDisplay;
  return sportsWord || RoutingTypeToDisplay[type];
}

/** A comment of the game in view opens over it. */
function open(path: string) {
  const comment = RoutingTools.GetCommentReplyParamsFromPath(path);
  // A known word such as "scorebook" sits where a comment's id would, so it is ruled out before
  // the store is asked.
  if (
    comment &&
    !NestedWords.has(comment.commentId) &&
    ProductStore.GetShouldOpenCommentReplyModal(comment)
  ) {
    ModalStore.Modals.CommentReply(comment);
  } else {
    Navigation.NavigateToPath(path);
  }
}

/** A link within the app, as one word. */
export const KivoLink = memo(function KivoLink({ path, display, type, interactive = true }: KivoLinkProps) {
  return (
    <KivoText
      type={type}
      bold
      color="primary"
      numberOfLines={null}
      onPress={interactive ? () => open(path) : undefined}
    >
      {wordFor(path, display)}
    </KivoText>
  );
});
