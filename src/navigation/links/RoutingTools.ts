/*
 * Translates between link paths and records of what they name. Users and pages are written in
 * plain text under 'u' and 'p'; most other kinds pack four numbers (kind, sport, section, id) into
 * one Hashids text, optionally followed by a second piece. Reading goes from ParseUrl through
 * ParsePath to readId and gives null for what it cannot read, while GetPath writes and gives an
 * empty text. Both directions rely on the same number order and on the tables of RoutingTypes.
 */
import Hashids from 'hashids';
import { LinkIdLength } from '@/constants/LinkIds';
import {
  type ActivityEntities,
  type KarmaLeaderboardTypes,
  type PlayerRatingContestTypes,
  SportTypes,
} from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { AssertionTools } from '@/core/tools/AssertionTools';
import { invariant } from '@/core/tools/invariant';
import {
  KarmaLeaderboardIdToType,
  PlayerRatingContestTypeToRoutingSection,
  RoutingSectionPlayerRatingContestType,
  RoutingTypes,
  RoutingTypesToIdParam,
  RoutingTypesToValue,
  RoutingTypeToActivityEntity,
  SportTypeToValue,
  ValueToRoutingType,
  ValueToSportType,
} from './RoutingTypes';

/** What a link says, whichever of its forms it has. */
export interface LinkRecord {
  type?: RoutingTypes;
  userName?: string;
  userId?: string;
  page?: string;
  /**
   * A number for packed links, except for a leaderboard, where it is the whole encoded text.
   */
  id?: number | string;
  nestedId?: string;
  sport?: SportTypes;
  section?: number;
  contestType?: PlayerRatingContestTypes;
  typeValue?: number;
  leaderboardType?: KarmaLeaderboardTypes;
}

/**
 * The open index lets callers pass the id under the name of its kind, such as gameId, which
 * GetPath looks up.
 */
export type LinkParams = Record<string, unknown> & {
  id?: number | string | null;
  sport?: SportTypes | null;
  section?: number | string | null;
  contestType?: PlayerRatingContestTypes | null;
  nestedId?: number | string | null;
  userName?: string | null;
  userId?: string | null;
  page?: string | null;
};

/** A path's pieces, or null for a path that no link of ours has: other people write links. */
function readPieces(path: string): string[] | null {
  const [plain] = path.split(/[?#]/);
  // The leading slash leaves an empty first item, so 'x' is refused. One trailing slash is
  // dropped: '/u/mara/?ref=1' gives 'u' and 'mara'.
  const [start, ...pieces] = plain.replace(/\/$/, '').split('/');
  if (start !== '') return null;
  try {
    // Decoding comes after splitting, so an encoded slash cannot add a piece; it shows up inside
    // one and the path is refused. Malformed escapes throw and end in null.
    const decoded = pieces.map(decodeURIComponent);
    return decoded.some((piece) => piece === '' || piece === '.' || piece === '..' || /[/\\]/.test(piece))
      ? null
      : decoded;
  } catch {
    return null;
  }
}

/**
 * Skips blank pieces but keeps 0, and escapes the rest, so a slash in a user name does not split
 * the path.
 */
const writePath = (...pieces: unknown[]) =>
  pieces
    .filter((piece) => piece !== null && piece !== undefined && piece !== '')
    .map((piece) => `/${encodeURIComponent(String(piece))}`)
    .join('');

export class RoutingTools {
  /**
   * Salt and minimum length shape the encoded text; with another salt, links already shared would
   * no longer decode.
   */
  static readonly RoutingHash = new Hashids(AppConfig.LinkSalt, LinkIdLength);

  static ParseUrl(url?: string | null): LinkRecord | null {
    if (!url) return null;
    // Cuts off scheme and host without checking whose host it is. Text without a scheme is taken
    // as a path.
    const [, path] = /^[a-z][a-z\d+.-]*:\/\/[^/?#]*(.*)$/i.exec(url) ?? [null, url];
    return RoutingTools.ParsePath(path);
  }

  static ParsePath(path: string): LinkRecord | null {
    const pieces = readPieces(path);
    if (!pieces || pieces.length === 0) return null;
    const [first, second, third] = pieces;
    if (first === 'u' && second && pieces.length <= 3) {
      return { type: RoutingTypes.User, userName: second, userId: third };
    }
    if (first === 'p' && second && pieces.length === 2) return { type: RoutingTypes.Page, page: second };
    return pieces.length <= 2 ? RoutingTools.readId(first, second) : null;
  }

  private static readId(text: string, nestedId?: string): LinkRecord | null {
    const [kind, sportValue, section, id] = RoutingTools.decode(text);
    // Covers both a text that did not decode, which leaves id undefined, and a packed id of 0.
    if (!id) return null;
    // Stays undefined for an unknown kind, and the link is still returned, so callers must expect
    // a record without a type.
    const type = ValueToRoutingType.get(kind);
    // A newer server may know more sports. Without one some screens could not even ask for their content.
    const sport = ValueToSportType.get(sportValue) ?? SportTypes.General;
    const link = { type, sport, nestedId };
    if (type === RoutingTypes.KarmaLeaderboard) {
      // Here the fourth number is the leaderboard's period and the third its typeValue: 7 and 5
      // give typeValue 7 and Season.
      return { ...link, id: text, typeValue: section, leaderboardType: KarmaLeaderboardIdToType.get(id) };
    }
    if (type === RoutingTypes.PlayerRatingContest) {
      return { ...link, id, section, contestType: RoutingSectionPlayerRatingContestType.get(section) };
    }
    return { ...link, id, section };
  }

  private static decode(text: string): number[] {
    try {
      return RoutingTools.RoutingHash.decode(text).map(Number);
    } catch {
      // The encoder throws on characters that it never writes.
      return [];
    }
  }

  /** The path of a link, or an empty text when the params name nothing that a link could carry. */
  static GetPath({ type, params }: { type: RoutingTypes; params: LinkParams }): string {
    // An own-property check, since inherited names such as 'toString' would pass a plain lookup.
    invariant(Object.hasOwn(RoutingTypesToValue, type), 'valid routing type is required');
    AssertionTools.Object(params, 'params');
    if (type === RoutingTypes.User)
      return params.userName ? writePath('u', params.userName, params.userId) : '';
    if (type === RoutingTypes.Page) return params.page ? writePath('p', params.page) : '';
    if (type === RoutingTypes.Invite) return writePath('invite', params.id);

    // A general id wins over the named one; a game falls back to gameId, and a kind without an
    // entry to id again.
    const id = params.id ?? params[RoutingTypesToIdParam[type] ?? 'id'];
    if (AppConfig.IsDev) invariant(id, 'id is required');
    if (!id) return '';
    // An explicit section wins, even 0. Otherwise a Sport contest gives 2, and anything without a
    // contest type 0.
    const section =
      params.section ??
      (params.contestType && PlayerRatingContestTypeToRoutingSection[params.contestType]) ??
      0;
    const sport = SportTypeToValue[params.sport ?? SportTypes.General];
    // readId takes the numbers apart in this same order. An unlisted sport or a text such as 'abc'
    // becomes NaN, and then nothing is encoded.
    const numbers = [RoutingTypesToValue[type], sport, section, id].map(Number);
    const encoded = numbers.every(Number.isSafeInteger) ? RoutingTools.RoutingHash.encode(numbers) : '';
    // Returns the empty text early, as otherwise the second piece alone would form a path.
    return encoded && writePath(encoded, params.nestedId);
  }

  /** Where a reply stands that a link with a second piece points at. */
  static GetCommentReplyParamsFromPath(path: string) {
    const link = RoutingTools.ParsePath(path);
    if (!link?.nestedId) return null;
    // Kinds without an activity entity, such as leaderboards, give undefined and so no reply.
    const entityType: ActivityEntities | undefined = link.type && RoutingTypeToActivityEntity.get(link.type);
    if (!entityType || !link.id) return null;
    return {
      entityId: link.id,
      commentId: link.nestedId,
      groupId: link.section,
      sport: link.sport,
      entityType,
    };
  }
}
