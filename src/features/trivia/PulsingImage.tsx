/*
 * Wraps an emoji image, an icon or both in a pulsing container. It is memoized, so a parent that
 * renders often causes no work here as long as it passes the same props, including the same style
 * object.
 */
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { IconName } from '@/constants/IconName';
import { Icon } from '@/ui/icons/Icon';
import { KivoImage } from '@/ui/images/KivoImage';
import { Swell } from './Swell';

interface PulsingImageProps {
  emojiId?: string;
  icon?: IconName;
  fill?: string;
  size: number;
  style?: StyleProp<ViewStyle>;
}

/** An emoji or an icon that pulses without end. */
export const PulsingImage = memo(function PulsingImage({
  emojiId,
  icon,
  fill,
  size,
  style,
}: PulsingImageProps) {
  return (
    <Swell style={style}>
      {emojiId ? <KivoImage emojiId={emojiId} size={size} /> : null}
      {icon && <Icon name={icon} size={size} fill={fill} />}
    </Swell>
  );
});
