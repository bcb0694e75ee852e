import { render, screen } from '@testing-library/react';
import { range } from 'es-toolkit';
import { Text } from 'react-native';
import { ActivityEntities } from '@/constants/SharedConstants';
import { Carousel, type CarouselRowProps } from './Carousel';

const Row = ({ playerBoxScore, playerBoxScoreInfos }: CarouselRowProps<{ id: number }>) => (
  <Text>{`[${playerBoxScore.id} of ${playerBoxScoreInfos?.length}]`}</Text>
);

test.each([
  [7, 'Page 1 of 3'],
  [3, undefined],
])('of %d performances the first page is drawn, and each row knows of all', (count, dots) => {
  const items = range(count).map((id) => ({ id }));
  const { container } = render(
    <Carousel items={items} component={Row} entityType={ActivityEntities.PlayerBoxScore} />,
  );
  expect(container.textContent).toBe(`[0 of ${count}][1 of ${count}][2 of ${count}]`);
  expect(screen.queryByRole('img')?.getAttribute('aria-label')).toBe(dots);
});
