/*
 * Shows one task as a list row with its progress, its awards and either a claim button or the mark
 * ylqImg. setData decides the look, and a click checks the count again before it asks MainCtrl for
 * the reward.
 */
import { layout } from "../../engine/layout/layout";
import { goldButton } from "../common/ui/dialogParts";
import { DataCfg } from "../config/DataCfg";
import { ItemRender } from "../core/ItemRender";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { BaseItem } from "../item/BaseItem";
import { MainCtrl } from "../main/MainCtrl";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { ItemRecord } from "../player/messages";

/** Something to do in the game's circle, and how often it was done. */
export type GalleryTask = readonly [actionId: number, text: string, done: number];

const [WIDTH, HEIGHT] = [660, 126];
/**
 * How often a task has to be done before its reward can be claimed.
 */
const NEEDED = 1;

export class GalleryTaskItem extends layout(ItemRender<GalleryTask>, { width: WIDTH, height: HEIGHT }, [
  { type: "Image", skin: "common/img_claim_row.png", sizeGrid: "24,24,24,24", width: WIDTH, height: HEIGHT },
  { type: "HTMLDivElement", var: "desTex", x: 20, y: 10, width: 460, height: 28 },
  {
    type: "List",
    var: "items",
    x: 20,
    y: 40,
    width: 460,
    height: 100,
    scaleX: 0.8,
    scaleY: 0.8,
    repeatY: 1,
    spaceX: 12,
    cell: BaseItem,
  },
  { ...goldButton, var: "getBtn", label: "领取", x: 490, y: 32, width: 150, height: 62 },
  { type: "Image", var: "ylqImg", skin: "common/img_common_yilingqu.png", x: 506, y: 24, width: 114, height: 80 },
]) {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.desTex.style, { fontSize: 22, color: "#fbe6b4" });
    this.getBtn.on("click", this, () => {
      // The data is read at the time of the click, so one handler serves whichever task the row
      // holds then. A row without data counts as done 0 times and gets the notice.
      const [actionId = 0, , done = 0] = this.data ?? [];
      if (done >= NEEDED) MainCtrl.instance.getActionLoginReward(actionId);
      else SystemNoticeManager.instance.addNotice("未达到领取条件", true);
    });
  }

  override setData(task: GalleryTask | null): void {
    super.setData(task);
    if (!task) return;
    const [actionId, text, done] = task;
    // Both must hold for a claim to be open. A function that isn't open therefore shows ylqImg as
    // well, just like a reward that is no longer there.
    const waits = FuncOpenModel.instance.getFuncIsOpen(actionId) && MainCtrl.instance.checkHasLoginReward(actionId);
    const isDone = done >= NEEDED;
    // With done at 0 this gives a red (0/1), with 3 a green (3/1): the count isn't capped.
    const progress = `<span style='color:${isDone ? "#2be45e" : "#ef432c"}'>(${done}/${NEEDED})</span>`;
    this.desTex.innerHTML = text + (waits ? progress : "");
    this.getBtn.visible = waits;
    // Grey is only a look here; the click handler makes the decision.
    this.getBtn.gray = !isDone;
    this.ylqImg.visible = !waits;
    // An action without a config entry leaves the list of awards empty.
    const award = DataCfg.getCfgById("action_login_reward", actionId)?.tipsAward ?? [];
    this.items.array = award.map(([id, count]): ItemRecord => [id, count, 0, null]);
  }
}
