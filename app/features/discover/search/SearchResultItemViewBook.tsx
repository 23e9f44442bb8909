import { Eye } from 'lucide-react';
import { FoundRow, type RowProps } from './SearchResultItemViewStory';

/** A novel that was found, or a story to play. */
export const SearchResultItemViewBook = ({ found, search }: RowProps) => (
  <FoundRow found={found} search={search} tags={found.category} count={<Eye className="size-12" />} lines={2} />
);
