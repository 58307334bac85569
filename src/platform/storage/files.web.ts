/** Pages see only the files that a person picked, as object addresses. */
export const fileExists = async (uri: string): Promise<boolean> => (await fetch(uri)).ok;
