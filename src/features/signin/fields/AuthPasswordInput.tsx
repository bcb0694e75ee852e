import { useState } from 'react';
import { KivoInput, type KivoInputProps } from '@/ui/inputs/KivoInput';

/** A password, without blanks at its ends, and the eye that shows it. */
export function AuthPasswordInput({ onChangeText, ...passed }: KivoInputProps) {
  const [isHidden, setIsHidden] = useState(true);
  return (
    <KivoInput
      {...passed}
      onChangeText={(text) => onChangeText(text.trim())}
      placeholder="Password"
      maxLength={100}
      disableAutoCorrect
      secureTextEntry={isHidden}
      onPress={() => setIsHidden(!isHidden)}
      onPressIconName={isHidden ? 'eyeSlash' : 'eye'}
      onPressLabel={isHidden ? 'Show' : 'Hide'}
    />
  );
}
