/*
 * Draws one tab for a group of bosses, with a red dot when at least one of them is both followed
 * and alive. The dot is worked out only in setData, so it changes only when the data is set again.
 */
import { layout } from "../../engine/layout/layout";
import { pageTab, redDot } from "../common/ui/panelParts";
import { ItemRender } from "../core/ItemRender";
import { DungeonModel } from "../dungeon/DungeonModel";
import type { BossGroup } from "./bossGroups";

/** A kind of bosses. It lights while one that the player follows is there. */
export class AiBossGroup extends layout(ItemRender<BossGroup>, { width: 136, height: 50 }, [
  {
    ...pageTab,
    var: "lable",
    label: "挑战BOSS",
    width: 170,
    height: 58,
    scaleX: 0.8,
    scaleY: 0.8,
    mouseEnabled: false,
  },
  { ...redDot, var: "rp", x: 116, y: -6 },
]) {
  override setData(group: BossGroup | null): void {
    super.setData(group);
    if (!group) return;
    const { bosses } = DungeonModel.instance;
    this.lable.label = group.name;
    this.rp.visible = group.bossIds.some((id) => bosses.isFollowed(id) && bosses.bossIsLive(id));
  }

  override setSelected(on: boolean): void {
    super.setSelected(on);
    // The button ignores the mouse itself and only mirrors the selection of its cell.
    this.lable.selected = on;
  }
}
