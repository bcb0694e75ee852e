import { KivoText, type KivoTextProps } from './KivoText';

/** The small heading over a group of stats. */
export function KivoTextHeader(props: Pick<KivoTextProps, 'type' | 'style' | 'children'>) {
  return <KivoText {...props} bold color="secondary" />;
}
