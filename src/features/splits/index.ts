export { PlayerStretchScreen, TeamStretchScreen } from './StretchScreen';
