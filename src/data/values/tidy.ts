/** They turn the direction of what stands around them, or take no room. Names that were pasted bring them along. */
const unseenMarks = /[\u200b\u202a-\u202e\u2066-\u2069\ufeff]/g

/** What a person typed, without white space around it and without unseen marks. The joiners inside an emoji stay. */
export function tidy(typed = ''): string {
  const text = typed.replace(unseenMarks, '').trim()
  const hasVisible = /[^\s\p{Cf}]/u.test(text)
  return hasVisible ? text : ''
}
