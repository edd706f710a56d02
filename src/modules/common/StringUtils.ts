/** Words are told apart by their letters only, not by what somebody puts between them to hide them. */
const BETWEEN = "[\\s\\u200b-\\u200f\\u2060\\ufeff]*";

/** The words that have no place in what players write. */
export class StringUtils {
  private static _words: readonly string[] = [];
  private static pattern: RegExp | null = null;

  static get words(): readonly string[] {
    return StringUtils._words;
  }

  static init(words: readonly string[]): void {
    StringUtils._words = words.filter((word) => word !== "");
    const patterns = StringUtils._words.map((word) => [...word].map(escapePattern).join(BETWEEN));
    StringUtils.pattern = patterns.length > 0 ? new RegExp(patterns.join("|"), "gi") : null;
  }

  static isAllowed(text: string): boolean {
    return StringUtils.mask(text) === text;
  }

  /** The text with a star for each letter of a forbidden word. */
  static mask(text: string): string {
    return StringUtils.pattern ? text.replace(StringUtils.pattern, (word) => "*".repeat(word.length)) : text;
  }
}

const escapePattern = (letter: string): string => letter.replace(/[.*+?^${}()|[\]\\/]/g, "\\$&");
