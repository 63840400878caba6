/*
 * Tracks a car's photos through loading, selection, upload and failure, in one list per image
 * type. Loaded lists pass through `photosOf`, which tags the photos, and `UPDATE_IMAGE` later
 * swaps single entries by `uuid`. A finished upload only counts itself and asks for a reload; the
 * lists change when the photos are dispatched again.
 */
import type { ApiError } from '@/core/api/types';

import { sliceReducer, type Transition } from '../slice';

type ImageType = 'cover' | 'exterior' | 'interior';

export interface CarImage {
  uri: string;
  uuid: string;
  upload_status?: string;
  type?: ImageType;
  image_type?: ImageType;
  [field: string]: any;
}

/** A photo that can't be shown keeps its place as an empty slot. */
type Photos = (CarImage | undefined)[];

export interface ImagesUploadState extends Record<ImageType, Photos> {
  /** The car whose photos the lists hold. */
  carId?: number | string;
  /** True after an upload, until the screen has loaded the photos again. */
  reloadRequired: boolean;
  uploadedImageCount: number;
  guideline_data?: Record<string, any>;
  selectedImage: Partial<CarImage>;
  isReplace: boolean;
  error?: ApiError | string | null;
  resetError: boolean;
  failedImages: Record<ImageType, CarImage[]>;
  /** The server's limits and texts. */
  imagesInfo: Record<string, any>;
}

/**
 * Both `uri` and `uuid` are needed, or the entry becomes `undefined`. Nothing is filtered out, so
 * indexes match the payload: a list of photo, null, photo keeps length three.
 */
const photosOf =
  (type: ImageType): Transition<ImagesUploadState> =>
  (_, { payload }) => ({
    [type]: payload[type].map((image: Partial<CarImage> | null) =>
      image?.uri && image.uuid ? { ...image, type, image_type: type } : undefined,
    ),
  });

export const imagesUploadReducer = sliceReducer<ImagesUploadState>(
  {
    cover: [],
    exterior: [],
    interior: [],
    reloadRequired: false,
    uploadedImageCount: 0,
    selectedImage: {},
    isReplace: false,
    resetError: false,
    failedImages: { cover: [], exterior: [], interior: [] },
    imagesInfo: { interior_max: 5, exterior_max: 5, cover_min: 1, cover_max: 1 },
  },
  {
    ADD_COVER: photosOf('cover'),
    ADD_EXTERIOR: photosOf('exterior'),
    ADD_INTERIOR: photosOf('interior'),
    // The cover limits are written after the server's values, so there is exactly one cover photo
    // whatever the answer says.
    SET_IMAGES_INFO: (_, { payload }) => ({
      imagesInfo: { ...payload.imagesInfo, cover_min: 1, cover_max: 1 },
      guideline_data: payload.guidelineData,
    }),
    // Empty slots are skipped by the `old &&` test, and an image whose `uuid` isn't in the list
    // changes nothing.
    UPDATE_IMAGE: (state, { image, imageType }) => ({
      [imageType]: state[imageType as ImageType].map((old) =>
        old && old.uuid === image.uuid ? image : old,
      ),
    }),
    CHANGE_IMAGE_UPLOAD_CAR: (_, { payload }) => ({ carId: payload }),
    UPLOADED_LOCAL_IMAGE: ({ uploadedImageCount }) => ({
      uploadedImageCount: uploadedImageCount + 1,
      reloadRequired: true,
    }),
    RESET_RELOAD_FLAG: () => ({ reloadRequired: false, uploadedImageCount: 0 }),
    IMAGE_SELECTED: (_, { payload }) => ({ selectedImage: payload }),
    SET_IMAGE_REPLACE: (_, { payload }) => ({ isReplace: payload }),
    // An empty payload clears the error and `resetError` together; either way a pending reload is
    // called off.
    SET_IMAGE_ERROR: (_, { payload }) => ({
      error: payload,
      resetError: Boolean(payload),
      reloadRequired: false,
    }),
    // Replaces the failures of one type and keeps those of the other two.
    SET_FAILED_IMAGES: ({ failedImages }, { payload }) => ({
      failedImages: { ...failedImages, [payload.imageType]: payload.imageData },
    }),
  },
);
