import type { Node } from "../../engine/display/Node";
import { Sprite } from "../../engine/display/Sprite";

/** Whether a node stands on the stage with nothing above it hidden. */
export function checkIsDisplayInStage(node: Node): boolean {
  if (!node.displayedInStage) return false;
  for (let at: unknown = node; at instanceof Sprite; at = at.parent) if (!at.visible) return false;
  return true;
}
