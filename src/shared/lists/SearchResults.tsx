import type { ComponentProps } from 'react';
import { FlatListShimmer } from '#/shared/components/placeholders/FlatListShimmer';
import { PagedList, SPACE_BELOW } from './PagedList';
import { SearchEmpty } from './SearchEmpty';
import { SectionListShimmer } from './SectionListShimmer';

type SearchResultsProps<Row extends { id: string }> = Pick<
  ComponentProps<typeof PagedList<Row>>,
  'list' | 'getDate' | 'renderRow' | 'testID'
> &
  Partial<Pick<ComponentProps<typeof PagedList<Row>>, 'errorState'>>;

/**
 * What a `ListSearch` has found. Without an `errorState` a failure shows as an empty result, since
 * the server answers an unknown id with an error.
 */
export function SearchResults<Row extends { id: string }>(props: SearchResultsProps<Row>) {
  return (
    <PagedList
      placeholder={props.getDate ? <SectionListShimmer /> : <FlatListShimmer />}
      emptyState={<SearchEmpty />}
      errorState={<SearchEmpty />}
      spaceBelow={SPACE_BELOW.keyboard}
      {...props}
    />
  );
}
