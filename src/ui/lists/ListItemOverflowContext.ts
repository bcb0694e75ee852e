import { createContext } from 'react';

interface ListItemOverflow {
  /** The row is no longer clipped, and lies above all others. */
  onElevate?: () => void;
  onConstrain?: () => void;
}

/** For what reaches out of its row for a while, such as a flying emoji. Outside a list it holds nothing. */
export const ListItemOverflowContext = createContext<ListItemOverflow>({});
