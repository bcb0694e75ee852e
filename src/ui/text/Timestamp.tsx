import { memo, useContext } from 'react';
import { MomentTools, type TimeValue } from '@/core/tools/MomentTools';
import { TimeContext } from '@/ui/TimeContext';
import { KivoText, type KivoTextProps } from './KivoText';

interface TimestampProps extends Pick<KivoTextProps, 'type' | 'color' | 'numberOfLines' | 'style'> {
  timestamp: TimeValue | null | undefined;
  /** 5m instead of 5 minutes ago. */
  shorthand?: boolean;
  /** For less than a minute. */
  soonText?: string;
  /** Off, nothing is drawn until a minute has passed. */
  showSoon?: boolean;
  /** What is replayed happens now. */
  isReplay?: boolean;
  preText?: string;
}

/** How long ago something happened. All of them move on together, once a minute. */
export const Timestamp = memo(function Timestamp(props: TimestampProps) {
  const { timestamp, shorthand, soonText = 'Now', showSoon = true, isReplay, preText = '' } = props;
  const { type, color = 'secondary', numberOfLines, style } = props;
  const { now } = useContext(TimeContext);
  const time = isReplay ? 'Now' : MomentTools.GetTimestampDisplay({ timestamp, now, shorthand, soonText });
  if (!showSoon && time === soonText) return null;
  return (
    <KivoText type={type} color={color} numberOfLines={numberOfLines} style={style}>
      {preText + time}
    </KivoText>
  );
});
