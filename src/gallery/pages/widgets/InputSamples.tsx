/*
 * Shows text inputs, a two-way segment choice and range sliders in many states, each holding its
 * own value so it can be used by hand. Small wrappers keep that state: a field feeds typed text
 * back into its input, and a slider turns what it reports into its caption. The page itself owns
 * just one flag, the masking of the secret field.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { longText } from '@/gallery/sampleData';
import { KivoInput, type KivoInputProps } from '@/ui/inputs/KivoInput';
import { RangeInput, type RangeInputProps } from '@/ui/inputs/RangeInput';
import { SelectOption } from '@/ui/inputs/SelectOption';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/**
 * `value` is taken out of the props and only seeds the state, so a later change of that prop would
 * not reach the input. The remaining props are spread last and therefore win: an `onChangeText`
 * passed in would replace `setText` and stop the text from updating.
 */
function Field({ name, value = '', ...props }: { name: string } & Partial<KivoInputProps>) {
  const [text, setText] = useState(value);
  return (
    <Sample label={name} isWide isStaged={props.isLoading}>
      <KivoInput aria-label={name} value={text} onChangeText={setText} {...props} />
    </Sample>
  );
}

/**
 * `onChange` is left out of the accepted props because the spread comes after it; a caller's
 * handler would otherwise replace `setReported` and freeze the caption.
 */
function Slider({ name, ...props }: { name: string } & Omit<RangeInputProps, 'onChange'>) {
  const [reported, setReported] = useState<number>();
  // Compared with undefined rather than tested for truth, so a reported 0 still shows, as in
  // "steps of 1: reported 0".
  return (
    <Sample label={reported === undefined ? name : `${name}: reported ${reported}`} isWide>
      <RangeInput aria-label={name} onChange={setReported} {...props} />
    </Sample>
  );
}

function Segments() {
  const [chosen, setChosen] = useState('Away');
  // Selection is derived by comparing labels, so exactly one option is selected as long as the
  // labels differ and `chosen` holds one of them.
  const option = (label: string) => ({
    label,
    isSelected: label === chosen,
    onPress: () => setChosen(label),
  });
  return (
    <Sample label="one of two" isWide>
      <View role="radiogroup" style={StyleConstants.Row}>
        <SelectOption {...option('Away')} icon="planeFilled" secondaryLabel="+3.5" isFirst />
        <SelectOption {...option('Home')} icon="home" secondaryLabel="-3.5" isLast />
      </View>
    </Sample>
  );
}

/**
 * The slider using these runs from 50 to 1200, so it starts below the first value and ends above
 * the last one.
 */
const ladder = [
  { value: 100, increment: 10 },
  { value: 1000, increment: 100 },
];

export function InputSamples() {
  // Starts masked. The field's own button flips this, and the typed text survives because it lives
  // in Field's state.
  const [isMasked, setIsMasked] = useState(true);
  return (
    <Samples>
      <Section title="Text fields">
        <Field name="default" />
        <Field name="small" size="sm" value={longText} />
        <Field name="several lines" multiline />
        <Field name="loading" value="mara" isLoading />
        <Field name="success" value="mara_2" type="success" />
        <Field name="error" value="mara!" type="error" color="red" />
        <Field name="disabled" value="mara@example.com" isDisabled />
        <Field
          name="a button of its own"
          value="secret"
          secureTextEntry={isMasked}
          onPress={() => setIsMasked(!isMasked)}
          onPressIconName="lock"
          onPressLabel="Show or hide"
        />
      </Section>
      <Section title="Segments">
        <Segments />
      </Section>
      <Section title="Sliders">
        <Slider
          name="steps of 1"
          min={0}
          max={12}
          increment={1}
          defaultValue={1}
          label="second"
          isLabelDynamic
        />
        <Slider
          name="ends between steps"
          min={5}
          max={95}
          defaultValue={50}
          label="karma"
          detail="Your wager"
        />
        <Slider
          name="ladder"
          min={50}
          max={1200}
          incrementRanges={ladder}
          defaultValue={300}
          getLabel={(value) => `Bid ${value}`}
        />
        <Slider name="no span" min={20} max={10} />
      </Section>
    </Samples>
  );
}
