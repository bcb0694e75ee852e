/** What the service knows of sharing: how often each kind of thing was shared, and the picture beside each link. */
export class Shares {
  readonly countByEntityType = new Map<string, number>();
  /** The keys of uploads. */
  readonly previewByPath = new Map<string, string>();
}
