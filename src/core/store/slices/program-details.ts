import { namesFor, resourceTransitions, type Keyed, type KeyedStatus } from '../resource';
import { sliceReducer } from '../slice';

/** What the last answer said of the host, whichever car it was for. */
interface HostSettings {
  /** Holds the host's associate id after "associate_id=". */
  host_details?: string;
  /** Support by phone rather than by chat. */
  showIvr: boolean;
  showImageUpload: boolean;
  showAddCarFeatures: boolean;
  hostName?: string;
  hostBio?: string;
  hostBioPlaceholder?: string;
  /** A bio must be longer than the one and shorter than the other. */
  hostBioMinLimit?: number;
  hostBioMaxLimit?: number;
  chatEnabled?: boolean;
  chatLabel?: string;
  unreadCount?: number;
  performanceDashboardExp?: unknown;
}

export type ProgramDetailsState = HostSettings &
  KeyedStatus &
  Keyed<'items', { title?: string; [field: string]: any }[]> &
  Keyed<'city', string>;

export const programDetailsReducer = sliceReducer<ProgramDetailsState>(
  { showIvr: true, showImageUpload: false, showAddCarFeatures: false },
  resourceTransitions({
    type: 'PROGRAM_DETAILS',
    names: ({ carId }) => namesFor(carId),
    receive: (_, { carId, data }) => ({
      [`items${carId}`]: data.data,
      [`city${carId}`]: data.city,
      host_details: data.host_details,
      showIvr: data.ivr_enabled !== false,
      showImageUpload: data.image_upload_enabled !== false,
      showAddCarFeatures: data.car_feature_enabled !== false,
      hostName: data.host_name,
      hostBio: data.host_bio,
      hostBioPlaceholder: data.host_bio_placeholder,
      hostBioMinLimit: data.host_bio_min_limit,
      hostBioMaxLimit: data.host_bio_max_limit,
      chatEnabled: data.chat_config?.enabled,
      chatLabel: data.chat_config?.label,
      unreadCount: data.chat_config?.unread_count,
      performanceDashboardExp: data.performance_dashboard_exp,
    }),
  }),
);
