/*
 * Times how long a box of 150 texts takes from creation until the stage has drawn it. Each round
 * opens a box with numbers not used before, then a second one with exactly the same strings, so
 * the two medians differ by what a repeated text saves. Both boxes are destroyed before the next
 * round.
 */
import "../../../src/boot/page.css";
import "../../../src/engine/all";
import { Stage } from "../../../src/engine/stage/Stage";
import { Text } from "../../../src/engine/text/Text";
import { timer } from "../../../src/engine/time/Timer";
import { Box } from "../../../src/engine/ui/Box";

const TEXTS = 150;
const TIMES = 40;

/** A window with 150 texts that nobody has seen before, and the same window opened again. */
export default async function texts(): Promise<string[]> {
  const stage = Stage.instance;
  await stage.start(document.querySelector("#stage") as HTMLCanvasElement);
  const open = (first: number): number => {
    const start = performance.now();
    const box = new Box();
    for (let i = 0; i < TEXTS; i++) {
      const text = new Text();
      text.fontSize = 18 + (i % 4) * 2;
      text.text = `第${first + i}层 青铜古门`;
      text.pos((i % 4) * 180, (i >> 2) * 30);
      box.addChild(text);
    }
    stage.addChild(box);
    timer.flushLater();
    stage.draw();
    return performance.now() - start;
  };
  const fresh: number[] = [];
  const again: number[] = [];
  for (let i = 0; i < TIMES; i++) {
    // Round 0 uses the numbers 0 to 149, round 1 starts at 150, so no string returns in a later
    // round.
    fresh.push(open(i * TEXTS));
    again.push(open(i * TEXTS));
    stage.getChildAt(0)?.destroy();
    stage.getChildAt(0)?.destroy();
    // The GPU finishes what it was given.
    await new Promise((resolve) => setTimeout(resolve, 30));
  }
  const median = (times: number[]): string => (times.sort((a, b) => a - b)[TIMES >> 1] ?? 0).toFixed(1);
  // Read before the medians are taken, because median sorts the array in place and the first round
  // would lose its position.
  const first = (fresh[0] ?? 0).toFixed(1);
  return [`${TEXTS} new texts: ${median(fresh)} ms (the very first ${first} ms), shown again: ${median(again)} ms`];
}
