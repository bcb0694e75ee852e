/*
 * Hands the document to the renderer that also applies style sheets.
 */
import { SvgCss } from 'react-native-svg/css';
import type { SvgDocumentProps } from './svgDocumentProps';

export function SvgDocument(props: SvgDocumentProps) {
  return <SvgCss {...props} />;
}
