/*
 * Offers the countries with their dialling prefixes in a menu and hands back the code of the
 * chosen one, not the country itself.
 */
import { StyleSheet, View } from 'react-native';
import { type Country, CountryCodes } from '@/constants/CountryCodes';
import { BigMenu } from '@/ui/menus/BigMenu';
import type { ModalProps } from '@/ui/modals/ModalProps';

interface CountryCodeSelectorModalProps extends ModalProps<{ code: string }> {
  /** The country that is chosen now. */
  countryCode: Country;
}

/**
 * Built once when the module loads, so each opening reuses the same list. Prefix "1" is shown as
 * "+1".
 */
const options = CountryCodes.map(({ name, code, prefix }) => ({ name, value: code, detail: `+${prefix}` }));

/** Asks for the country of a phone number. */
export function CountryCodeSelectorModal({ countryCode, onConfirm }: CountryCodeSelectorModalProps) {
  return (
    <View style={styles.content}>
      <BigMenu options={options} selectedValue={countryCode.code} onConfirm={(code) => onConfirm({ code })} />
    </View>
  );
}

const styles = StyleSheet.create({ content: { height: 400, flexShrink: 1 } });
