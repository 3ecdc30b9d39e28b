const parts =
  /^(\{greeting\} |[^,]+, )(.+ )((?:Freundliche Grüße|Mit freundlichen Grüßen|Kind regards|Saygılarımı?z?la), )(.+)$/su

/**
 * The greeting, the text, the closing words and the name of a letter, each with the blank behind it. A text that isn't
 * built that way stays whole.
 */
export const letterLines = (text: string): readonly string[] => parts.exec(text)?.slice(1) ?? [text]
