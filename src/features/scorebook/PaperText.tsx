import { KivoText, type KivoTextProps } from '@/ui/text/KivoText';
import { Paper } from './paper';

/** A text on the card, whose columns have no room for the system's larger sizes. */
export function PaperText({
  ink = Paper.ink,
  style,
  ...text
}: Omit<KivoTextProps, 'color'> & { ink?: string }) {
  return <KivoText type="label" {...text} disableFontSizeScaling style={[{ color: ink }, style]} />;
}
