/*
 * Shows the awards of the filled boxes and sends the claim. Whoever opens it hands over count, id,
 * function and active flag; setOpenParam keeps them for claim, which checks them before anything
 * is sent. The dialog listens to no later progress, so the numbers stay those of the opening.
 */
import { centerChainArr } from "../common/arrange";
import { formatItemData } from "../common/items";
import { FunctionEffectCfg } from "../config/FunctionEffectCfg";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { collectionCtrl } from "./collectionCtrl";
import { CollectionBoxDialogUI } from "./ui/CollectionBoxDialogUI";

/** What lies in the treasure boxes that a collectible has filled. */
export class CollectionBoxDialog extends CollectionBoxDialogUI {
  private _count = 0;
  private _id = 0;
  private _funcId = 0;
  private _active = false;

  protected override initialize(): void {
    super.initialize();
    Object.assign(this.boxNum.style, { color: "#ffffff", fontSize: 26, align: "center" });
    this.closBtn.on("click", this, this.close);
    this.getBtn.on("click", this, this.claim);
  }

  protected override setOpenParam(
    param: readonly [count: number, id: number, funcId: number, isActive: boolean] | null,
  ): void {
    if (!param) return;
    [this._count, this._id, this._funcId, this._active] = param;
    this.boxNum.innerHTML = `已累计<span style="color:#fbe6b4">${this._count}</span>次收益`;
    this.activeTex.visible = !this._active;
    const awards = FunctionEffectCfg.instance.getFunction(this._funcId, this._id)?.awards ?? [];
    // With 0 boxes the awards are still formatted for one, so the slots aren't empty before the
    // first box is filled.
    const records = formatItemData(awards, Math.max(1, this._count));
    const slots = [this.item1, this.item2, this.item3, this.item4, this.item5];
    for (const [i, slot] of slots.entries()) {
      const record = records[i];
      slot.visible = record !== undefined;
      slot.nameVisible = false;
      if (record) slot.dataSource = record;
    }
    // Runs after the loop, because it picks the slots by the visibility just set; with two awards
    // only two are centred.
    centerChainArr(
      this.width,
      slots.filter(({ visible }) => visible),
      18,
    );
  }

  private claim(): void {
    // Not being active is told first, even when the count is 0 too.
    const refusal = !this._active ? "未激活" : this._count <= 0 ? "未达到领取条件" : "";
    if (refusal) SystemNoticeManager.instance.addNotice(refusal, true);
    else {
      collectionCtrl.instance.FunctionEffectAward([this._funcId, this._id]);
      this.close();
    }
  }
}
