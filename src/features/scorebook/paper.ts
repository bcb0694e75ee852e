// The card is paper: its colours and sizes are the same in every theme and on every screen.
import type { TeamRecord } from '@/api/records/stats';

export const Paper = {
  cream: '#f5ebd0',
  edge: '#ebe0c2',
  ink: '#1a1a1a',
  pencil: '#4a4a4a',
  brown: '#5b4a32',
  rust: '#8b3a2a',
  red: '#c0392b',
  rowRule: 'rgba(91,74,50,0.25)',
  headerRule: 'rgba(91,74,50,0.3)',
  columnRule: 'rgba(91,74,50,0.35)',
  batterRule: 'rgba(91,74,50,0.55)',
};

export const CellSize = 58;
export const PlayerColumnWidth = 168;
export const TotalsColumnWidth = 36;

export const StatHeadings = ['H', 'AB', 'RBI', 'R', 'BB'];

export const gridWidth = (inningColumns: number) =>
  PlayerColumnWidth + inningColumns * CellSize + StatHeadings.length * TotalsColumnWidth;

/** Without the opacity that the server may have added. */
export const teamColorOf = (team?: TeamRecord | null) => team?.primaryColorKivo?.slice(0, 7) || Paper.rust;
