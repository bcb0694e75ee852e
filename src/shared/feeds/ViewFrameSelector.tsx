/*
 * Builds the list of options from the flags and gives it to `ViewSelector`. The arguments for the
 * options are taken out first, so that only the selector's own props are passed on to it.
 */
import { type ViewFrameOptionsArgs, ViewFrameTools } from './ViewFrameTools';
import { ViewSelector, type ViewSelectorProps } from './ViewSelector';

type ViewFrameSelectorProps = Pick<ViewSelectorProps, 'view' | 'viewFrame' | 'onChange' | 'style'> &
  Pick<ViewFrameOptionsArgs, 'viewFrameInfo' | 'recentDisabled' | 'lowestDisabled'>;

/** A `ViewSelector` with the usual choice, from "Latest" to "Lowest all time". */
export function ViewFrameSelector({
  viewFrameInfo,
  recentDisabled,
  lowestDisabled,
  ...passed
}: ViewFrameSelectorProps) {
  const options = ViewFrameTools.GetViewFrameOptions({ viewFrameInfo, recentDisabled, lowestDisabled });
  return <ViewSelector {...passed} options={options} />;
}
