/*
 * Draws one or two drawer rows that each open a map search given by the caller. The tenant decides
 * whether the charging row is there, which icon the fuel row has and under which activity a press
 * is reported.
 */
import { Icon } from '@/components/icon/icon';
import { DrawerIcons } from '@/components/pictures/drawer-icons';
import { track } from '@/core/analytics/analytics';
import { app } from '@/platform/app';
import { tenantWord } from '@/platform/device/tenant-word';
import { translate } from '@/translations/translate';

import { DrawerEntry } from './drawer-entry';

/**
 * DrawerEntry draws its icon without props, so the icon's name has to be bound in a component
 * beforehand.
 */
const ChargingIcon = () => <Icon name="battery-charging" />;
const PumpIcon = () => <Icon name="gas-station" />;

interface Props {
  /** A map's search for fuel stations. */
  url: string;
  /** The same for charging stations, in the car maker's editions. */
  evurl: string;
}

/** The nearest places to fill or charge the car. */
export function FuelSection({ url, evurl }: Props) {
  const isCarMaker = tenantWord === 'krmotor';
  // Called with an address while rendering, it returns the press handler for that address. The
  // activity depends on the tenant alone, so both rows report the same one.
  const open = (address: string) => () => {
    void track('link_clicked', {
      activity: isCarMaker ? 'nearby_fuel_stations' : 'nearby_gas_stations',
    });
    // Not chained to the report, so a slow or failed report doesn't hold back the map.
    void app.open(address);
  };
  return (
    <>
      {isCarMaker ? (
        <DrawerEntry
          icon={ChargingIcon}
          title={translate('drawer', 'nearby-ev-stations')}
          onPress={open(evurl)}
        />
      ) : null}
      <DrawerEntry
        icon={isCarMaker ? PumpIcon : DrawerIcons.GasStationIcon}
        title={translate('drawer', 'nearby-gas-stations')}
        onPress={open(url)}
      />
    </>
  );
}
