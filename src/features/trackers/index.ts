export { StatTrackerGroupEmbed } from './cards/StatTrackerGroupEmbed';
export { StatTrackerModal } from './editor/StatTrackerModal';
export { SquadsScreen } from './SquadsScreen';
export { StatTrackerAllGroupsScreen } from './StatTrackerAllGroupsScreen';
export { StatTrackerScreen } from './StatTrackerScreen';
