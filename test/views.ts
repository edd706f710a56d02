import "../src/engine/all";
import { vi } from "vitest";
import type { Sprite } from "../src/engine/display/Sprite";
import { loader } from "../src/engine/loader/LoaderManager";
import { Stage } from "../src/engine/stage/Stage";

/** Nothing is drawn in tests, so nothing has to come. */
vi.spyOn(loader, "load").mockImplementation((() => {}) as never);
Stage.instance.size(720, 1280);

/** The player taps the middle of something that he can see. */
export function tap(node: Sprite): void {
  const { x, y } = node.localToGlobal({ x: node.width / 2, y: node.height / 2 });
  Stage.instance.pointers.down(x, y);
  Stage.instance.pointers.up(x, y);
}
