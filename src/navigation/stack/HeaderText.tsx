import { observer } from 'mobx-react';
import type { StyleProp, ViewStyle } from 'react-native';
import { HeaderTextDisplay } from '@/ui/text/HeaderTextDisplay';
import { type HeaderRoute, ScreenHeaderTools } from './ScreenHeaderTools';

/** The title of a route; it changes as soon as the game, tag or channel that it names arrives. */
export const HeaderText = observer(function HeaderText(props: {
  route: HeaderRoute;
  style?: StyleProp<ViewStyle>;
}) {
  const { route, style } = props;
  const { emblemIds }: { emblemIds?: string[] } = route.params ?? {};
  return (
    <HeaderTextDisplay
      label={ScreenHeaderTools.GetHeaderLabel(route)}
      detail={ScreenHeaderTools.GetHeaderDetail(route)}
      emblemIds={emblemIds}
      style={style}
    />
  );
});
