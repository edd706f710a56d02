import type { Node } from "../../../src/engine/display/Node";
import { Sprite } from "../../../src/engine/display/Sprite";
import { Stage } from "../../../src/engine/stage/Stage";
import { timer } from "../../../src/engine/time/Timer";
import { WindowManager } from "../../../src/modules/core/WindowManager";
import { LayerManager } from "../../../src/modules/layer/LayerManager";

/** Everything that stands around the world. */
const PANELS = [1, 2, 3, 5, 6, 2498];
const FRAME_MS = 16;
/** Notices, dialogs, effects and the tutorial come and go by themselves. */
const OTHER_LAYERS = [5, 6, 7, 10];
/** A second, so that each round has one tick of every clock. */
const FRAMES = 60;
const ROUNDS = 15;
const SLIDE_MS = 1000;

/** Whatever covers the screen or tells a story only hides its panels. */
function isSeen(panel: Sprite | null): boolean {
  if (!panel?.displayedInStage) return false;
  for (let node: Node | null = panel; node instanceof Sprite; node = node.parent) if (!node.visible) return false;
  return true;
}

/** What a frame takes with the main screen and without it, in milliseconds. No message arrives while this runs. */
export default async function mainScreen(): Promise<{ readonly full: number; readonly bare: number }> {
  const { _renderer: renderer } = Stage.instance;
  if (!renderer) throw new Error("no renderer");
  const windows = WindowManager.instance;
  const panels = PANELS.filter((id) => windows.getWindowConfigById(id));
  for (const id of OTHER_LAYERS) {
    const layer = LayerManager.instance.getLayerById(id);
    if (layer) layer.visible = false;
  }
  const advance = async (ms: number): Promise<void> => {
    for (let done = 0; done < ms; done += FRAME_MS) timer.advance(FRAME_MS);
    await new Promise(requestAnimationFrame);
  };
  const frameTime = (): number => {
    renderer.gl.readPixels(0, 0, 1, 1, renderer.gl.RGBA, renderer.gl.UNSIGNED_BYTE, new Uint8Array(4));
    const start = performance.now();
    for (let i = 0; i < FRAMES; i++) {
      timer.advance(FRAME_MS);
      Stage.instance.draw();
    }
    return (performance.now() - start) / FRAMES;
  };
  const times: { full: number; bare: number }[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    for (const id of panels) windows.openPanel(id);
    await advance(SLIDE_MS);
    const missing = panels.filter((id) => !isSeen(windows.getPanelById(id)));
    if (missing.length > 0) throw new Error(`the panels ${missing} don't show`);
    const full = frameTime();
    for (const id of panels) windows.close(id);
    await advance(SLIDE_MS);
    times.push({ full, bare: frameTime() });
  }
  const median = (values: number[]): number => values.sort((a, b) => a - b)[ROUNDS >> 1] ?? 0;
  return { full: median(times.map(({ full }) => full)), bare: median(times.map(({ bare }) => bare)) };
}
