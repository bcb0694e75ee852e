import { delay, range } from 'es-toolkit';

export const ScoreViews = ['Many', 'Few', 'None', 'Failing', 'Failing later'] as const;
export type ScoreView = (typeof ScoreViews)[number];

export interface Score {
  id: number;
  label: string;
}

const PageSize = 10;
const counts = { Many: 1000, Few: 3, None: 0, Failing: 0, 'Failing later': 1000 };

/** Answers like an operation that pages by id, since the gallery asks nothing of the backend. */
export async function GetScores({ view, after = 0 }: { view: ScoreView; after?: number }) {
  await delay(200);
  if (view === 'Failing' || (view === 'Failing later' && after > 0)) throw new Error('Failed on purpose');
  const ids = range(after + 1, Math.min(after + PageSize, counts[view]) + 1);
  return { scores: ids.map((id): Score => ({ id, label: `Score ${id}` })) };
}
