export class ObjectTools {
  /** The same record, made read-only. Its texts and numbers keep their exact types, nested ones too. */
  static Freeze<const Fields extends object>(record: Fields): Readonly<Fields> {
    return Object.freeze(record);
  }
}
