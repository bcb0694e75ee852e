export { UserCardHistoricalEarningsScreen } from './earnings/UserCardHistoricalEarningsScreen';
export { UserPassEarningsDayBreakdownItem } from './earnings/UserPassEarningsDayBreakdownItem';
export { UserPassEarningsDayBreakdownModal } from './earnings/UserPassEarningsDayBreakdownModal';
export { UserPassEarningsItem } from './earnings/UserPassEarningsItem';
export { UserPassEntityEarningsModal } from './earnings/UserPassEntityEarningsModal';
export { UserPassCardListItem } from './leaderboard/UserPassCardListItem';
export { UserPassLeaderboardModal } from './leaderboard/UserPassLeaderboardModal';
