import { webAddress } from '../web-view/address';

import type { Pdf as PdfType, PdfProps } from './types';

/** The browser's own view of documents, without its bars. */
export const Pdf: PdfType = ({ url, label }: PdfProps) => (
  <iframe
    title={label}
    // the button around it is what keys reach
    tabIndex={-1}
    src={`${webAddress(url)}#toolbar=0&navpanes=0&view=FitH`}
    // the view's own dark edge stays outside
    style={{ flex: 1, width: 'calc(100% + 2 * 5px)', margin: -5, border: 0 }}
  />
);
