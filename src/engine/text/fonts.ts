/** The player's own Chinese fonts first, then the one that the page brings along. */
export const FONT_STACK =
  '"PingFang SC", "Microsoft YaHei", "Heiti SC", "Source Han Sans SC", "Noto Sans SC", sans-serif';

/** A lettering that is more than one colour, as titles have it. */
export interface Lettering {
  /** From top to bottom. */
  readonly fill: readonly string[];
  readonly line: string;
  /** Share of the size. */
  readonly lineWidth: number;
}

const letterings = new Map<string, Lettering>();

/** Gives a font name of layouts a lettering of its own. */
export function registerLettering(font: string, lettering: Lettering): void {
  letterings.set(font, lettering);
}

export const letteringOf = (font: string): Lettering | null => letterings.get(font) ?? null;

export const cssFont = (size: number, bold: boolean, italic: boolean): string =>
  `${italic ? "italic " : ""}${bold ? "700" : "500"} ${size}px ${FONT_STACK}`;

/** Calls back whenever a font has arrived that texts may have waited for. */
export function onFontsLoaded(run: () => void): void {
  if (typeof document !== "undefined" && "fonts" in document) document.fonts.addEventListener("loadingdone", run);
}

/** Fetches the page's own Chinese font, but only where the player's machine has none. */
export function ensureChineseFont(): void {
  if (typeof document === "undefined" || !("fonts" in document)) return;
  const picture = (letter: string): string => {
    const canvas = document.createElement("canvas");
    canvas.width = canvas.height = 24;
    const pen = canvas.getContext("2d");
    if (pen) {
      pen.font = cssFont(20, false, false);
      pen.fillText(letter, 2, 20);
    }
    return canvas.toDataURL();
  };
  // Without a font every letter is the same empty box.
  if (picture("国") !== picture("墓")) return;
  document.fonts.load(cssFont(24, false, false), "墓").catch((error) => console.error("the Chinese font:", error));
}
