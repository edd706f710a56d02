import { WindowManager } from "../core/WindowManager";

const CARD = 154;

/** Shows who somebody is, as soon as the server has told it. */
export function showCard(id: number): void {
  if (id > 0) WindowManager.instance.open(CARD, id);
}
