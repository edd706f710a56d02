import { createRequire } from "node:module";
import { createCanvas, GlobalFonts } from "@napi-rs/canvas";

const FONT = "Noto Sans SC";
const FONT_FILE = "@fontsource/noto-sans-sc/files/noto-sans-sc-chinese-simplified-500-normal.woff2";

// Lets the engine layer run in Node, for tests and for tools that read the layouts: texts are measured by a real
// canvas in the page's own font, nothing is drawn.
if (typeof document === "undefined") {
  const createElement = (name: string): unknown => {
    if (name === "canvas") {
      if (!GlobalFonts.has(FONT)) GlobalFonts.registerFromPath(createRequire(import.meta.url).resolve(FONT_FILE), FONT);
      return createCanvas(1, 1);
    }
    throw new Error(`there is no <${name}> in Node`);
  };
  Object.assign(globalThis, {
    navigator: globalThis.navigator ?? { userAgent: "node", maxTouchPoints: 0 },
    document: { createElement, visibilityState: "visible", addEventListener() {} },
  });
}
