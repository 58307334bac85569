/** What the servers say of a success, letter by letter: no other sentence counts as one. */
export const Successes = {
  shopsFound: 'List has been generated.',
  shopDetails: 'Profile details.',
  agents: 'Agents details getting successfully.',
  favourites: 'Fav shop list.',
  favouriteAdded: 'Shop added to your fav list.',
  favouriteRemoved: 'Shop removed from your fav list.',
  reviews: 'Reviews find successfully!',
  reviewAdded: 'review created successfully.',
  reviewChanged: 'review updated successfully!',
  reviewDeleted: 'review has been deleted successfully!',
} as const;
