import 'expo';
import 'react-native-gesture-handler';
import { registerRootComponent } from 'expo';
import { configure } from 'mobx';
import { I18nManager } from 'react-native';
import { ErrorService } from '@/core/ErrorService';
import { keepSplashScreen } from '@/platform/splashScreen';
import { Root } from '@/Root';

keepSplashScreen();
ErrorService.Initialize();
if (__DEV__) configure({ enforceActions: 'always' });
I18nManager.allowRTL(false);
I18nManager.forceRTL(false);

registerRootComponent(Root);
