/** Pages see only the files that a person picked, as object addresses. */
export const fileExists = async (uri: string): Promise<boolean> => (await fetch(uri)).ok;

/** Frees the room of a copy that a picker made. */
export const deleteFile = (uri: string): void => URL.revokeObjectURL(uri);
