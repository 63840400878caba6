/*
 * Sample renderings of the fuel section and the stars, keyed by component name.
 */
import type { Samples } from '@/components/samples';
import { Stars } from '@/components/stars/stars';
import { settings } from '@/core/config/settings';

import { FuelSection } from './fuel-section';

/**
 * The text is escaped for use in an address: "fuel station" is appended as "fuel%20station".
 */
const search = (what: string) => settings.mapsSearchUrl + encodeURIComponent(what);

export const drawerSamples: Samples = {
  FuelSection: () => (
    <FuelSection url={search('fuel station')} evurl={search('charging station')} />
  ),
  Stars: () => <Stars rating={3.7} size={24} />,
};
