/*
 * Renders the statistics from mocked answers whose blocks lack many of their parts, then compares
 * the whole text on screen with the pieces that should remain.
 */
import { render, screen } from '@testing-library/react';
import { Api } from '@/api/Api';
import type { CollectionStatCategory } from '@/api/records/cards';
import { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { EntityCollectionStats } from './EntityCollectionStats';

it('draws what there is of blocks that lack their parts', async () => {
  const headerAction = { type: 'viewMore', label: 'More', entityType: ActivityEntities.Player };
  const disclaimer = { legend: [{ text: 'A legend' }] };
  const bars = { title: 'Later', data: [{ value: 1 }] };
  // The bare types have no info at all. The chart whose first page lacks data yields No bars,
  // although its second page has a bar. Top lists nobody, so its count of 0, its viewMore button
  // and its legend stay away, and Unseen has no header to stand beside.
  const categories: Omit<CollectionStatCategory, 'id'>[] = [
    ...['entityList', 'metricsRow', 'barChart', 'compareBars', 'boosters'].map((type) => ({ type })),
    { type: 'barChart', info: { chart: [] } },
    { type: 'barChart', info: { chart: [{ title: 'Plays', emptyLabel: 'No bars' }, bars] } },
    {
      type: 'entityList',
      header: 'Top',
      headerAction,
      info: { items: [], totalCount: 0, emptyLabel: 'Nobody', disclaimer },
    },
    {
      type: 'new',
      header: 'Packs',
      headerAction: { type: 'packHistory', label: '' },
      info: { totalCount: 1200 },
    },
    { type: 'new', headerRight: { label: 'Unseen' }, subHeaderInfo: { label: 'Below' } },
  ];
  // The place in the array serves as the id, which the component uses as its React key.
  jest
    .spyOn(Api.Collecting, 'GetCollectionStatsInfo')
    .mockResolvedValue({ info: { categories: categories.map((category, id) => ({ ...category, id })) } });
  jest
    .spyOn(Api.UserPass, 'GetBoosterCardInfo')
    .mockResolvedValue({ boosterCardInfo: { rarityGroups: [], message: 'No boosters' } });

  const { container } = render(<EntityCollectionStats userId="u" sport={SportTypes.NBA} season={2025} />);
  await screen.findByText('No boosters');
  expect(container.textContent).toBe(
    ['No boosters', 'No bars', 'Top', 'Nobody', 'Packs (1,200)', 'View more', 'Below'].join(''),
  );
});
