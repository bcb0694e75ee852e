import { createContext } from 'react';

/** The current time as ISO text. The root provides it, and changes it once a minute. */
export const TimeContext = createContext({ now: new Date().toISOString() });
