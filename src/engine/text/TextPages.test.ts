/*
 * Checks how texts share pages: that places never overlap and are used again, what is left of a
 * page that has ended, and that late texts still reach the frame. The pages live in the module, so
 * texts that one test keeps are still there in the next.
 */
import { expect, it } from "vitest";
import { Stage } from "../stage/Stage";
import { timer } from "../time/Timer";
import type { PageSource } from "./PageSource";
import { type DrawnText, giveBackText, takeText } from "./TextPages";

const nothing = (): void => {};

it("draws equal texts once and never two texts in one place, however they come and go", () => {
  const shown: DrawnText[] = [];
  // The same sequence in every run.
  let seed = 7;
  // The product stays below 2^53 and so is exact. From seed 7 the first two draws give 49 and 43,
  // which makes "text 0" 69 x 63.
  const next = (below: number): number => {
    seed = (seed * 16807) % 2147483647;
    return seed % below;
  };
  for (let i = 0; i < 3000; i++) {
    if (shown.length > 200 || (shown.length > 0 && next(3) === 0)) {
      const [gone] = shown.splice(next(shown.length), 1);
      if (gone) giveBackText(gone);
    } else {
      shown.push(takeText(`text ${i}`, 20 + next(300), 20 + next(60), nothing));
    }
  }
  const clashes = shown.filter(({ texture: { source, frame } }, i) =>
    shown.some(({ texture }, j) => i < j && source === texture.source && frame.intersects(texture.frame)),
  );
  expect(clashes.map((text) => text.key)).toEqual([]);
  // Between 1500 and 1600 texts are taken, but at most 201 are held at once; so few pages suffice
  // because places are used again.
  expect(new Set(shown.map((text) => text.texture.source)).size).toBeLessThan(6);
  const [first] = shown;
  // The key is known, so the sizes of 0 are ignored.
  if (first) expect(takeText(first.key, 0, 0, nothing)).toBe(first);
});

it("leaves a page that has ended to those who drew from it in the last frame", () => {
  const large = takeText("larger than a page", 1500, 20, nothing);
  const { source } = large.texture;
  giveBackText(large);
  expect([source.destroyed, source.style !== null, source.pixelWidth]).toEqual([false, true, 1]);
});

it("sends also those texts before a frame that were written in the wake of others", () => {
  const write = (key: string) => takeText(key, 20, 20, nothing).texture.source as PageSource;
  const page = write("first");
  // Plays the renderer, which takes the changes at each update; whatever is left at the end was
  // never sent.
  page.on("update", () => page.takeChanges());
  const third = (): unknown => write("third");
  const second = (): void => {
    write("second");
    timer.callLater(page, third);
  };
  timer.callLater(page, second);
  timer.advance(16);
  Stage.instance.draw();
  expect(page.takeChanges()).toEqual([]);
});
