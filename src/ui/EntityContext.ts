import { createContext } from 'react';
import type { PassMap } from '@/core/accounts/SignedInUser';

/** What the signed-in user calls players and teams, and their pictures of them. Provided by the root. */
export const EntityContext = createContext<{ passMap: PassMap }>({ passMap: {} });
