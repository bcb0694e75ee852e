import { createContext } from 'react';

/** Whether nothing of the screen can be seen. Unlike its focus, this ends as soon as a finger moves the one above. */
export const CoveredContext = createContext(false);
