import { KivoText, type KivoTextProps } from './KivoText';

type KivoTextHeaderProps = Pick<KivoTextProps, 'type' | 'disableFontSizeScaling' | 'style' | 'children'>;

/** The heading of a section, one level below the title of its page. */
export function KivoTextHeader(props: KivoTextHeaderProps) {
  return <KivoText {...props} role="heading" aria-level={2} bold color="secondary" />;
}
