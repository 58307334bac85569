/** An empty list, which some fields hold until their record comes: every member reads as missing. */
export const noRecord = (): object => [];
