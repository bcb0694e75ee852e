export class JSONTools {
  /** What the text holds, or null when it is no JSON. */
  static TryParseValue(text: string): unknown {
    try {
      return JSON.parse(text);
    } catch {
      return null;
    }
  }
}
