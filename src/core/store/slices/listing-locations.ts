/*
 * Holds the saved listing locations and the draft of the one being entered or edited. `isEditMode`
 * decides which draft the update actions write to: `editLocation` for a saved place,
 * `unsavedLocation` for a new one. `SET_EDIT_MODE` fills the edit draft from `locations`, so the
 * list must be saved first. Edits stay in the draft until `SAVE_LOCATIONS` brings a new list.
 */
import { sliceReducer, type Transition } from '../slice';

interface LocationImage {
  id: number | string;
  [field: string]: any;
}

type LocationDetails = Record<string, any>;

export interface ListingLocationRecord {
  id: number | string;
  attributes?: {
    location_details?: LocationDetails;
    location_images_urls?: { id: number | string; attributes?: Record<string, any> }[];
    is_listing_attached?: boolean;
    status?: unknown;
  };
}

interface EditedLocation {
  id?: number | string;
  location_details?: LocationDetails;
  images?: LocationImage[];
}

export interface ListingLocationsState {
  locations: ListingLocationRecord[];
  parkingScreenConfig: typeof parkingScreenConfig;
  locationFormConfig: typeof locationFormConfig;
  /** The new place that is being entered. */
  unsavedLocation: LocationDetails;
  isEditMode: boolean;
  editLocation: EditedLocation;
}

const basementLevels = [
  'Level 3',
  'Level 2',
  'Level 1',
  'Level 0',
  'Level -1',
  'Level -2',
  'Level -3',
  'Others',
];

const parkingOption = (key: string, title: string, subtitle: string) => ({
  key,
  type: 'option',
  title,
  subtitle,
  expandable: false,
});

const parkingScreenConfig = {
  title: 'Select your parking type',
  locationKeys: ['parking_type', 'parking_level'],
  fields: [
    parkingOption('street_parking', 'Street', 'Car is parked in an open street'),
    {
      ...parkingOption('apartment_parking', 'Apartment', 'Car parked inside a gated society'),
      expandable: true,
      optionLabel: 'Select the basement level',
      options: basementLevels.map((level) => ({ id: level, value: level })),
    },
    parkingOption('house_parking', 'House', 'Car parked inside an individual house'),
  ],
};

const locationFormConfig = {
  title: 'Listing Location Details',
  submitLabel: 'SAVE LISTING LOCATION',
  editLabel: 'UPDATE LISTING LOCATION',
};

/** A place without a text of its own is shown as its house and city. */
function withLocationString(details: LocationDetails | undefined) {
  // Missing or empty details are returned as they are, so no blank text is made for them.
  if (!details || !Object.keys(details).length || details.location_string) return details;
  const { house_name, city } = details;
  // House 'A1' in 'Pune' gives 'A1, Pune'; without a house the comma goes too, leaving 'Pune'.
  return { ...details, location_string: `${house_name ? `${house_name}, ` : ''}${city ?? ''}` };
}

function toEdit(locations: ListingLocationRecord[], locationId: unknown): EditedLocation {
  // Ids are compared as text, so 12 finds '12'. An unknown id gives an empty draft.
  const found = locations.find(({ id }) => String(id) === String(locationId));
  if (!found) return {};
  const { location_details, location_images_urls } = found.attributes ?? {};
  return {
    id: found.id,
    location_details: withLocationString(location_details),
    images: (location_images_urls ?? []).map(({ id, attributes }) => ({ ...attributes, id })),
  };
}

/**
 * The merge is shallow: fields in the payload win and the others stay, so form pages can each send
 * their own part.
 */
const mergeDetails: Transition<ListingLocationsState> = (state, { payload }) => {
  const { isEditMode, editLocation, unsavedLocation } = state;
  if (!isEditMode) return { unsavedLocation: { ...unsavedLocation, ...payload } };
  const location_details = { ...editLocation.location_details, ...payload };
  return { editLocation: { ...editLocation, location_details } };
};

export const listingLocationsReducer = sliceReducer<ListingLocationsState>(
  {
    locations: [],
    parkingScreenConfig,
    locationFormConfig,
    unsavedLocation: {},
    isEditMode: false,
    editLocation: {},
  },
  {
    SAVE_LOCATIONS: (_, { payload }) => ({ locations: payload }),
    RESET_NEW_LOCATION: () => ({ unsavedLocation: {}, editLocation: {}, isEditMode: false }),
    UPDATE_LOCATION_DATA: mergeDetails,
    UPDATE_PARKING_DETAILS: mergeDetails,
    // Images replace the earlier list whole. In edit mode they sit beside `location_details`; for
    // a new place they are a field among its details.
    UPDATE_LOCATION_IMAGES: ({ isEditMode, editLocation, unsavedLocation }, { payload }) =>
      isEditMode
        ? { editLocation: { ...editLocation, images: payload } }
        : { unsavedLocation: { ...unsavedLocation, images: payload } },
    // Switching either way empties the new-place draft, and leaving edit mode drops unsaved edits.
    // Entering it again copies the location afresh from `locations`.
    SET_EDIT_MODE: ({ locations }, { payload: { isEditMode, locationId = '' } }) => ({
      isEditMode,
      editLocation: isEditMode ? toEdit(locations, locationId) : {},
      unsavedLocation: {},
    }),
  },
);
