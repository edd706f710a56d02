/*
 * Draws the chests, the score and the purchase button under the task list. refresh hands the
 * model's groups to the list, and each chest then asks the model for its own picture and dot.
 */
import { WindowManager } from "../core/WindowManager";
import { ActivityCizhouPassportModel, tasksFor } from "./ActivityCizhouPassportModel";
import { PassportBarUI, PassportChestUI } from "./ui/PassportBarUI";

/**
 * These ids must match the windows registered in feature.ts.
 */
const [GROUP, PURCHASE] = [902226, 902227];

class PassportChest extends PassportChestUI {
  override setData(group: PassportChestUI["data"]): void {
    super.setData(group);
    if (!group) return;
    const model = ActivityCizhouPassportModel.instance;
    // Only a claimed chest gets picture 1; a ready one keeps picture 0 and is told apart by its
    // dot.
    this.chestImg.skin = model.isGroupClaimed(group) ? "cizhou/img_xiangzi_1.png" : "cizhou/img_xiangzi_0.png";
    this.needTxt.text = `${tasksFor(group)}个任务`;
    this.dot.visible = model.isGroupReady(group);
  }

  override clickHandler(): void {
    super.clickHandler();
    if (this.data) WindowManager.instance.openDialog(GROUP, this.data);
  }
}

/** What finished tasks bring together, and the way to the purchase. */
export class PassportBar extends PassportBarUI {
  protected override initialize(): void {
    super.initialize();
    this.chests.cell = PassportChest;
    this.buyBtn.on("click", this, () => WindowManager.instance.openDialog(PURCHASE));
  }

  refresh(): void {
    const model = ActivityCizhouPassportModel.instance;
    this.chests.array = model.groups;
    this.scoreTxt.text = `已完成${model.Score}`;
    this.buyBtn.visible = !model.BuyState;
  }
}
