export { PollsScreen } from './lists/PollsScreen';
export { PollOptionModal } from './options/PollOptionModal';
export { PollOptionSearchModal } from './options/PollOptionSearchModal';
export { Poll } from './poll/Poll';
export { PollResultItem } from './results/PollResultItem';
export { PollResultUserList } from './results/PollResultUserList';
export { ViewPollResultsModal } from './results/ViewPollResultsModal';
export { PollWagerModal } from './wager/PollWagerModal';
