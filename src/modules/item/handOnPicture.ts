import { SkinHold } from "../../engine/loader/SkinHold";
import { timer } from "../../engine/time/Timer";

const held: SkinHold[] = [];

/**
 * Keeps a picture that a slot drops until all slots are filled anew: when items move on by one cell, the next slot is
 * about to show it, and would stay empty until it has been loaded again.
 */
export function handOnPicture(skin: string): void {
  if (!skin) return;
  const hold = new SkinHold(held);
  hold.take(skin);
  held.push(hold);
  timer.callLater(held, letGo);
}

function letGo(): void {
  for (const hold of held.splice(0)) hold.giveBack();
}
