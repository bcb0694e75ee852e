import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/records/common';
import type { TagSuggestion as FoundTag } from '@/api/records/stats';
import type { SportTypes } from '@/constants/SharedConstants';
import { SportTypeDisplay } from '@/constants/SportDisplay';
import { SearchSelector } from '@/ui/inputs/SearchSelector';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { TagSuggestion } from './TagSuggestion';

interface TagSearchModalProps extends ModalProps<{ tags: readonly FoundTag[]; tagIds: Id[] }> {
  sport: SportTypes;
  /** The play that the tags are for. */
  playId?: Id;
  /** The kind of tags; those that users may add, unless said. */
  type?: string;
  ignoredKeys?: readonly Id[];
}

/** Collects any number of a sport's tags. */
export function TagSearchModal({
  sport,
  playId,
  type,
  ignoredKeys,
  onConfirm,
  onClose,
}: TagSearchModalProps) {
  const selector = useRef<SearchSelector<'tag'>>(null);
  const finish = () => {
    const tags = selector.current?.items ?? [];
    onConfirm({ tags, tagIds: tags.flatMap(({ id }) => id ?? []) });
  };
  return (
    <View style={styles.sheet}>
      <TextButtonBar
        header={`Search ${SportTypeDisplay[sport]?.label} tags`}
        onCancel={() => onClose()}
        confirmText="Done"
        onConfirm={finish}
      />
      <SearchSelector
        ref={selector}
        type="tag"
        sport={sport}
        suggestionComponent={TagSuggestion}
        extraParams={{ playId, type }}
        ignoredKeys={ignoredKeys}
      />
    </View>
  );
}

const styles = StyleSheet.create({ sheet: { flex: 1 } });
