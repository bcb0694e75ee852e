import { DefaultProfileSections } from '@/constants/ProfileDisplay';
import type { UserProfileSectionTypes } from '@/constants/SharedConstants';

/** All sections of a profile: those that its owner has put in order, then the others. */
export function orderedSections(chosen: readonly UserProfileSectionTypes[] | null | undefined) {
  const sections = new Set([...(Array.isArray(chosen) ? chosen : []), ...DefaultProfileSections]);
  return [...sections].filter((section): section is UserProfileSectionTypes =>
    DefaultProfileSections.includes(section),
  );
}
