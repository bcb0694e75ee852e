export { Trivia } from './Trivia';
export { TriviaSummaryModal } from './TriviaSummaryModal';
