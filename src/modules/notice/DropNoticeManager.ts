/*
 * Collects gained items in two queues, one for the gain windows and one for the bottom panel, and
 * opens the window that fits. Adding items queues them first and then asks for the window, which
 * fetches them by itself through a getter. Each getter empties its queue, so no gain is shown
 * twice.
 */
import { WindowManager } from "../core/WindowManager";
import { whenQuiet } from "../core/whenQuiet";
import type { ItemRecord } from "../player/messages";

const GAINS = 212;
const BOTTOM_GAINS = 212000;
const HUNT_GAINS = 2834;
const MERGED_HUNT_GAINS = 770;
const AT_BOTTOM = 2;

/** Gains wait here until a gain window takes them. */
export class DropNoticeManager {
  private static _instance: DropNoticeManager | null = null;

  static get instance(): DropNoticeManager {
    DropNoticeManager._instance ??= new DropNoticeManager();
    return DropNoticeManager._instance;
  }

  /** A collectible may be complete with this item; set by the collection. */
  autoActive: (item: ItemRecord) => void = () => {};
  private rewards: ItemRecord[] = [];
  private bottomRewards: ItemRecord[] = [];

  /**
   * Unlike addItems, this also passes the item to autoActive, after queueing it.
   */
  addItem(item: ItemRecord, showRewardType: number, isXunbao = false, isMergeXubao = false): void {
    this.addItems([item], showRewardType === AT_BOTTOM, isXunbao, isMergeXubao);
    this.autoActive(item);
  }

  addItems(items: readonly ItemRecord[], isBottom = false, isXunbao = false, isMergeXubao = false): void {
    (isBottom ? this.bottomRewards : this.rewards).push(...items);
    this.checkNew(isXunbao, isMergeXubao);
  }

  /** Opens the windows that show what waits. */
  private checkNew(isXunbao: boolean, isMergeXubao: boolean): void {
    // With both flags set, the first wins and 2834 opens.
    const windowId = isXunbao ? HUNT_GAINS : isMergeXubao ? MERGED_HUNT_GAINS : GAINS;
    // Nothing runs over a victory.
    const show = (): void => {
      // The gains may have been taken while this waited, so it looks again rather than open an
      // empty window.
      if (this.rewards.length > 0) WindowManager.instance.open(windowId);
    };
    if (this.rewards.length > 0) whenQuiet(show, windowId);
    // This one doesn't wait for a quiet moment.
    if (this.bottomRewards.length > 0) WindowManager.instance.open(BOTTOM_GAINS);
  }

  getDropRewards(): ItemRecord[] {
    const taken = this.rewards;
    // A new array takes over, so the caller owns the old one and later gains don't show up in it.
    this.rewards = [];
    return taken;
  }

  getDropRewardsBottom(): ItemRecord[] {
    const taken = this.bottomRewards;
    this.bottomRewards = [];
    return taken;
  }
}
