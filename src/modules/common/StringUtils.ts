/** The words that have no place in what players write. */
export class StringUtils {
  static words: readonly string[] = [];

  static init(words: readonly string[]): void {
    StringUtils.words = words;
  }
}
