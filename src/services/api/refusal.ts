/** What a server said to a person. The texts of other errors are for developers alone. */
export class Refusal extends Error {}
