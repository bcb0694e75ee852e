import { StyleConstants } from '@/ui/theme/StyleConstants';

/** Where a tile stands. A chunk is a column. */
export interface TilePosition {
  index: number;
  chunkSize: number;
  lastChunkSize: number;
  chunkIndex: number;
  numChunks: number;
}

const radius = (isRound: boolean) => (isRound ? StyleConstants.BorderRadius : 0);

/** Rounds the outer corners only, so that the tiles read as one block, also if its last column is shorter. */
export function tileCorners({ index, chunkSize, lastChunkSize, chunkIndex, numChunks }: TilePosition) {
  const [isTop, isBottom] = [index === 0, index === chunkSize - 1];
  const [isLeft, isRight] = [chunkIndex === 0, chunkIndex === numChunks - 1];
  const outreachesLast = chunkIndex === numChunks - 2 && lastChunkSize < chunkSize;
  return {
    borderTopLeftRadius: radius(isTop && isLeft),
    borderTopRightRadius: radius(isTop && isRight),
    borderBottomLeftRadius: radius(isBottom && isLeft),
    borderBottomRightRadius: radius(isBottom && (isRight || outreachesLast)),
  };
}
