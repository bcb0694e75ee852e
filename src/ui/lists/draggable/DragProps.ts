import type { Id } from '@/api/records/common';

/** The list's arithmetic counts on every row being this high. */
export const DraggableRowHeight = 40;

/** What a draggable list hands to each of its rows. All null while it cannot be reordered. */
export interface DragProps {
  draggingId?: Id | null;
  /** The row before which the dragged one would land; null while it would stay. */
  newDraggedIndex?: number | null;
  onDragStart?: ((drag: { id: Id }) => void) | null;
  onDrag?: ((drag: { index?: number; offsetY: number }) => void) | null;
  onDragEnd?: (() => void) | null;
  onDragCancelled?: (() => void) | null;
}
