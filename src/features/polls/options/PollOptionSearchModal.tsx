import { StyleSheet } from 'react-native';
import type { Id } from '@/api/records/common';
import { SearchSelector } from '@/ui/inputs/SearchSelector';
import type { Suggestion } from '@/ui/inputs/searches';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { ItemSuggestion } from './ItemSuggestion';

interface PollOptionSearchModalProps extends ModalProps<{ pollOptionId: Id; option: Suggestion<'poll'> }> {
  pollId: Id;
}

/** Picks among options that only the server lists. */
export function PollOptionSearchModal({ pollId, onConfirm, onClose }: PollOptionSearchModalProps) {
  return (
    <>
      <TextButtonBar header="Options" onConfirm={onClose} />
      <SearchSelector
        type="poll"
        extraParams={{ pollId }}
        suggestionComponent={ItemSuggestion}
        isSingleSelect
        autoFocus
        onSelect={(option) => onConfirm({ pollOptionId: option.id, option })}
        style={styles.selector}
      />
    </>
  );
}

const styles = StyleSheet.create({ selector: { marginTop: 8 } });
