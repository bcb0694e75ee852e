/** Forgets each value some time after it was last set: strangers begin more than they finish. */
export class ShortLived<Value> {
  private readonly lifetimeMs: number;
  /** The one that ends first stands first. */
  private readonly kept = new Map<string, { value: Value; until: number }>();

  constructor(lifetimeMs: number) {
    this.lifetimeMs = lifetimeMs;
  }

  get values(): Value[] {
    this.forgetOld();
    return [...this.kept.values()].map(({ value }) => value);
  }

  get(key: string): Value | undefined {
    this.forgetOld();
    return this.kept.get(key)?.value;
  }

  set(key: string, value: Value): void {
    this.forgetOld();
    this.kept.delete(key);
    this.kept.set(key, { value, until: Date.now() + this.lifetimeMs });
  }

  delete(key: string): boolean {
    return this.kept.delete(key);
  }

  clear(): void {
    this.kept.clear();
  }

  private forgetOld(): void {
    for (const [key, { until }] of this.kept) {
      if (until > Date.now()) return;
      this.kept.delete(key);
    }
  }
}
