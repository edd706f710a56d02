/*
 * Sets one source's bonus before and after a change side by side.
 */
import type { BonusChange } from "./ActivityBossCityModel";
import { percent } from "./showFirst";
import { ChangeItemUI } from "./ui/ActivityBossCityChangeUI";

/**
 * By the id of the window that belongs to the source; an unlisted id leaves the name empty.
 */
const names = new Map([
  [2710116, "外观上阵"],
  [2710119, "外观收集"],
  [2710118, "特权加成"],
  [2710120, "古城任务"],
]);

export class ChangeItem extends ChangeItemUI {
  override setData(data: BonusChange | null): void {
    super.setData(data);
    if (!data) return;
    const [windowId, before, now] = data;
    this.nameTxt.text = names.get(windowId) ?? "";
    this.beforeTxt.text = percent(before);
    this.nowTxt.text = percent(now);
    // Green takes a real rise; an equal value gets the other colour.
    this.nowTxt.color = now > before ? "#2be45e" : "#ef6a5a";
  }
}
