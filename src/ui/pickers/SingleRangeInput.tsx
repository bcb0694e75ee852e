/*
 * Asks for one number with a slider and answers with it, or with null on Clear. `rangeValue`
 * follows the slider and feeds both the line of winnings and the answer, so the two agree.
 * `RangeForm` supplies the heading and the buttons.
 */
import { round } from 'es-toolkit';
import { useState } from 'react';
import { RangeInput } from '@/ui/inputs/RangeInput';
import { KivoText } from '@/ui/text/KivoText';
import { RangeForm, type RangeFormLook } from './RangeForm';

/**
 * `isClear` tells the two shapes apart: once it is true, the type allows nothing but null as the
 * value.
 */
export type SingleRangeValues =
  { rangeValue: number; isClear?: undefined } | { rangeValue: null; isClear: true };

export interface SingleRangeInputProps extends RangeFormLook {
  rangeMin?: number;
  rangeMax?: number;
  rangeIncrement?: number;
  defaultValue?: number | null;
  /** The word after the value; null for none. */
  rangeLabel?: string | null;
  isRangeLabelDynamic?: boolean;
  /** Shows what the value wins. */
  multiplier?: number | null;
  disclaimer?: string | null;
  onConfirm: (values: SingleRangeValues) => unknown;
}

/** Rounded first: to a computer 1.1 times 50 is a little more than 55. */
const winnings = (value: number, multiplier: number) => Math.ceil(round(value * multiplier, 6));

/** Asks for one number. Unless it is told otherwise, for a wager of karma. */
export function SingleRangeInput(props: SingleRangeInputProps) {
  const { rangeMin = 20, rangeMax = 100, rangeIncrement, defaultValue, onConfirm } = props;
  // The default label applies when it is undefined, so a null passes through and means no label. A
  // `multiplier` of null or 0 hides the winnings.
  const { rangeLabel = 'karma', isRangeLabelDynamic, multiplier, disclaimer } = props;
  // This is the answer if the slider is never moved. With no room between the ends the maximum
  // wins: a `rangeMax` of 10 against the default minimum of 20 gives 10, whatever `defaultValue`
  // says. Otherwise it is the default value, or the minimum if there is none.
  const [rangeValue, setRangeValue] = useState(rangeMax > rangeMin ? defaultValue || rangeMin : rangeMax);
  return (
    <RangeForm
      {...props}
      onClear={() => onConfirm({ rangeValue: null, isClear: true })}
      onSubmit={() => onConfirm({ rangeValue })}
    >
      <RangeInput
        min={rangeMin}
        max={rangeMax}
        increment={rangeIncrement}
        defaultValue={defaultValue}
        label={rangeLabel}
        isLabelDynamic={isRangeLabelDynamic}
        onChange={setRangeValue}
      />
      {multiplier ? (
        <KivoText bold centered color="primary">{`Wins ${winnings(rangeValue, multiplier)}`}</KivoText>
      ) : null}
      {disclaimer ? (
        <KivoText type="timestamp" color="secondary" centered numberOfLines={null}>
          {disclaimer}
        </KivoText>
      ) : null}
    </RangeForm>
  );
}
