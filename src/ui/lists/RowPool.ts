import type { Id } from '@/api/records/common';

export interface PooledRow {
  key: Id;
  type: string;
  index: number;
}

/** A mix of types needs now more views of one, now of another. So many may wait for their turn. */
const Spares = 2;
/** In rows, from the others. */
const SpareDistance = 5;

/** Hands the views of rows that have left to the rows of their type that come. */
export class RowPool {
  private seats = new Map<number, PooledRow>();
  private nextSeat = 0;

  /**
   * The rows by seat. Seats keep their order, since a view that changes its place among the others costs more. So does a
   * new view: one that no row can take now may keep its old row, if that is still in the list and not far.
   */
  seat(rows: readonly PooledRow[], isInList: (row: PooledRow) => boolean): ReadonlyMap<number, PooledRow> {
    const waiting = new Set(rows);
    const take = (fits: (row: PooledRow) => boolean) => {
      for (const row of waiting) if (fits(row) && waiting.delete(row)) return row;
      return undefined;
    };
    const held = [...this.seats];
    const stayed = held.map(([, old]) => take((row) => row.key === old.key && row.type === old.type));

    const isNear = ({ index }: PooledRow) =>
      index >= rows[0].index - SpareDistance && index <= rows[rows.length - 1].index + SpareDistance;
    let spares = Math.min(Spares, new Set(rows.map(({ type }) => type)).size - 1);
    this.seats = new Map();
    held.forEach(([seat, old], place) => {
      const row = stayed[place] ?? take(({ type }) => type === old.type);
      if (row) this.seats.set(seat, row);
      else if (spares > 0 && isNear(old) && isInList(old)) {
        spares--;
        this.seats.set(seat, old);
      }
    });
    for (const row of waiting) this.seats.set(this.nextSeat++, row);
    return this.seats;
  }
}
