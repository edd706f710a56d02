/*
 * Shows the sections of one group in a list, with up to two buttons to change the group. The
 * opening parameter brings the groups and picks the first to show; a click then repaints from the
 * stored groups. The place of a button in switches is the index of its group.
 */
import { OddsRow } from "../commonAlert/OddsRow";
import type { OddsGroup } from "../commonAlert/odds";
import type { ActivityItemRewardPreviewDialogPanelVO } from "./rewardDialogs";
import { ActivityItemRewardPreviewUI } from "./ui/ActivityItemRewardPreviewUI";

/** Rewards in titled sections, in one group or two. */
export class ActivityItemRewardPreviewDialog extends ActivityItemRewardPreviewUI {
  private groups: ActivityItemRewardPreviewDialogPanelVO["groupList"] = [];

  private get switches() {
    return [this.btnGroup1, this.btnGroup2];
  }

  protected override initialize(): void {
    super.initialize();
    this.list.itemRender = OddsRow;
    for (const [i, button] of this.switches.entries()) button.on("click", this, () => this.show(i));
  }

  protected override setOpenParam(param: readonly [ActivityItemRewardPreviewDialogPanelVO] | null): void {
    const [vo] = param ?? [];
    if (!vo) return;
    this.groups = vo.groupList;
    if (this.titleTxt) this.titleTxt.text = vo.title ?? "大奖预览";
    for (const [i, button] of this.switches.entries()) {
      // With one group the second button is hidden and its label emptied, so nothing remains from
      // an earlier opening.
      button.visible = i < this.groups.length;
      button.label = this.groups[i]?.[0] ?? "";
    }
    this.show(vo.defaultGroupIndex ?? 0);
  }

  private show(index: number): void {
    for (const [i, button] of this.switches.entries()) button.selected = i === index;
    // An index without a group gives no sections and so an empty list.
    const [, sections = []] = this.groups[index] ?? [];
    // OddsRow expects odds beside each item; here they are empty strings, as just the item and its
    // count are known.
    this.list.datas = sections.map(
      ([title, items]): OddsGroup => ({ title, odds: items.map(([id, count]) => [[id, count], ""]) }),
    );
    // Otherwise a new group could appear scrolled to where the former one was left.
    this.list.scrollTo(0);
  }
}
