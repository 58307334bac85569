/**
 * Gives the seller's sign-up details, store profile, seller zone and dashboard their string keys,
 * in four groups that each start with root, update, reset and key names and go on to request state
 * and fields. The index spreads them into AppConstants after the earnings names and before the
 * ondc and support ones, so a key repeated in those later two would replace the one here without
 * an error. "as const" keeps each text as a literal type, while the freezing happens only on the
 * merged object. A text can't be derived from its key: SELLER_ZONE_SEMI_VENDOR_DETAILS holds
 * 'seller_zone_vendor_details', so use the constant rather than retyping it.
 */
export const seller = {
  SELLER_PROFILE_LOGIN_ROOT: 'seller_profile_login_root',
  SELLER_PROFILE_LOGIN_UPDATE: 'seller_profile_login_update',
  SELLER_PROFILE_LOGIN_RESET: 'seller_profile_login_reset',
  SELLER_PROFILE_LOGIN_KEY: 'seller_profile_login_key',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_REQUEST_LOADING: 'seller_profile_login_request_loading',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_REQUEST_STATUS: 'seller_profile_login_request_status',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_STORE_NAME: 'seller_profile_login_store_name',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_OWNER_NAME: 'seller_profile_login_owner_name',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_PINCODE: 'seller_profile_login_seller_details_pincode',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_COUNTRY: 'seller_profile_login_seller_details_country',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_STATE: 'seller_profile_login_seller_details_state',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_CITY: 'seller_profile_login_seller_details_city',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_HOUSE: 'seller_profile_login_seller_details_house',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_STREET: 'seller_profile_login_seller_details_street',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_LANDMARK: 'seller_profile_login_seller_details_landmark',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_LATITUDE: 'seller_profile_login_seller_details_latitude',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_LONGITUDE: 'seller_profile_login_seller_details_longitue',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_ADDRESS_TITLE:
    'seller_profile_login_seller_details_address_title',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_ADDRESS_DETAIL:
    'seller_profile_login_seller_details_address_detail',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_PHONE_NUMBER:
    'seller_profile_login_seller_details_phone_number',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_AADHAR_NUMBER:
    'seller_profile_login_seller_details_aadhar_number',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_PAN_CARD_NUMBER:
    'seller_profile_login_seller_details_pan_card_number',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_LOGO: 'seller_profile_login_seller_details_logo',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_AADHAR: 'seller_profile_login_seller_details_aadhar',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_ADDRESS_PROOF:
    'seller_profile_login_seller_details_address_proof',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_PROGRESS_LOADING:
    'seller_profile_login_seller_details_progress_loading',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_HEAR_ABOUT_US:
    'seller_profile_login_seller_details_hear_about_us',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_HEAR_ABOUT_US_TEXT:
    'seller_profile_login_seller_details_hear_about_us_text',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_CATEGORIES: 'seller_profile_login_seller_details_categories',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_CATEGORIES_REQUEST_LOADING:
    'seller_profile_login_seller_details_categories_request_loading',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_CATEGORY_SELECTED:
    'seller_profile_login_seller_details_category_selected',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_COMPANY_NAME:
    'seller_profile_login_seller_details_company_name',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_HAVE_GST_NUMBER:
    'seller_profile_login_seller_details_have_gst_number',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_WHATSAPP_NUMBER: 'seller_profile_login_whatsapp_number',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_EMAIL: 'seller_profile_login_email',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_PINCODE_NON_EDITABLE:
    'seller_profile_login_seller_details_pincode_non_editable',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_FSSAI_LICENSE_NUMBER:
    'seller_profile_login_seller_details_fssai_license_number',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_GST_PROOF: 'seller_profile_login_seller_details_gst_proof',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_PAN_PROOF: 'seller_profile_login_seller_details_pan_proof',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_IS_AGREEMENT_ACCEPTED:
    'seller_profile_login_seller_details_is_agreement_accepted',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_AGREEMENT_MODAL_VISIBLE:
    'seller_profile_login_seller_details_agreement_modal_visible',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_SHOW_BACK: 'seller_profile_login_seller_details_show_back',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_FROM_BECOME_VENDOR:
    'seller_profile_login_seller_details_from_become_vendor',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_GST_NUMBER: 'seller_profile_login_seller_details_gst_number',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_GST_ENROLLMENT_NUMBER:
    'seller_profile_login_seller_details_gst_enrollment_number',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_GST_ENROLLMENT_MODAL_VISIBLE:
    'seller_profile_login_seller_details_gst_enrollment_modal_visible',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_GST_DECLARATION_SIGN:
    'seller_profile_login_seller_details_gst_declaration_sign',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_ACCOUNT_HOLDER_NAME:
    'seller_profile_login_seller_details_account_holder_name',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_ACCOUNT_NUMBER:
    'seller_profile_login_seller_details_account_number',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_BANK_NAME: 'seller_profile_login_seller_details_bank_name',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_IFSC_CODE: 'seller_profile_login_seller_details_ifsc_code',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_BANK_PROOF: 'seller_profile_login_seller_details_bank_proof',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_BANK_PROOF_IMAGE:
    'seller_profile_login_seller_details_bank_proof_image',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_BANK_DETAILS_TYPE:
    'seller_profile_login_seller_details_bank_details_type',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_UPI_ID: 'seller_profile_login_seller_details_bank_upi_id',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_QR_CODE_IMAGE:
    'seller_profile_login_seller_details_qr_code_image',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_IMAGE_LOADING: 'seller_profile_login_image_loading',

  STORE_PROFILE_ROOT: 'store_profile',
  STORE_PROFILE_UPDATE: 'store_profile_update',
  STORE_PROFILE_RESET: 'store_profile_reset',
  STORE_PROFILE_KEY: 'store_profile_key',
  STORE_PROFILE_REQUEST_LOADING: 'store_profile_request_loading',
  STORE_PROFILE_REQUEST_STATUS: 'store_profile_request_status',
  STORE_PROFILE_IMAGE: 'store_profile_image',
  STORE_PROFILE_NAME: 'store_profile_name',
  STORE_PROFILE_LOCATION: 'store_profile_location',
  STORE_PROFILE_VIDEO: 'store_profile_video',
  STORE_PROFILE_MEDIA_IMAGES: 'store_profile_media_images',
  STORE_PROFILE_MEDIA_IMAGES_PAYLOAD: 'store_profile_media_images_payload',
  STORE_PROFILE_ABOUT: 'store_profile_about',
  STORE_PROFILE_CATEGORIES: 'store_profile_categories',
  STORE_PROFILE_MAIN_CATEGORY: 'store_profile_main_category',
  STORE_PROFILE_ADDITIONAL_CATEGORY: 'store_profile_addition_category',
  STORE_PROFILE_STORE_OFFER: 'store_profile_store_offer',
  STORE_PROFILE_PHONE_NUMBER: 'store_profile_phone_number',
  STORE_PROFILE_WHATSAPP_NUMBER: 'store_profile_whatsapp_number',
  STORE_PROFILE_UPI_ID: 'store_profile_upi_id',

  SELLER_ZONE_ROOT: 'seller_zone',
  SELLER_ZONE_UPDATE: 'seller_zone_update',
  SELLER_ZONE_RESET: 'seller_zone_reset',
  SELLER_ZONE_KEY: 'seller_zone_key',
  SELLER_ZONE_REQUEST_LOADING: 'seller_zone_request_loading',
  SELLER_ZONE_REQUEST_STATUS: 'seller_zone_request_status',
  SELLER_ZONE_SEMI_VENDOR_DETAILS: 'seller_zone_vendor_details',
  SELLER_ZONE_STORE_STATUS: 'seller_zone_store_status',
  SELLER_ZONE_VENDOR_APPLIED_STATUS: 'seller_zone_vendor_applied_status',

  SELLER_DASHBOARD_ROOT: 'seller_dashboard',
  SELLER_DASHBOARD_UPDATE: 'seller_dashboard_update',
  SELLER_DASHBOARD_RESET: 'seller_dashboard_reset',
  SELLER_DASHBOARD_KEY: 'seller_dashboard_key',
  SELLER_DASHBOARD_REQUEST_LOADING: 'seller_dashboard_request_loading',
  SELLER_DASHBOARD_ACTIVITY_INDICATOR_LOADING: 'seller_dashboard_activity_indicator_loading',
  SELLER_DASHBOARD_REQUEST_STATUS: 'seller_dashboard_request_status',
  SELLER_DASHBOARD_VENDOR_DETAILS: 'seller_dashboard_vendor_details',
  SELLER_DASHBOARD_STORE_STATUS: 'seller_dashboard_store_status',
  SELLER_DASHBOARD_PAYMENT_HISTORY: 'seller_dashboard_payment_history',
  SELLER_DASHBOARD_SELECTED_MONTH: 'seller_dashboard_selected_month',
  SELLER_DASHBOARD_SELECTED_YEAR: 'seller_dashboard_selected_year',
  SELLER_DASHBOARD_SELECTED_DROPDOWN_OPTION: 'seller_dashboard_selected_dropdown_option',
  SELLER_DASHBOARD_SELECTED_GRAPH_OPTION: 'seller_dashboard_selected_graph_option',
} as const;
