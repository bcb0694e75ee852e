import type { PlayDisplay } from '@/api/records/content';
import { KivoText, type KivoTextProps } from '@/ui/text/KivoText';

interface PlayClockProps extends Pick<KivoTextProps, 'type' | 'color' | 'bold' | 'style'> {
  clock: PlayDisplay['clock'];
}

/** The period of a play and its time, which is red in clutch time. */
export function PlayClock({ clock, style, ...look }: PlayClockProps) {
  if (!clock?.period) return null;
  return (
    <KivoText {...look} style={style}>
      {clock.period}
      {clock.time ? (
        <KivoText {...look} color={clock.isClutchTime ? 'red' : look.color} numberOfLines={null}>
          {` ${clock.time}`}
        </KivoText>
      ) : null}
    </KivoText>
  );
}
