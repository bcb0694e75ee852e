export { PerformanceValueBreakdownModal } from './PerformanceValueBreakdownModal';
