import { formatItemData } from "../common/items";
import { WindowManager } from "../core/WindowManager";
import type { ItemRecord } from "../player/messages";

const PREVIEW = 901204;

/** Either line may be missing. */
export type BossPreview = readonly [rewards: readonly ItemRecord[], title: string, first?: string, second?: string];

/** Shows all that a boss may leave. */
export function previewBoss(
  rewards: readonly (readonly [itemId: number, count: number])[],
  first: string,
  second = "",
): void {
  const param: BossPreview = [formatItemData(rewards), "首领奖励", first, second];
  WindowManager.instance.openDialog(PREVIEW, param);
}
