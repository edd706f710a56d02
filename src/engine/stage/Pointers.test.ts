/*
 * Plays taps on the shared stage and checks which node gets the click when the pressed one is gone
 * by the release.
 */
import { expect, test, vi } from "vitest";
import { Sprite } from "../display/Sprite";
import { Stage } from "./Stage";

test("a row that is drawn anew under the finger still takes the tap", () => {
  const stage = Stage.instance;
  const row = new Sprite();
  row.size(100, 40);
  row.mouseEnabled = true;
  const addPart = (): Sprite => {
    const part = new Sprite();
    part.size(100, 40);
    part.mouseEnabled = true;
    return row.addChild(part);
  };
  stage.addChild(row);
  const old = addPart();
  const tapped = vi.fn();
  row.on("click", null, tapped);
  stage.pointers.down(5, 5);
  old.destroy();
  addPart();
  stage.pointers.up(5, 5);
  // The destroyed part is skipped, and the row holds the new part under the release.
  expect(tapped).toHaveBeenCalledOnce();

  stage.pointers.down(5, 5);
  row.removeSelf();
  stage.pointers.up(5, 5);
  // Off the stage, the row can't take the click.
  expect(tapped).toHaveBeenCalledOnce();
  row.destroy();
});
