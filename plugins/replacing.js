/** Puts a text in place of another in a file of the projects' template, which must still have it. */
module.exports = (found, text) => (mod) => {
  const { modResults } = mod;
  if (modResults.contents.includes(text)) return mod;
  if (!modResults.contents.includes(found)) throw new Error(`Not found: ${found}`);
  modResults.contents = modResults.contents.replace(found, () => text);
  return mod;
};
