/** The words that have no place in what players write. */
export class StringUtils {
  static words: readonly string[] = [];

  static init(words: readonly string[]): void {
    StringUtils.words = words;
  }

  static isAllowed(text: string): boolean {
    return !StringUtils.words.some((word) => word !== "" && text.includes(word));
  }
}
