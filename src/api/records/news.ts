import type { NewsTypes, SportTypes } from '@/constants/SharedConstants';
import type { Day, Id, MediaSource, Timestamp } from './common';
import type { ContentRecord } from './content';
import type { ContentDocument } from './documents';
import type { PlayerRecord, TeamRecord } from './stats';

interface NewsContents {
  General: { header?: string; emojiId?: string; content?: ContentDocument | null };
  Birthday: { header?: string; age: number; playerBoxScoreId?: Id | null };
  Injury: {
    header?: string;
    previousInjuryStatus?: string;
    injuryStatus?: string;
    injuryBodyPart?: string;
    injuryNotes?: string;
  };
  /** Where a team is missing, the player is on no roster. */
  Trade: {
    header?: string;
    previousTeam?: TeamRecord | null;
    team?: TeamRecord | null;
    /** Stands for a missing previous team. */
    shortLabel?: string;
    explanation?: string;
    playerBoxScoreId?: Id | null;
  };
  Streak: readonly { streakDisplay: string }[];
}

/** A short report about a player or a team. */
export interface NewsRecord<Type extends NewsTypes = NewsTypes> extends ContentRecord {
  id: Id;
  sport?: SportTypes;
  type?: Type;
  content?: NewsContents[Type] | null;
  playerId?: Id | null;
  player?: PlayerRecord | null;
  teamId?: Id | null;
  team?: TeamRecord | null;
  /** For a report about neither. */
  avatarSource?: MediaSource | null;
  day?: Day;
  createdAt?: Timestamp;
  impressionCount?: number;
}
