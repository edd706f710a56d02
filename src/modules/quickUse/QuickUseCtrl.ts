import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { BaseCtrl } from "../common/BaseCtrl";
import { getItemTypeById } from "../common/itemIds";
import { WindowManager } from "../core/WindowManager";
import { MainCtrl } from "../main/MainCtrl";
import type { ItemRecord } from "../player/messages";

export const QUICK_USE = 900826;
const OFFERED = [2, 3];
const FIELD = 0;

/** Offers what the player has just gained and can use at once, one after the other, while he is on the field. */
export class QuickUseCtrl extends BaseCtrl {
  static get instance(): QuickUseCtrl {
    return BaseCtrl.single(QuickUseCtrl);
  }

  /** By their unique ids, the oldest first. */
  private readonly waiting = new Map<number, ItemRecord>();
  /** What the player has answered to once. Monsters drop more of it every minute: the bag's dot tells of that. */
  private readonly known = new Set<number>();

  get first(): ItemRecord | null {
    return this.waiting.values().next().value ?? null;
  }

  override setup(): void {
    const { dispatcher } = GlobalData;
    dispatcher.on("BAG_ADD_ITEM", this, this.gained);
    dispatcher.on("BAG_REMOVE_ITEM", this, this.forget);
    dispatcher.on("SCENE_ENTER", this, this.show);
  }

  /** The player has used it, or doesn't want to. */
  answered(record: ItemRecord): void {
    this.known.add(record[0]);
    this.forget(record);
  }

  private forget([, , uid]: ItemRecord): void {
    if (this.waiting.delete(uid)) this.show();
  }

  private gained(record: ItemRecord): void {
    const [id] = record;
    const isNew = !this.known.has(id) && OFFERED.includes(getItemTypeById(id));
    if (!isNew || !BagModel.instance.checkItemRed(record)) return;
    this.waiting.set(record[2], record);
    this.show();
  }

  private show(): void {
    const windows = WindowManager.instance;
    if (!this.first || MainCtrl.instance.sceneType !== FIELD) windows.close(QUICK_USE);
    else if (windows.canOpen(QUICK_USE)) windows.open(QUICK_USE, this.first);
  }
}
