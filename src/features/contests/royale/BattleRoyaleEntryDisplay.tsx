/*
 * Draws a battle royale's title, price, entry options, the user's quad and the disclaimer, all
 * from `info`. It keeps no state: a press goes to `onOptionPress` with the option's type, and the
 * selection changes when new `info` comes in. Apart from the title, parts without data are left
 * out.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { BattleRoyaleEntryInfo } from '@/api/records/contests';
import { serverIcon } from '@/constants/IconName';
import type { BattleRoyaleUserEntryTypes } from '@/constants/SharedConstants';
import { ClipboardService } from '@/core/ClipboardService';
import { VirtualCurrencyAmountDisplay } from '@/shared/currency/VirtualCurrencyAmountDisplay';
import { Mention } from '@/shared/richText/Mention';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { SelectOption } from '@/ui/inputs/SelectOption';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface BattleRoyaleEntryDisplayProps {
  info: BattleRoyaleEntryInfo;
  /**
   * The result is ignored, so an async handler fits; it has to deal with its own failures.
   */
  onOptionPress: (type: BattleRoyaleUserEntryTypes) => unknown;
  style?: StyleProp<ViewStyle>;
}

/**
 * Shows the code of the quad the user has entered, copied to the clipboard on a press, and beside
 * it the members. A missing or empty list leaves out the members' heading too. User names serve as
 * keys and so must differ within the quad.
 */
function Quad({ code, members }: { code: string; members?: { userName: string }[] }) {
  return (
    <View style={styles.quad}>
      <KivoTouchable onPress={() => ClipboardService.Copy({ text: code, message: 'Code copied' })}>
        <KivoText type="flair" color="secondary" bold>
          Code
        </KivoText>
        <KivoText type="heading3" color="primary" bold>
          {code}
        </KivoText>
        <KivoText type="timestamp" color="secondary">
          Press to copy
        </KivoText>
      </KivoTouchable>
      {members?.length ? (
        <View style={styles.members}>
          <KivoText type="flair" color="secondary" bold>
            Current members
          </KivoText>
          <KivoText numberOfLines={null}>
            {members.map(({ userName }, index) => (
              <Mention key={userName} userName={userName} type="flair" spaced={index > 0} />
            ))}
          </KivoText>
        </View>
      ) : null}
    </View>
  );
}

/**
 * The options form one joined row, and each is told whether it is at an end. Of three, index 0 is
 * first and index 2 is last; a single option is both. They are keyed by type, so a type may occur
 * once.
 */
export function BattleRoyaleEntryDisplay({ info, onOptionPress, style }: BattleRoyaleEntryDisplayProps) {
  // `enteredCode` decides whether the quad is drawn at all; members without a code do not show.
  const { title, zibEntryDisplay, options, enteredCode, disclaimer } = info;
  return (
    <View style={[styles.node, style]}>
      <View style={StyleConstants.Row}>
        <KivoText type="bigBody" bold style={styles.title}>
          {title}
        </KivoText>
        {zibEntryDisplay ? <VirtualCurrencyAmountDisplay amountDisplay={zibEntryDisplay} /> : null}
      </View>
      {options?.length ? (
        <View style={StyleConstants.Row}>
          {options.map(({ type, label, icon, isEntered }, index) => (
            <SelectOption
              key={type}
              label={label}
              icon={serverIcon(icon)}
              isSelected={isEntered}
              isFirst={index === 0}
              isLast={index === options.length - 1}
              onPress={() => onOptionPress(type)}
              style={styles.option}
            />
          ))}
        </View>
      ) : null}
      {enteredCode ? <Quad code={enteredCode} members={info.enteredUserNamesInQuad} /> : null}
      {disclaimer ? (
        <KivoText type="label" color="secondary" numberOfLines={null}>
          {disclaimer}
        </KivoText>
      ) : null}
    </View>
  );
}

/**
 * The title takes the free width and pushes the price to the right edge. The members take what the
 * code leaves, so a long list wraps beside it.
 */
const styles = StyleSheet.create({
  node: { marginTop: StyleConstants.ScreenPadding, gap: 8 },
  title: { flex: 1 },
  option: { paddingLeft: 16 },
  quad: { flexDirection: 'row', gap: 16, marginTop: 4 },
  members: { flex: 1, gap: 4 },
});
