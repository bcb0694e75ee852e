import { action, observable, runInAction } from 'mobx';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';

export interface NumberPreset {
  value: number;
  label: string;
  /** Takes the place of what was entered. Otherwise it is added to that. */
  isDirectSet?: boolean;
}

export type NumberKey = number | 'clear' | 'backspace' | NumberPreset;

const DefaultLimit = 1_000_000;

/** The number on a keypad. */
export class NumberEntry {
  /** As decimal text, never empty. */
  @observable accessor value = '0';

  /** The start is not held to any limit. */
  constructor(defaultValue?: number | string | null) {
    runInAction(() => {
      this.value = String(Number(defaultValue) || 0);
    });
  }

  /** What would pass the limit is cut to it. */
  @action Press(key: NumberKey, maxValue?: number | null) {
    if (key === 'backspace' && !Number(this.value)) return;
    HapticFeedbackTools.LightImpact();
    this.value = String(Math.min(maxValue || DefaultLimit, this.after(key) || 0));
  }

  private after(key: NumberKey): number {
    if (key === 'clear') return 0;
    if (key === 'backspace') return Number(this.value.slice(0, -1));
    if (typeof key === 'number') return Number(`${this.value}${key}`);
    return key.isDirectSet ? key.value : Number(this.value) + key.value;
  }
}
