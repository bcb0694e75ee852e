import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { EntityCard } from '@/api/records/cards';
import type { ContestEntryInfo } from '@/api/records/contests';
import type { ContentNode } from '@/api/records/documents';
import type { GameLineupInfo } from '@/api/records/games';
import type { NewsRecord } from '@/api/records/news';
import type { UserPassRecord } from '@/api/records/passes';
import type { FuturesGroup, MarketRecord, PositionRecord } from '@/api/records/predictions';
import type { StatTrackerGroupRecord } from '@/api/records/stats';
import type { NodeTypes } from '@/constants/SharedConstants';
import type { GameModel } from '@/models/sports/GameModel';
import type { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import type { PlayModel } from '@/models/sports/PlayModel';
import type { TeamBoxScoreModel } from '@/models/sports/TeamBoxScoreModel';
import type { KivoTextProps } from '@/ui/text/KivoText';

/** How the caller wants the text of a document. */
export interface TextOptions extends Pick<KivoTextProps, 'type' | 'bold' | 'color'> {
  /** No limit unless one is given. */
  numberOfLines?: number | null;
  /** Off, links and mentions do not respond and emojis stay small. */
  interactive?: boolean;
}

/** What the component of a node is handed. */
export interface NodeProps<Type extends NodeTypes = NodeTypes> extends TextOptions {
  node: ContentNode<Type>;
  index: number;
  numberOfNodes: number;
  /** The whole document is one flowing text. */
  isTextOnly: boolean;
}

/** What the component of a link card is handed beside its content. */
export interface EmbedProps {
  /** The frame, which the component draws. */
  style?: StyleProp<ViewStyle>;
  isCompact?: boolean;
  isEmbed?: boolean;
  detail?: 'day' | 'date';
  canNavigate?: boolean;
  navigateViewOnly?: boolean;
  isGameCompact?: boolean;
  hideAvatar?: boolean;
  hideTimestamp?: boolean;
  hideDetailInfo?: boolean;
}

interface RowProps extends EmbedProps {
  contentStyle?: StyleProp<ViewStyle>;
}

/** The nodes and cards that this folder cannot import, with their props: those of features, and those that hold documents. */
export interface RichContentProps {
  Poll: NodeProps<'Poll'>;
  BattleRoyaleEntry: NodeProps<'BattleRoyaleEntry'>;
  Pool: NodeProps<'Pool'>;
  PlayerRatingContest: NodeProps<'PlayerRatingContest'>;
  Bracket: NodeProps<'Bracket'>;
  Trivia: NodeProps<'Trivia'>;

  Play: RowProps & { play: PlayModel };
  PlayerPerformance: RowProps & { playerBoxScore: PlayerBoxScoreModel };
  TeamPerformance: RowProps & { teamBoxScore: TeamBoxScoreModel };
  GameItem: RowProps & { game: GameModel };

  PredictionMarketEmbed: NodeProps<'PredictionMarket'> | (EmbedProps & { market: MarketRecord });
  PredictionFuturesEmbed: NodeProps<'PredictionFutures'> | (EmbedProps & { futuresGroup: FuturesGroup });
  PredictionPositionEmbed: EmbedProps & { positionEmbed: PositionRecord };
  UserPassCard: EmbedProps & { pass: UserPassRecord };
  EntityCardDisplay: EmbedProps & { card: EntityCard };
  NewsEmbed: EmbedProps & { news: NewsRecord };
  StatTrackerGroupEmbed: EmbedProps & { statTrackerGroup: StatTrackerGroupRecord };
  PlayerRatingContestEmbed: EmbedProps & { contestInfo: ContestEntryInfo };
  GameLineupEmbed: EmbedProps & { gameLineupInfo: GameLineupInfo };
}

declare module '@/core/slots' {
  interface Slots {
    RichContentComponents: { [Name in keyof RichContentProps]: ComponentType<RichContentProps[Name]> };
  }
}
