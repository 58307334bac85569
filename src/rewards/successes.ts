/** What the servers say of a success, letter by letter: no other sentence counts as one. */
export const Successes = {
  rewards: 'Reward Products List.',
  placed: 'Order has been placed successfully.',
  cancelled: 'Orders has been cancelled successfully!',
} as const;
