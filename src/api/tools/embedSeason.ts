/** Links to players and teams may name a season, followed by "_" and more. */
export const embedSeason = (nestedId?: string | null) => nestedId?.split('_')[0];
