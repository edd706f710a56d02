/*
 * Lists the rewards handed over at opening in four columns of items, or shows a text when there
 * are none.
 */
import { BaseItem } from "../item/BaseItem";
import type { ItemRecord } from "../player/messages";
import { CustomList } from "../widgets/CustomList";
import { YunMengMiJingRewordAlertUI } from "./ui/YunMengMiJingRewordAlertUI";

/** What the player has won in the realm so far. */
export class YunMengMiJingRewordAlert extends YunMengMiJingRewordAlertUI {
  private readonly list = CustomList.create("v", 75, 126, 520, 228, BaseItem, 24, 4) as CustomList<ItemRecord>;

  protected override initialize(): void {
    super.initialize();
    this.addChild(this.list);
  }

  protected override setOpenParam(rewards: readonly ItemRecord[] | null): void {
    // Null counts as an empty list, so the text below shows for it too.
    this.list.datas = rewards ?? [];
    this.emptyTxt.visible = this.list.datas.length === 0;
  }
}
