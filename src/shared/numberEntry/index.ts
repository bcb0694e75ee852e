export { NumberEntryControlModal } from './NumberEntryControlModal';
