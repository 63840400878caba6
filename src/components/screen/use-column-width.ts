import { useWindowDimensions } from 'react-native';

/** A page stays in a readable column on a wide window. */
export const columnWidth = 560;

/** How wide a page's content is: the window, as far as the column reaches. */
export const useColumnWidth = () => Math.min(useWindowDimensions().width, columnWidth);
