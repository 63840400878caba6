/*
 * Renders an empty box with the document's label and ignores `url`.
 */
import { View } from 'react-native';

import type { Pdf as PdfType, PdfProps } from './types';

export const Pdf: PdfType = ({ label }: PdfProps) => <View accessibilityLabel={label} />;
