import type {
  InlineTypes,
  MentionTypes,
  NodeTypes,
  PlayerRatingContestTypes,
} from '@/constants/SharedConstants';
import type { Id } from './common';
import type { GameRecord, PlayerBoxScoreRecord, PlayRecord, TeamBoxScoreRecord } from './content';
import type { PlayerRecord, StatLeader, StretchStats, TeamRecord } from './stats';

interface InlineFields {
  Text: { text: string };
  Emoji: { emojiId: string };
  Mention: { id?: Id; name: string; mentionType?: MentionTypes };
  /** A link within the app, by its path. */
  KivoLink: { path: string; display?: string | null };
  /** A web address. */
  Link: { path: string };
}

/** A piece of a paragraph. */
export type InlineItem<Type extends InlineTypes = InlineTypes> = {
  [Each in Type]: { type: Each } & InlineFields[Each];
}[Type];

interface NodeFields {
  Paragraph: { children?: readonly InlineItem[] };
  Poll: { pollId: Id };
  BattleRoyaleEntry: { battleRoyaleId: Id };
  Pool: { poolId: Id };
  PlayerRatingContest: { contestId: Id; contestType?: PlayerRatingContestTypes };
  Bracket: { bracketId: Id };
  Trivia: { triviaId: Id };
  PlayerStretchStats: { playerStretchStats?: StretchStats };
  TeamStretchStats: { teamStretchStats?: StretchStats };
  PlayerStatLeader: { player?: PlayerRecord & StatLeader };
  TeamStatLeader: { team?: TeamRecord & StatLeader };
  PlayerBoxScore: { playerBoxScore: PlayerBoxScoreRecord };
  TeamBoxScore: { teamBoxScore: TeamBoxScoreRecord };
  Play: { play: PlayRecord };
  Game: { game: GameRecord };
  PredictionMarket: { marketId: Id };
  PredictionFutures: { futuresId: Id };
  EntityRankOrder: { rankOrderId: Id };
}

/** A block of a document. A newer server may send types that are not known here. */
export type ContentNode<Type extends NodeTypes = NodeTypes> = {
  [Each in Type]: { type: Each } & NodeFields[Each];
}[Type];

/** Whatever people or the server have written. Without `nodes` it has been deleted. */
export interface ContentDocument {
  nodes?: readonly ContentNode[] | null;
}
