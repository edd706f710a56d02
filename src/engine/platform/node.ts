import { createCanvas } from "@napi-rs/canvas";

// Lets the engine layer run in Node, for tests and for tools that read the layouts: texts are measured by a real
// canvas, nothing is drawn.
if (typeof document === "undefined") {
  const createElement = (name: string): unknown => {
    if (name === "canvas") return createCanvas(1, 1);
    throw new Error(`there is no <${name}> in Node`);
  };
  Object.assign(globalThis, {
    navigator: globalThis.navigator ?? { userAgent: "node", maxTouchPoints: 0 },
    document: { createElement, visibilityState: "visible", addEventListener() {} },
  });
}
