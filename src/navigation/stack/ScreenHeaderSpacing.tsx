import { observer } from 'mobx-react';
import { View } from 'react-native';
import { WindowStore } from '@/core/stores/WindowStore';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** Keeps a screen's content clear of its stack's header. */
export const ScreenHeaderSpacing = observer(function ScreenHeaderSpacing() {
  return <View style={{ height: StyleConstants.HeaderHeight + WindowStore.insets.top }} />;
});
