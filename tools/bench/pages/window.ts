/*
 * Measures creating, adding and drawing a window of 50 rows, 60 times over. The class is derived
 * from the row data once, when the module loads, so that work is outside the times. Every round
 * makes a new instance and destroys it after the clock has been read.
 */
import "../../../src/engine/all";
import { layout } from "../../../src/engine/layout/layout";
import { Stage } from "../../../src/engine/stage/Stage";
import { View } from "../../../src/engine/ui/Box";

const ROWS = 50;
const TIMES = 60;

/** Fifty rows of six nodes: a frame, a picture, two texts, a button and their box. */
const rows = Array.from({ length: ROWS }, (_, i) => ({
  type: "Box" as const,
  x: 40 + (i % 2) * 330,
  y: 40 + (i >> 1) * 48,
  width: 320,
  height: 44,
  child: [
    { type: "Image" as const, width: 320, height: 44 },
    { type: "Image" as const, x: 4, y: 4, width: 36, height: 36 },
    { type: "Text" as const, x: 50, y: 4, text: `第${i}个`, fontSize: 18 },
    { type: "Text" as const, x: 50, y: 24, text: "描述文字", fontSize: 14 },
    { type: "Button" as const, x: 220, y: 4, width: 90, height: 36, label: "领取" },
  ],
}));

class Window extends layout(View, { width: 720, height: 1280 }, rows) {}

export default async function window(): Promise<string[]> {
  const stage = Stage.instance;
  await stage.start(document.querySelector("#stage") as HTMLCanvasElement);
  const times: number[] = [];
  for (let i = 0; i < TIMES; i++) {
    const start = performance.now();
    const view = Window.create();
    stage.addChild(view);
    stage.draw();
    times.push(performance.now() - start);
    view.destroy();
  }
  times.sort((a, b) => a - b);
  // Needs the times sorted in ascending order: of 60 values, 0.5 picks index 30 and 0.9 picks
  // index 54.
  const at = (share: number): string => (times[Math.floor(TIMES * share)] ?? 0).toFixed(1);
  // Six per row are its box and five children; the window itself isn't counted.
  return [`${ROWS * 6} nodes: ${at(0.5)} ms, 90 % below ${at(0.9)} ms`];
}
