/*
 * Shows the menu as a screen, with no onClose to call.
 */
import { MainMenu } from './MainMenu';

export function MainMenuScreen() {
  return <MainMenu />;
}
