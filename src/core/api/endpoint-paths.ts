/** Paths on the main platform API. Names in braces are filled in by the call. */
export const mainPaths = {
  VL_API_HOST: '',
  // Bases, which callers extend
  API_V4: '/v4',

  // Start-up, session, users and locale
  SIGNUP: '/v4/users/signup',
  LOGIN: '/v4/users/login',
  SOCIAL_LOGIN: '/v4/users/social_login',
  VALIDATE_USER: '/v4/users/validate',
  REQUEST_OTP: '/v4/users/send_otp_sms',
  VERIFY_OTP: '/v4/users/verify_otp',
  RESET_PASSWORD: '/v4/users/reset_password',
  UPDATE_USER: '/v4/users/update',
  GET_USER_DETAILS: '/v4/users/details',
  PRELOGIN_LOCALES: '/v4/phone_countries',

  // Cars and programme
  KLE_REMOTE_ACCESS: '/kle/remote_access',

  // Listing setup
  GEO_API_URL: '/geoservice',

  // Bookings, keyless entry and checklists
  GET_NEW_CHECKLIST_DETAILS: '/v4/bookings/checklist_data',

  // Account and referrals
  UPDATE_PROFILE_SEND_OTP: '/v4/users/update_host_profile_send_otp',
  UPDATE_PROFILE_VERIFY_OTP: '/v4/users/update_host_profile_verify_otp',
};

/** Paths on the host-programme service API. */
export const servicePaths = {
  SERVICE_API_HOST: '',
  // Bases, which callers extend
  SERVICE_API_V1: '/v1',
  SERVICE_API_V2: '/v2',
  SERVICE_API_V5: '/v5',
  SERVICE_QEL_V1: '/v1/qels',
  SERVICE_QEL_V2: '/v2/qels',
  SERVICE_QEL_V5: '/v5/qels',
  HOME: '/v1/homepage',
  LISTINGS: '/v1/listings',
  PAUSE_LISTINGS: '/v2/listings',
  ALLOCATIONS: '/v1/allocations',

  // Start-up, session, users and locale
  SERVICE_API_APP_CONFIG: '/app_configuration',
  AB_TEST: '/v1/feature_config/control',
  CHECK_FORCE_UPDATE: '/v1/devices/minimum_supported_version',
  ONBOARDING_CAROUSEL_DATA: '/home_carousels.json?service_type=App',
  SET_DEVICE: '/v4/qels/device',
  NOTIFICATION_TOKEN: '/v4/qels/device/notification_token',
  GET_USER_LOCALE: '/associates/get_locale',
  SET_USER_LOCALE: '/associates/set_locale',

  // Cars and programme
  GET_CAR_LIST: '/v1/qels/cars_list',
  GET_CAR_RATINGS: '/v1/allocations/car_ratings/{carId}',
  GET_KLE: '/v1/allocations/kle_info/{carId}',
  GET_PROGRAM_DETAILS: '/v1/qels/{carId}/program_details',

  // Home dashboard
  CONFIG_DATA: '/v1/homepage/config_data',
  GET_HOME_SECTIONS: '/v1/homepage/landing_page',
  GET_HOME_PROMOTIONS: '/v1/homepage/promotions',
  GET_HOME_INVOICES: '/v1/homepage/payouts',
  GET_HOME_ALERTS: '/v1/homepage/alerts',
  GET_HOME_EARNINGS: '/v1/homepage/earnings',
  GET_HOME_LISTINGS: '/v1/homepage/listings',
  GET_HOME_BOOKINGS: '/v1/homepage/bookings',
  GET_HOME_BANNERS: '/v1/qels/{qelId}/banners',
  GET_HOME_ONE_CLICK_LISTING: '/v1/qels/{carId}/listing_suggestions',
  GET_HOME_ONE_CLICK_LISTING_EXTENSION: '/v1/qels/{carId}/extension_suggestions',
  GET_INCENTIVE_DETAILS: '/v1/qels/{carId}/incentive_details',
  GET_HOME_ACTION_CARDS: '/v1/homepage/action_cards',
  ACKNOWLEDGE_CARD: '/v1/homepage/save_action_cards',
  GET_HOME_ALERT_POPUPS: '/associate_popups',
  GET_FEEDBACKS_TO_SHOW: '/feedback/pending_feedbacks',
  GET_SUPPORT_NUMBER: '/associates/support_phone_details',
  SET_PRIMARY_NUMBER_AS_SUPPORT_NUMBER: '/associates/set_support_phone',
  GET_FULFILMENT_SPECTRUM: '/v1/host_fulfilments/host_denial_spectrum',
  SHADOW_BAN_DETAILS: '/v1/shadow_bans/shadow_ban_details_page',
  SHADOW_BAN_REPORT_DISPUTE: '/v1/shadow_bans/submit_report_disputes',
  SHADOW_BAN_POLICY: '/v1/shadow_bans/fulfillment_policy_page',
  APP_NUDGES: '/v1/app_nudges',
  GET_HOME_CAROUSEL: '/v1/multicar_hosts/home_carousels',

  // Listings
  GET_LISTINGS: '/v1/allocations/listings/{carId}',
  GET_LISTINGS_LOCATION_CARBLOCK: '/v1/listings/location_and_carblocks',
  CREATE_LISTING: '/v1/listings/create',
  UPDATE_LISTING: '/v1/listings/modify',
  CANCEL_LISTING: '/v1/listings/cancel',
  PUT_DETAILS: '/v1/listings/{listingId}',
  GET_DETAILS: '/v1/listings/{listingId}/details',
  CHECK_LISTING_CREATION: '/v1/listings/check_creation',
  CREATE_PAUSE: '/v2/listings/',
  GET_TIMELINE: '/v1/listings/{listingId}/timeline',
  GET_DOWNTIMES: '/v1/listings/{listingId}/timeline',
  GET_LISTING_CALENDAR: '/v1/allocations/car/{carId}/{month}',
  GET_DEMAND_DAYS: '/v1/qels/demand_dates',
  GET_LISTING_FORM_DATA: '/v1/listings/popup',
  SHADOW_BAN_CAR_BLOCKS: '/v1/qels/carblocks',

  // Listing setup
  LISTING_CONTROLS: '/v1/listing_controls',
  GET_LISTING_SETTINGS: '/v1/listings/listing_settings',
  GET_CREATE_LOCATIONS: '/v1/associate_locations.json',
  DELETE_LOCATIONS: '/v1/associate_locations/{locationId}.json',
  ADD_PARKING_IMAGE: '/v1/associate_locations/{locationId}/images.json',
  DELETE_PARKING_IMAGE: '/v1/associate_locations/{locationId}/images/{imageId}.json',
  GET_LISTING_LOCATION_FORM: '/v1/associate_locations/input_suggestions',

  // Bookings, keyless entry and checklists
  GET_BOOKINGS: '/v1/listings/{listingId}/timeline',
  GET_NEW_BOOKINGS: '/v2/bookings/bookings',
  GET_NEW_BOOKING_DETAILS: '/v2/bookings/booking_details',
  GET_BOOKING_DETAILS: '/v1/listings/{listingId}/bookings/{bookingId}',
  GET_KLE_LOCK: '/v1/kle/lock',
  GET_KLE_UNLOCK: '/v1/kle/unlock',
  GET_KLE_STATUS: '/v1/kle/status',
  POST_ALLOW_CHECKLIST_FILL: '/v1/checklists/allow_booking_checklist',

  // Host onboarding and car onboarding
  ONBOARDING_DATA: '/v2/hosts/host_portfolio',
  ONBOARDING_DETAILS: '/v1/hosts/host_promotion_details',
  GET_ONBOARDING_QUESTIONNAIRE: '/v2/host_onboardings/onboarding_questionnaire',
  GET_ONBOARDING_SAVE: '/v2/host_onboardings/save',
  GET_NEW_LANDING_PAGE: '/v2/host_onboardings/get_landing_page',
  GET_NEW_CALCULATOR_DATA: '/v2/host_onboardings/earning_calculator',
  GET_TESTIMONIALS: '/v1/multicar_hosts/testimonials',
  GET_BENEFITS_TEXTS: '/v1/multicar_hosts/static_benefit_texts',
  RECOMMENDED_CARS_DATA: '/recommendations/car_recommendations',
  GET_COUNTRY_CITIES: '/v1/car_onboardings/country_cities',
  GET_EARNINGS_DETAILS: '/v1/car_onboardings/earning_calculator',
  GET_EARNINGS_DETAILS_V2: '/v2/car_onboardings/earning_calculator',
  GET_CAR_FORM: '/v1/car_onboardings/get_car_form',
  POST_CAR_DATA: '/v1/car_onboardings/submit',
  GET_MODELS: '/pelio_forms/get_models',
  GET_VARIANTS: '/pelio_forms/get_variants',
  GET_EXP_CAR_FORM: '/v2/car_onboardings/get_car_form',
  POST_EXP_CAR_DATA: '/v2/car_onboardings/submit',
  POST_EXP_CAR_LICENSE: '/v2/car_onboardings/submit_license',
  GET_CAR_FORM_BEFORE_LISTING: '/v2/car_onboardings/get_listing_car_form',
  POST_CAR_FORM_BEFORE_LISTING: '/v2/car_onboardings/update_car_details_before_listing',
  UPDATE_CAR_CHASIS_BEFORE_LISTING: '/v2/car_onboardings/update_car_chassis_before_listing',
  CREATE_QEL_V2: '/v2/car_onboardings/create_qel',
  GET_CAR_FEATURES: '/v1/car_features/get_features',
  POST_CAR_FEATURES: '/v1/car_features/submit',
  GET_RC_DETAILS: '/v1/rc_cards/get',
  SUBMIT_RC_DETAILS: '/v2/rc_cards/submit',
  GET_RC_INFO: '/v2/rc_cards/get',
  BASELINE_PROFILE: '/v2/car_onboardings',

  // Car images
  GET_IMAGE_UPLOAD_HOME_DATA: '/v1/car_images/home',
  GET_IMAGE_UPLOAD_HOME_DATAV2: '/v2/car_images/home',
  GET_IMAGES_SUMMARY: '/v1/car_images/get_images',
  POST_IMAGE: '/v1/car_images/submit',
  PUT_DELETE_IMAGE: '/v1/car_images/edit',

  // Earnings and payments
  GET_INVOICES: '/v1/qels/payouts',
  GET_NEW_INVOICES: '/v2/qels/payouts',
  CARD_PAYMENT: '/v5/qels/payments/invoice_payment/{invoiceId}',
  NETBANKING_PAYMENT: '/v5/qels/payments/invoice_payment/{invoiceId}',
  VALIDATE_CARD_URL: '/v5/qels/payments/validate_card',
  ADD_LUMAPAY_URL: '/payments/{qelId}',
  GET_PREAUTH_CARDS: '/v5/qels/payments/preauth_cards',
  GET_BANKS: '/payments/bank_codes',

  // Pricing and offers
  GET_CAR_COMPLETE_PRICING: '/v1/host_pricings/complete_pricing',
  GET_CONTROL_ELIGIBILITY: '/v1/host_pricings/pricing_control_eligibility',
  GET_IMPRESSION_TAB: '/v1/host_pricings/impression_tab',
  UPDATE_PRICES: '/v1/host_pricings/create',
  GET_PRICE_CONTROL: '/v1/host_pricings/get_smart_pricing',
  SET_PRICE_CONTROL: '/v1/host_pricings/set_smart_pricing',
  HOST_OFFERS: '/v1/host_offers',
  GET_GUEST_WELCOME_MESSAGE: '/associates/{associate_id}/welcome_messages',

  // Car settings and standing
  CAR_SETTINGS: '/v1/car_settings',
  GET_CAR_SETTINGS: '/v1/home_delivery/hd_settings/{carId}',
  PUT_HD_SETTINGS: '/v1/home_delivery/hd_settings/{carId}',
  GET_HD_SETTINGS: '/v1/home_delivery/hd_settings_form/{carId}',
  GET_HD_SETTINGS_V2: '/v2/home_delivery/hd_settings_form/{carId}',
  GET_HD_SUMMARY: '/v1/home_delivery/hd_summary',
  GET_SAFETY_DEVICE_DATA: '/v1/device_fitment/show_devices',
  SET_SAFETY_DEVICE_SETTINGS: '/v1/device_fitment/save_opted_devices',
  GET_CAR_CONTROLS: '/v1/qels/host_car_control',

  // Performance analytics
  PERFORMANCE_DASHBOARD_DATA: '/v1/performance_dashboards',

  // Damages and feedback
  HOW_IT_WORKS_DATA: '/damage_reports/policy_info',
  PENDING_DAMAGE_DATA: '/damage_reports/pending',
  DAMAGE_SUMMARY_DATA: '/damage_reports/summary',
  COMPLETED_DAMAGE_DATA: '/damage_claims',
  CLAIM_DATA: '/damage_claims',
  INVOICE_UPLOAD_FORM: '/damage_claims/claim_configuration',
  GARAGE_DATA: '/garages',
  FEEDBACK_URL: '/feedback',

  // Account and referrals
  UPDATE_PROFILE_NAME: '/associates/update_name',
  POST_HOST_BIO: '/v1/associates/submit_bio',
  SEND_OTP_FOR_SUPPORT_NUMBER: '/associates/associate_support_phone_send_otp',
  VERIFY_OTP_FOR_SUPPORT_NUMBER: '/associates/associate_support_phone_verify_otp',
  DEVICES: '/v1/devices',
  GET_BANK_DETAILS: '/v1/associates/bank_details',
  GET_ADDRESSES: '/v1/listings/addresses',
  GET_DELETE_REASONS: '/v1/associates/initiate_delete',
  DELETE_ACCOUNT: '/v1/associates/confirm_delete',
  GET_REFERRAL: '/v1/homepage/referral',
  GET_USER_REFERRED_CONTACTS: '/v1/referrals',
  POST_USER_REFERRED_CONTACT: '/v1/referrals',
  GET_REFERRAL_EARNINGS: '/referral_dashboards/referral_summary',
  GET_REFERRAL_EARNINGS_DETAILS: '/referral_dashboards/milestone_journey_of_host',
};
