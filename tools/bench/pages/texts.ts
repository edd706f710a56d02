import "../../../src/boot/page.css";
import "../../../src/engine/all";
import { Stage } from "../../../src/engine/stage/Stage";
import { Text } from "../../../src/engine/text/Text";
import { timer } from "../../../src/engine/time/Timer";
import { Box } from "../../../src/engine/ui/Box";

const TEXTS = 150;
const TIMES = 40;

/** A window with 150 texts that no other has shown before, from making them until they are drawn. */
export default async function texts(): Promise<string[]> {
  const stage = Stage.instance;
  await stage.start(document.querySelector("#stage") as HTMLCanvasElement);
  await document.fonts.load('500 24px "Noto Sans SC"', "墓");
  const gl = document.querySelector("canvas")?.getContext("webgl2");
  const pixel = new Uint8Array(4);
  const times: number[] = [];
  for (let i = 0; i < TIMES; i++) {
    const start = performance.now();
    const box = new Box();
    for (let j = 0; j < TEXTS; j++) {
      const text = new Text();
      text.fontSize = 18 + (j % 4) * 2;
      text.text = `第${i * TEXTS + j}层 青铜古门`;
      text.pos((j % 4) * 180, (j >> 2) * 30);
      box.addChild(text);
    }
    stage.addChild(box);
    timer.flushLater();
    stage.draw();
    // Reading a pixel waits until the GPU has drawn.
    gl?.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, pixel);
    times.push(performance.now() - start);
    if (i > 1) box.destroy();
  }
  const first = times[0] ?? 0;
  times.sort((a, b) => a - b);
  const at = (share: number): string => (times[Math.floor(TIMES * share)] ?? 0).toFixed(1);
  return [`${TEXTS} new texts: ${at(0.5)} ms, 90 % below ${at(0.9)} ms, the very first time ${first.toFixed(1)} ms`];
}
