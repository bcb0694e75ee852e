import dayjs from 'dayjs';
import { observer } from 'mobx-react';
import { TimeStore } from '@/core/stores/TimeStore';
import { StringTools } from '@/core/tools/StringTools';
import { KivoText } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';

interface RaffleCountdownProps {
  endsAt?: string | number;
  /** Stands there once the time is up. */
  endLabel?: string;
}

/** Minutes and seconds, red in the last minute. Raffles are short: there are no hours. */
export const RaffleCountdown = observer(function RaffleCountdown({
  endsAt = 0,
  endLabel,
}: RaffleCountdownProps) {
  const left = dayjs(endsAt).diff(TimeStore.NowSeconds, 'second');
  if (!(left > 0)) {
    return (
      <KivoText type="header" color="red" bold>
        {endLabel}
      </KivoText>
    );
  }
  const minutes = Math.floor(left / 60) % 60;
  const color = minutes > 0 ? null : 'red';
  return (
    <>
      {minutes > 0 && <RotatingText text={minutes} type="header" bold />}
      <KivoText type="header" color={color} bold>
        :
      </KivoText>
      <RotatingText text={StringTools.PadNumber(left % 60)} type="header" color={color} bold />
    </>
  );
});
