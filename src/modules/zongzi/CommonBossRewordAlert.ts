/*
 * Shows a grid of rewards under a title, with up to two lines of explanation. Everything comes in
 * as one tuple when the dialog is opened.
 */
import { BaseItem } from "../item/BaseItem";
import type { ItemRecord } from "../player/messages";
import { CustomList } from "../widgets/CustomList";
import type { BossPreview } from "./previewBoss";
import { CommonBossRewordAlertUI } from "./ui/CommonBossRewordAlertUI";

/** All that a boss may leave, and what it takes to get it. */
export class CommonBossRewordAlert extends CommonBossRewordAlertUI {
  private readonly list = CustomList.create<CustomList<ItemRecord>>("v", 8, 0, 551, 413, BaseItem, 10, 5);

  protected override initialize(): void {
    super.initialize();
    this.boxList.addChild(this.list);
  }

  protected override setOpenParam(param: BossPreview | null): void {
    if (param) {
      // Lines that are left out become empty, so none remain from an earlier opening.
      const [rewards, title, first = "", second = ""] = param;
      this.list.datas = rewards;
      this.titleTxt.text = title;
      this.Des_1.text = first;
      this.Des_2.text = second;
    }
    // Comes after the texts, so that the box is laid out with their new content.
    this.vBox.refresh();
  }
}
