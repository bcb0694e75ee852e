import 'expo';
import 'react-native-gesture-handler';
import { registerRootComponent } from 'expo';
import { configure } from 'mobx';
import { I18nManager } from 'react-native';
import { Root } from '@/app/Root';
import { appSlots } from '@/app/tables/appSlots';
import { lazily } from '@/app/tables/lazily';
import { ErrorService } from '@/core/ErrorService';
import { fillSlots } from '@/core/slots';
import { keepSplashScreen } from '@/platform/splashScreen';

keepSplashScreen();
fillSlots(() => appSlots);
ErrorService.Initialize();
if (__DEV__) configure({ enforceActions: 'always' });
I18nManager.allowRTL(false);
I18nManager.forceRTL(false);

// Every widget on one page, for those who build with them.
const isGallery =
  process.env.EXPO_PUBLIC_ENVIRONMENT !== 'Prod' && globalThis.location?.pathname === '/_gallery';
registerRootComponent(isGallery ? lazily(() => import('@/gallery/Gallery'), 'Gallery') : Root);
