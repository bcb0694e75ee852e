/*
 * Shows a country's code and dialling prefix as a button. A press opens the selection modal, and a
 * confirmed choice goes to the owner through `onChange`; the component keeps no country of its
 * own.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { type Country, CountryCodes } from '@/constants/CountryCodes';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface CountryCodeSelectorProps {
  countryCode: Country;
  onChange: (country: Country) => void;
  style?: StyleProp<ViewStyle>;
}

/** The country at the start of a phone number. A press asks for another. */
export function CountryCodeSelector({ countryCode, onChange, style }: CountryCodeSelectorProps) {
  const choose = async () => {
    const answer = await ModalStore.Modals.CountryCodeSelector({ countryCode });
    // The modal answers with a code, so the whole country is looked up. Cancelling gives false and
    // an unknown code undefined, and either way the present country stays.
    const country = answer.confirmed && CountryCodes.find(({ code }) => code === answer.code);
    if (country) onChange(country);
  };
  return (
    <KivoTouchable onPress={() => void choose()} style={[styles.button, style]}>
      <KivoText type="label" color="primary" uppercase>
        {`${countryCode.code} +${countryCode.prefix}`}
      </KivoText>
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({ button: { ...StyleConstants.Row, height: 40, paddingLeft: 16 } });
