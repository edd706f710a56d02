import type { List } from "../../engine/ui/List";
import type { ItemRecord } from "../player/messages";

const [SLOT, GAP] = [100, 10];

/** Rewards in one row, in the middle of a dialog that is so wide. */
export function centreItems(list: List, rewards: readonly (readonly number[])[], room: number): void {
  list.repeatX = Math.max(1, rewards.length);
  list.width = rewards.length * (SLOT + GAP) - GAP;
  list.x = Math.floor((room - list.width) / 2);
  list.array = rewards.map(([item = 0, count = 0]): ItemRecord => [item, count, 0, null]);
}
