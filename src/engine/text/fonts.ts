/** The player's own Chinese fonts first, then the one that the page brings along. */
export const FONT_STACK =
  '"PingFang SC", "Microsoft YaHei", "Heiti SC", "Source Han Sans SC", "Noto Sans SC", sans-serif';

/** Every name of a system font in layouts means the one stack. */
export const cssFont = (size: number, bold = false, italic = false): string =>
  `${italic ? "italic " : ""}${bold ? "700" : "500"} ${size}px ${FONT_STACK}`;

/** Grows whenever a font has arrived: what was measured before is out of date. */
export let fontVersion = 0;

const waiting: (() => void)[] = [];

/** Calls back whenever a font has arrived that texts may have waited for. */
export function onFontsLoaded(run: () => void): void {
  waiting.push(run);
}

if (typeof document !== "undefined" && "fonts" in document) {
  document.fonts.addEventListener("loadingdone", () => {
    fontVersion++;
    for (const run of waiting) run();
  });
}

/** Nobody waits longer than this for the page's own font; texts are set anew when it comes. */
const PATIENCE_MS = 4000;

/** Fetches the page's own Chinese font, but only where the player's machine has none. */
export async function ensureChineseFont(): Promise<void> {
  // Without a font every letter is the same empty box.
  if (pictureOf("国") !== pictureOf("墓")) return;
  const fetched = document.fonts.load(cssFont(24), "墓");
  const patience = new Promise((resolve) => setTimeout(resolve, PATIENCE_MS));
  await Promise.race([fetched, patience]).catch((error) => console.error("the Chinese font:", error));
}

function pictureOf(letter: string): string {
  const canvas = document.createElement("canvas");
  canvas.width = canvas.height = 24;
  const pen = canvas.getContext("2d");
  if (pen) {
    pen.font = cssFont(20);
    pen.fillText(letter, 2, 20);
  }
  return canvas.toDataURL();
}
