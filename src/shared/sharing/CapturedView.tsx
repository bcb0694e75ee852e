import { observer } from 'mobx-react';
import { useContext } from 'react';
import { View, type ViewProps } from 'react-native';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import type { ScreenshotTaker } from './ScreenshotTaker';

interface CapturedViewProps extends ViewProps {
  taker: ScreenshotTaker;
}

/** What is in the picture. Unless it has a background of its own it gets the theme's: light text needs one. */
export const CapturedView = observer(function CapturedView({ taker, style, ...rest }: CapturedViewProps) {
  const { background } = useContext(ThemeContext);
  return (
    <View
      {...rest}
      ref={taker.ref}
      collapsable={false}
      style={[taker.isScreenshotting && background, style]}
    />
  );
});
