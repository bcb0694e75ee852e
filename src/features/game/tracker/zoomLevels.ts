/*
 * Holds the fixed zoom steps of the graph, one list for phones and one for the web, and picks
 * between them at each call. The sizes and spacings feed the layout, while the intervals thin the
 * axis labels.
 */
import { AppConfig } from '@/core/AppConfig';

export interface ZoomLevel {
  /** About as many holes as fit the view. */
  id: string;
  label: string;
  nodeSize: number;
  spacingX: number;
  spacingY: number;
  avatarSize: number;
  padding: number;
  showAvatars: boolean;
  xTickInterval: number;
  yTickInterval: number;
}

type Pair = [x: number, y: number];

/**
 * The label does double duty: lower-cased it is the id, and exactly "All" turns avatars off. An
 * avatar of 28 makes a node of 56.
 */
const level = (label: string, avatarSize: number, spacing: Pair, tickInterval: Pair): ZoomLevel => ({
  id: label.toLowerCase(),
  label,
  nodeSize: 2 * avatarSize,
  spacingX: spacing[0],
  spacingY: spacing[1],
  avatarSize,
  padding: 16,
  showAvatars: label !== 'All',
  xTickInterval: tickInterval[0],
  yTickInterval: tickInterval[1],
});

const OnPhones = [
  level('6', 28, [56, 56], [1, 1]),
  level('9', 24, [40, 40], [1, 1]),
  level('18', 18, [18, 18], [3, 2]),
  level('36', 12, [9, 12], [3, 2]),
  level('All', 4, [4.8, 8], [9, 3]),
];

const OnWeb = [
  level('9', 30, [60, 60], [1, 1]),
  level('18', 24, [31, 36], [1, 1]),
  level('36', 18, [15, 24], [3, 2]),
  level('All', 12, [7.5, 14], [3, 2]),
];

/** The closest first. */
export const zoomLevels = (): readonly ZoomLevel[] => (AppConfig.IsWeb ? OnWeb : OnPhones);
