export { MainMenu } from './MainMenu';
export { MainMenuScreen } from './MainMenuScreen';
