// Every domain of the backend. A new one is a folder and a line here.
export { accountsDomain } from './accounts/accountsDomain';
export { activityDomain } from './activity/activityDomain';
export { commentsDomain } from './comments/commentsDomain';
export { connectionsDomain } from './connections/connectionsDomain';
export { currencyDomain } from './currency/currencyDomain';
export { directoryDomain } from './directory/directoryDomain';
export { emojisDomain } from './emojis/emojisDomain';
export { gamesDomain } from './games/gamesDomain';
export { groupsDomain } from './groups/groupsDomain';
export { homeDomain } from './home/homeDomain';
export { mediaDomain } from './media/mediaDomain';
export { messagesDomain } from './messages/messagesDomain';
export { onboardingDomain } from './onboarding/onboardingDomain';
export { pollsDomain } from './polls/pollsDomain';
export { tagsDomain } from './tags/tagsDomain';
export { trackingDomain } from './tracking/trackingDomain';
export { usersDomain } from './users/usersDomain';
