import type { ComponentType } from 'react';

export interface PdfProps {
  /** The address of a document. */
  url: string;
  /** What a screen reader calls it. */
  label: string;
}

/** Shows a document in its parent's width. */
export type Pdf = ComponentType<PdfProps>;
