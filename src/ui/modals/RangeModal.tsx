import { useState } from 'react';
import { RangeInput } from '@/ui/inputs/RangeInput';
import { RangeForm, type RangeFormLook } from '@/ui/pickers/RangeForm';
import type { ModalProps } from './ModalProps';

type Range = readonly [low: number, high: number];
type RangeValues = { rangeValues: Range; isClear?: undefined } | { rangeValues: null; isClear: true };

interface RangeModalProps extends ModalProps<RangeValues>, RangeFormLook {
  rangeMin?: number;
  rangeMax?: number;
  /** The step, and the least gap between the two ends. */
  rangeIncrement?: number;
  defaultValues?: Range | null;
  rangeMinLabel?: string;
  rangeMaxLabel?: string;
}

/** Asks for the two ends of a range. Each slider reaches as far as the other lets it. */
export function RangeModal(props: RangeModalProps) {
  const { rangeMin = 0, rangeMax = 10, rangeIncrement = 1, defaultValues, onConfirm } = props;
  const { rangeMinLabel = 'min', rangeMaxLabel = 'max' } = props;
  const [low, setLow] = useState(defaultValues?.[0] || rangeMin);
  const [high, setHigh] = useState(defaultValues?.[1] || rangeMax);
  return (
    <RangeForm
      {...props}
      onClear={() => onConfirm({ rangeValues: null, isClear: true })}
      onSubmit={() => onConfirm({ rangeValues: [low, high] })}
    >
      {/* The keys put a knob back on its value when the scale under it changes. */}
      <RangeInput
        key={`below ${high}`}
        min={rangeMin}
        max={Math.min(rangeMax, high - rangeIncrement)}
        increment={rangeIncrement}
        defaultValue={low}
        label={rangeMinLabel}
        onChange={setLow}
      />
      <RangeInput
        key={`above ${low}`}
        min={Math.max(rangeMin, low + rangeIncrement)}
        max={rangeMax}
        increment={rangeIncrement}
        defaultValue={high}
        label={rangeMaxLabel}
        onChange={setHigh}
      />
    </RangeForm>
  );
}
