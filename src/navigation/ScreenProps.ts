import type { NavigationProp, ParamListBase } from '@react-navigation/core';
import type { ScreenName, ScreenParams } from './ScreenParams';
import type { HeaderSpecs } from './stack/StackHeader';

/** A screen that needs none of its params may be opened without any. */
type Given<Params> = Record<never, never> extends Params ? Params | undefined : Params;

/** What a screen is given: `class GameScreen extends Component<ScreenProps<'Game'>>`. */
export interface ScreenProps<Name extends ScreenName> {
  route: { key: string; name: Name; params: Given<ScreenParams[Name]> };
  /** For the screen's own route. Other screens are opened through `Navigation`. */
  navigation: Pick<NavigationProp<ParamListBase>, 'addListener' | 'dispatch' | 'goBack' | 'isFocused'> & {
    setParams(params: Partial<ScreenParams[Name]>): void;
    setOptions(options: { headerSpecs: HeaderSpecs }): void;
  };
}
