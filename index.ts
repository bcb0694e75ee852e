/*
 * Starts the app: sets up the splash screen, slots, error service and input handling, and only
 * then registers `Root`, so that these are in place before anything is drawn. Outside production,
 * a browser also loads the remote control.
 */
import 'expo';
import { registerRootComponent } from 'expo';
import { configure } from 'mobx';
import { I18nManager, Platform } from 'react-native';
import { Root } from '@/app/Root';
import { appSlots } from '@/app/tables/appSlots';
import { features } from '@/app/tables/features';
import { ErrorService } from '@/core/ErrorService';
import { fillSlots } from '@/core/slots';
import { keepSplashScreen } from '@/platform/app/splashScreen';
import { stepByArrowKeys } from '@/platform/input/arrowKeys';
import { keepClicksInPlace } from '@/platform/input/clicks';

keepSplashScreen();
fillSlots(() => appSlots);
ErrorService.Initialize();
keepClicksInPlace();
stepByArrowKeys();
if (__DEV__) configure({ enforceActions: 'always' });
// Together these two keep the layout left to right, also on a device set to a right-to-left
// language.
I18nManager.allowRTL(false);
I18nManager.forceRTL(false);

registerRootComponent(Root);

if (process.env.EXPO_PUBLIC_ENVIRONMENT !== 'Prod' && Platform.OS === 'web') {
  import('@/app/development/remoteControl').then(({ offerRemoteControl }) => offerRemoteControl());
}

// Most go on from Home to a game. A browser fetches that feature once Home has had its time.
if (!__DEV__ && Platform.OS === 'web') setTimeout(() => features.game().catch(() => {}), 3000);
