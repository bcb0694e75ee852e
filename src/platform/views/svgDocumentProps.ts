export interface SvgDocumentProps {
  /** A whole document from the server, which may bring its own style sheet. */
  xml: string;
  width: number;
  height: number;
}
