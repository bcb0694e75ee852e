/*
 * Maps each sport to the components that draw its plays, so that a screen can look them up instead
 * of branching by sport. There are two independent maps, one for the picture and one for what
 * comes further down. A sport may be in both, as the NFL is, or in one, as golf is. To support
 * another sport, add an entry here.
 */
import type { ComponentType } from 'react';
import { SportTypes } from '@/constants/SharedConstants';
import type { PlayModel } from '@/models/sports/PlayModel';
import { UFCPlayDisplay } from '@/shared/visuals/fight/UFCPlayDisplay';
import { HockeyPlayContextDisplay } from '@/shared/visuals/hockey/HockeyPlayContextDisplay';
import { SoccerPlayContextDisplay } from '@/shared/visuals/soccer/SoccerPlayContextDisplay';
import { BaseballPlayDisplay } from './baseball/BaseballPlayDisplay';
import { FootballDriveDisplay } from './football/FootballDriveDisplay';
import { FootballPlayDisplay } from './football/FootballPlayDisplay';
import { GolfShotByShotDisplay } from './golf/GolfShotByShotDisplay';
import { PlayerShotChartForPlay } from './PlayerShotChartForPlay';
import { UFCScoreVoteDisplay } from './UFCScoreVoteDisplay';

/**
 * Partial, because not every sport has a display: a lookup may give undefined, and the caller has
 * to check before rendering.
 */
type BySport<Props> = Partial<Record<SportTypes, ComponentType<Props>>>;

/** All are given the same, and each reads what it needs. */
interface ContextDisplayProps {
  /**
   * A display that declares fewer props than these still fits the map. One more prop that a
   * display requires has to be added here, so that callers pass it.
   */
  play: PlayModel;
  isInteractive: boolean;
  isBuildUpItemClickable: boolean;
  viewWidth: number;
  fieldHorizontalMargin: number;
  stadiumCacheKey?: string;
  hasPlayFetched: boolean;
}

/** The picture of the play, which is shared with it. */
export const contextDisplays: BySport<ContextDisplayProps> = {
  [SportTypes.NFL]: FootballPlayDisplay,
  [SportTypes.NCAAF]: FootballPlayDisplay,
  [SportTypes.MLB]: BaseballPlayDisplay,
  [SportTypes.NCAABB]: BaseballPlayDisplay,
  [SportTypes.UFC]: UFCPlayDisplay,
  [SportTypes.Soccer]: SoccerPlayContextDisplay,
  [SportTypes.NHL]: HockeyPlayContextDisplay,
};

/** What surrounds the play, further down. */
export const expandedDisplays: BySport<{ play: PlayModel }> = {
  [SportTypes.NFL]: FootballDriveDisplay,
  [SportTypes.NCAAF]: FootballDriveDisplay,
  [SportTypes.NBA]: PlayerShotChartForPlay,
  [SportTypes.NCAAM]: PlayerShotChartForPlay,
  [SportTypes.WNBA]: PlayerShotChartForPlay,
  [SportTypes.Golf]: GolfShotByShotDisplay,
  [SportTypes.UFC]: UFCScoreVoteDisplay,
};
