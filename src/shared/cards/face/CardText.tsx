import { KivoText, type KivoTextProps } from '@/ui/text/KivoText';

/** Text on a card: white in every theme, and of one size whatever the device's, as the card cannot grow. */
export function CardText(props: KivoTextProps) {
  return <KivoText type="timestamp" color="white" disableFontSizeScaling {...props} />;
}
