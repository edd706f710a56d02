import type { Dialog } from "../../engine/ui/Dialog";
import { LayerManager } from "../layer/LayerManager";

const PAGES = 4;
const [LEFT, FOOT] = [0, 1146];

/** Puts a dialog right above the line that the player types in. */
export function aboveInput(dialog: Dialog): void {
  const at = LayerManager.instance.getLayerById(PAGES)?.localToGlobal({ x: LEFT, y: FOOT }) ?? { x: LEFT, y: FOOT };
  dialog.pos(at.x, at.y - dialog.height);
}
