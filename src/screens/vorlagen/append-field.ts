/** Puts a field that documents fill at the end of a text, apart from what stands before it. */
export const appendField = (text: string, field: string): string =>
  text === '' || text.endsWith(' ') ? text + field : `${text} ${field}`
