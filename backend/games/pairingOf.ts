import { SportTypes } from '../../src/constants/SharedConstants';
import type { Game } from './simulator/played';

/** "Foundry at Herons". Neither of two fighters is at home. */
export const pairingOf = ({ sport, awayTeam, homeTeam }: Game) =>
  `${awayTeam.shortName} ${sport === SportTypes.UFC ? 'vs' : 'at'} ${homeTeam.shortName}`;
