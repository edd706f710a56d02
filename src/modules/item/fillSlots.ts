import type { BaseItem } from "./BaseItem";

/** Shows rewards in slots that stand side by side; those that are left over hide. */
export function fillSlots(
  slots: readonly BaseItem[],
  rewards: readonly (readonly [itemId: number, count: number])[],
): void {
  for (const [i, slot] of slots.entries()) {
    const reward = rewards[i];
    slot.visible = reward !== undefined;
    if (reward) slot.dataSource = [reward[0], reward[1], 0, null];
  }
}
