import { useWindowDimensions } from 'react-native';

/** A page stays in a readable column on a wide window. */
export const columnWidth = 560;

/** How wide a page's content is: the window, as far as the column reaches. */
export const useColumnWidth = () => Math.min(useWindowDimensions().width, columnWidth);

/** How much room a wide window leaves on each side of the column. */
export const useColumnMargin = () => Math.max(0, (useWindowDimensions().width - columnWidth) / 2);
