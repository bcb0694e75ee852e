import { type ComponentProps, useContext } from 'react';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

type ShareIconProps = Pick<ComponentProps<typeof TouchableIcon>, 'onPress' | 'style' | 'aria-label'>;

/** The small share button in the corner of a card or a chart. */
export function ShareIcon(props: ShareIconProps) {
  const { secondaryTextColor } = useContext(ThemeContext);
  return (
    <TouchableIcon
      name="share"
      aria-label="Share"
      size={16}
      fill={secondaryTextColor}
      hitSlop={StyleConstants.LargeHitSlop}
      {...props}
    />
  );
}
