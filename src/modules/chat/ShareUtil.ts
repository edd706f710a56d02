import { getColorByQuality } from "../common/colours";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { ExteriorCfg } from "../config/ExteriorCfg";

export type Shared = readonly [kind: number, numbers: readonly number[], texts: readonly string[]];

const LAST_KIND = 12;
/** What parts the texts of a link must not stand in them. */
const SIGNS = /[%,$#]/g;

/** Packs numbers and texts into a link, and says what somebody shows off. */
export class ShareUtil {
  static parseShareInfotoString(numbers: readonly number[], texts: readonly string[]): string {
    return `${numbers.join(",")}$${texts.map((text) => text.replace(SIGNS, encodeURIComponent)).join(",")}`;
  }

  static parseShareInfoFromString(text: string): Shared {
    const [first = "", second = ""] = text.split("$");
    const numbers = first.split(",").map(Number);
    return [numbers[0] ?? 0, numbers, second.split(",").map(decode)];
  }

  /** The name of what is shown off, in the colour of its quality. */
  static getChatShowName([kind = 0, showId = 0]: readonly number[], _texts: readonly string[] = []): string {
    const row = kind >= 1 && kind <= LAST_KIND ? ExteriorCfg.instance.getCfgById(showId) : null;
    return row ? formatHtmlStrByColor(getColorByQuality(row.quality), row.name) : "";
  }
}

/** What was never encoded stays as it is. */
function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
