export { AwardsScreen } from './AwardsScreen';
export { AdvancedStatLeaderboardScreen } from './leaders/AdvancedStatLeaderboardScreen';
export { StatLeadersScreen } from './leaders/StatLeadersScreen';
export { RankingsScreen } from './rankings/RankingsScreen';
export { StandingsInfoModal } from './StandingsInfoModal';
export { StandingsScreen } from './StandingsScreen';
