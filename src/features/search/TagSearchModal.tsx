import type { Id } from '@/api/records/common';
import type { TagSuggestion as FoundTag } from '@/api/records/stats';
import type { SportTypes } from '@/constants/SharedConstants';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { SearchSheet } from './SearchSheet';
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
  return (
    <SearchSheet
      type="tag"
      sport={sport}
      subject="tags"
      suggestionComponent={TagSuggestion}
      extraParams={{ playId, type }}
      ignoredKeys={ignoredKeys}
      onCancel={() => onClose()}
      onDone={(tags) => onConfirm({ tags, tagIds: tags.flatMap(({ id }) => id ?? []) })}
    />
  );
}
