import { observer } from 'mobx-react';
import { Platform, View, type ViewProps } from 'react-native';
import { WindowStore } from '@/core/stores/WindowStore';

interface PagerPageProps extends Pick<ViewProps, 'role' | 'children'> {
  isActive: boolean;
}

/** One window's width of a strip. Out of view, it is out of reach of screen readers and the keyboard too. */
export const PagerPage = observer(function PagerPage({ isActive, ...props }: PagerPageProps) {
  const inBrowser = Platform.OS === 'web' && { inert: !isActive };
  return <View {...props} {...inBrowser} aria-hidden={!isActive} style={WindowStore.WidthStyle} />;
});
