import { RemoteImage } from './RemoteImage';
import type { SvgDocumentProps } from './svgDocumentProps';

/** As a picture it runs no script and loads nothing, and its styles and ids stay its own. */
export function SvgDocument({ xml, width, height }: SvgDocumentProps) {
  // Phones do without the namespace; a browser would draw nothing.
  const named = /\sxmlns\s*=/.test(xml)
    ? xml
    : xml.replace('<svg', '<svg xmlns="http://www.w3.org/2000/svg"');
  const uri = `data:image/svg+xml,${encodeURIComponent(named.trim())}`;
  return <RemoteImage uri={uri} fit="fill" style={{ width, height }} />;
}
