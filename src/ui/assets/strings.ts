/**
 * Holds the wording that screens show, in one flat object whose keys are grouped by the part of
 * the app they serve. `as const` makes the keys read-only and gives each value its literal type,
 * so a misspelt key fails type checking; nothing is frozen at run time. `invalid_code_error` and
 * `session_expired_error` are Firebase Auth error codes, not wording, and must keep their exact
 * spelling to match. Blanks at the ends of a value count: 'OTP sent to ' keeps joined text apart.
 * Read the value before reusing a key, since `confirm` holds 'CONFIRM LOCATION' and `received`
 * holds 'ADDED'.
 */
export const Strings = {
  // Alert titles and common words
  oops: 'Oops!',
  success: 'SUCCESS',
  go: 'GO',
  submit: 'SUBMIT',
  share: 'SHARE',
  edit: 'Edit',
  save: 'SAVE',
  done: 'DONE',
  update: 'Update',
  remove: 'REMOVE',
  required_message: 'Required',

  // Connection
  you_are_offline: "You're offline",
  check_your_internet: 'Check your internet connection and try again',
  try_again: 'TRY AGAIN',

  // Onboarding
  shopping_with_fun: 'SHOPPING WITH FUN',
  zavu_shopping_and_entertainment: 'Riri Shopping and Entertaiment',
  virtual_market: 'VIRTUAL MARKET',
  your_own_store: "Your own shop at Tovi's Virtual Market",
  become_a_celebrity: 'BECOME A CELEBRITY',
  get_name_fame: 'Get Name, Fame and Money',
  get_started: 'GET STARTED',
  world_of_shopping: 'World of Shopping and Entertainment',

  // Sign-in
  get_ready: 'Get Ready',
  select_country: 'Select Country',
  search_country: 'Search Country',
  enter_mobile_no: 'Enter Mobile No',
  user: 'BUYER',
  seller: 'SELLER',
  loginAsUser: 'LOGIN AS BUYER',
  loginAsSeller: 'LOGIN AS SELLER',
  log_in_zavu_shopping: 'Our ONDC Network Buyer App is live now!',
  log_in_sell_zavu: 'Login to SELL ZAVU',
  invalid_mobile_number: 'Please enter a valid mobile number',
  phone: 'phone',

  // Code entry
  verifying: 'Verifying...',
  otp_sent_to_the: 'OTP sent to ',
  change: 'CHANGE',
  waiting_for_otp: 'Waiting for the OTP...',
  sec: 'Sec',
  resend_otp: 'RESEND OTP',
  verify: 'VERIFY',
  invalid_code: 'Invalid Verification Code!',
  otp_expired_message: 'OTP Expired.',
  invalid_code_error: 'auth/invalid-verification-code',
  session_expired_error: 'auth/session-expired',

  // Profile form
  profileHeader: 'PROFILE',
  which_one_do_u_like: 'Which one do you like ?',
  name: 'Name',
  username_placeholder: 'Username',
  email_placeholder: 'name@example.com',
  number_placeholder: 'Enter your mobile number',
  dob: 'Date of birth',
  skip_for_now: 'SKIP THIS FOR NOW',

  // Guest prompts
  login_signup: 'Log In / Sign Up to your Tovi account to continue',
  signup_login: 'Sign Up / Log In to your Tovi account to view your saved addresses',
  login_signup_text: 'LOG IN / SIGN UP',
  i_will_do_it_later: "I'll do it later",
  skip_reward: ' Login now to claim your rewards and\nredeem them for exciting products.',

  // Drawers and menus
  guest_user: 'Guest User',
  click_to_login: 'Click here to login',
  apply_for_seller: 'APPLY FOR SELLER',
  you_want_to_logout: 'You want to logout?',
  logoutHeader: 'LOGOUT',
  helpDeskHeader: 'HELP DESK',
  create_order: 'CREATE NEW ORDER',
  complete_registration_form: 'SHOP REGISTRATION',
  eventsHeader: 'EVENTS',
  buddy_rewards: 'BUDDY REWARDS',
  buyer_zone: 'BUYER ZONE',
  videosHeader: 'VIDEOS',
  addressesHeader: 'ADDRESSES',
  favSellerHeader: 'FAVOURITES',
  callHistory: 'CALL HISTORY',
  myEvents: 'MY EVENTS',

  // Help and support
  help_desk: 'HELP DESK',
  faq: "FAQ's",
  termsConditions: 'Terms & Conditions',
  privacy_policy: 'Privacy Policy',
  refund_policy: 'Return & Refund Policy',
  disclaimer: 'Disclamer',
  delivery_policy: 'Delivery Policy',
  connect_us: 'Connect With Us',
  support_center: 'SUPPORT CENTER',
  ContactMe: 'CONTACT ME',
  full_name: 'Full Name',
  message_placeholder: 'Message',
  screen_shot: 'Upload Screenshot',

  // Profiles and follows
  blocked_users: 'BLOCKED USERS',
  report_user: 'REPORT',
  block_user: 'BLOCK',
  _block_user_warning: 'Are you sure you want to block this user?',
  confirm: 'CONFIRM LOCATION',
  no_videos_posted: 'No Videos Posted Yet!',
  _no_saved_event: 'No Saved Events',
  Follower: 'Followers',
  Followings: 'Following',
  nolist: 'No List Found',
  search_following: 'Search Following',
  search_follower: 'Search Followers',
  _no_user_found: 'No Users Found!',

  // Videos and comments
  be_the_first_to_comment: 'Be the first one to comment.',
  video_creator: 'Video Creator',
  comment_placeholder: 'Type Something ...',
  video_link: 'Video Link',
  report_video: 'REPORT VIDEO',
  report_video_title:
    'Before you report this post, does it against our Community Standards on nudity and sexual activity ?',
  report_video_sub_title:
    'We only remove content that goes against our Community Standards. We do not allow things such as',
  report_user_title:
    'Before you report this user, does he/she against our Community Standards on nudity and sexual activity ?',
  report_user_sub_title:
    'We only remove users that goes against our Community Standards. We do not allow things such as',
  _not_shared_video: 'YOU HAVE NOT SHARED ANY VIDEOS',
  _upload_first_video: 'Upload your first video now',

  // Riri events
  zavuHeader: 'ZAVU',
  no_upcoming_events: 'No Upcoming Events!',
  no_zavu_events: 'No Riri Events!',
  notify_me: 'NOTIFY ME',
  share_earn: 'SHARE & EARN',
  _notificationMessage: 'You will now receive notifications for this event.',
  _get_notify_message: 'You can check your saved events in your profile.',
  go_zavu: 'Go Riri',
  trash: 'Delete',
  event_options: 'Event Options',
  _no_event_created: 'YOU HAVE NOT CREATED ANY ZAVU EVENTS',
  _create_zavu_event: 'create live streams events and showcase your products to get new customers',
  _vendor_events_not_create_invoice: 'THIS AGENT HAS NOT CREATED ANY ZAVU EVENTS',
  _vendor_events_not_visible_description:
    'Riri stream events created by this agent will be visible here',

  // Calls
  choose_a_representative: 'CHOOSE A REPRESENTATIVE',
  the_user_is_busy: 'The user is busy currently!',
  no_missed_calls: 'NO MISSED CALLS',
  _no_calll_yet: 'YOU HAVE NO CALL YET',
  _desireShop: 'Call your desired shops by visiting the shops tab.',

  // Orders
  no_address_added: 'No Delivery Address selected.',
  ask_user_to_add_address: 'Please ask the customer to add delivery address.',
  order_placed: 'Order placed successfully.',
  order_updated: 'Order updated successfully.',
  contact_seller: 'CONTACT SELLER',
  contact_customer: 'CONTACT CUSTOMER',
  submit_review: 'SUBMIT REVIEW',
  facing_issue_with_order: 'Facing any problems with your order?',
  _you_have_not_recived_order_user: 'You Have Not Received Any Orders Yet',
  _you_have_not_placed_order: 'You Have Not Placed Any Orders Yet',
  store_order: 'SHOP ORDERS',
  website_order: 'WEBSITE ORDERS',
  ondc_order: 'ONDC ORDERS',

  // Addresses
  myAddressHeader: 'MY ADDRESSES',
  saved_address: 'SAVED ADDRESSES',
  choose: 'CHOOSE',
  selected: 'SELECTED',
  default_Address: 'Default Address',
  set_Address: 'Set Default',
  choose_address: 'CHOOSE ADDRESS',
  save_address_as: 'SAVE THIS ADDRESS AS',
  home: 'HOME',
  work: 'WORK',
  other: 'OTHER',

  // Coin rewards
  rewardStore: 'REWARDS',
  _earn: 'EARN',
  _coupon: 'COUPONS',
  _products: 'PRODUCTS',
  _redeem: 'REDEEM',
  _avail_offer: 'STEPS TO AVAIL OFFER',
  _couponDetails_offer: 'Offer can be availed only once per customer during offer period',
  _are_you_sure: 'Are you sure',
  _want_proceed: 'You want to proceed?',
  _couponWarning:
    "Your coins will be deducted once you click on 'Yes'. Coins once deducted cannot be recovered again under any circumstances.",
  _select_delivery_address: 'Select your delivery address:',
  _addAddress: 'ADD ADDRESS',
  _please_select_address: 'Please Select Address',
  _paymentDetails: 'Payment Details',
  _totalPayment: 'Total Payment',
  _rewardStore_coupon_offer:
    " Products and coupons purchased from the rewards shop will be visible in 'My Orders'",
  _deleteWarning: 'Do you really want to delete this order',
  _invite_your_friends: 'Invite your friends to tovi using the following link',
  _when_they_install_tovi:
    'When they install tovi using this link and sign up, you and your friend will receive ',

  // Wallet and earnings
  ruduraduzu: 'TOVI WALLET',
  all: 'ALL',
  received: 'ADDED',
  paid: 'PAID',
  addmoney: '+ADD MONEY',
  add_money: 'ADD MONEY',
  rewards_withdraw: 'REWARDS WITHDRAW',
  account_holder_name_placeholder: "Account Holder's Name",
  account_number_placeholder: 'Account Number',
  ifsc_code_placeholder: 'IFSC Code',

  // Become-a-buddy page
  all_you_need_to_know: 'All you need to know about becoming a Tovi buddy?',
  becoming_a_tovi_buddy:
    "Becoming a Tovi buddy is really beneficial because it enables you to earn profit from all of your content. You can start streaming live events and upload unlimited videos by which you can get more audience and engagement. It's available on the Google Play Shop as well as the Apple App Shop.",
  enjoy_the_following_benefits: 'Enjoy the following benefits as a Tovi buddy:',
  benefit_1_header: 'Earn profit share from all your content',
  benefit_2_header: 'Start streaming live shows',
  benefit_3_header: 'Upload unlimited videos',
  benefit_4_header: 'Get more audience and engagement',
  benefit_1_value:
    'Create engaging content and share affiliate links to the products you wish to sell in the content itself. You get paid for every viewer who clicks on your link.',
  benefit_2_value:
    'Sell your affiliate links in the live streams as well. Interact with your audience and get more followers. More followers directly means more earnings from profit sharing.',
  benefit_3_value:
    'There is no limit to the number of videos you can upload on Tovi Riri as a Tovi Buddy.',
  benefit_4_value:
    'Build a new set of followers on the app and increase your audience to enjoy maximum benefits on your path to become the next big influencer in the industry.',
  to_know_about_buddy:
    'To know more about the benefits of a Tovi Buddy, Apply Now and fill the form. Our team will reach out to you soon.',
  to_start_uploading: 'TO START UPLOADING VIDEOS JOIN US AS A ',

  // Become-a-seller page
  unlock_the_following_benefits:
    'Unlock the following features after you Complete Shop Registration',
  complete_registration: 'COMPLETE SHOP REGISTRATION',
  step_1_text: 'as a seller to start receiving orders via calls',
  staff_room: 'My Agents',
  staff_room_value: 'Add and manage your staff to enable them to receive orders for your shop',
  my_invoice: 'My Invoices',
  my_invoices_value: 'Receive payments from customers without any charges',
  my_event: 'My Events',
  my_events_value: 'Showcase your products and increase your sales with live streaming Events',

  // Seller sign-up and shop profile
  seller_registration_pincode_check_txt:
    'To register as a Tovi seller, we will first need to check if your shop is in serviceable area. Kindly enter shop pin code and click on CHECK',
  serviceable_area_seller_txt:
    "Yes! Your shop falls within Tovi's serviceable area. Kindly proceed and fill in the Shop details",
  non_serviceable_area_seller_txt:
    "Sorry! Your shop is outside Tovi's serviceable area. You may switch to LOGIN AS BUYER.",
  non_serviceable_area_buyer_txt: "Sorry! Your shop is outside Tovi's serviceable area.",
  select_loc_on_map_txt:
    'Select exact location of shop on map.\nProduct will be picked up from this location for delivery',
  store_name_placeholder: 'Shop Name',
  store_owner_name: 'Shop Owner Name',
  store_number_placeholder: 'Mobile Number',
  store_whatsapp_placeholder: 'Alternate Number/Whatsapp Number',
  store_email_id_placeholder: 'Email Id',
  store_fssai_license_placeholder: 'FSSAI License Number',
  pan_card_number: 'PAN Card Number',
  flat_number_etc: 'Flat, House No., Building, Company',
  pin_code: 'Pin Code',
  store_image: 'SHOP IMAGES',
} as const;

/**
 * Stands apart from `Strings` and is typed on its own, so its key can't be read through `Strings`.
 * Its wording equals that of `Strings.search_country`, yet neither refers to the other: a change
 * of the text in one place doesn't reach the other.
 */
export const ExtraStrings = { searchCountry: 'Search Country' } as const;
