/*
 * Draws one line of the target tree, either a copy or one of its levels. setData hands the line's
 * parts to small setters, which work on the same few children, so their order counts: the arrow is
 * shown by kind before it is narrowed by group size. The red dot is worked out last, from the
 * whole group.
 */
import type { RowOf } from "../../../content/table";
import { BagModel } from "../bag/BagModel";
import { BornModel } from "../born/BornModel";
import { MAIN, type TargetLine } from "./targetLines";
import { TeamTargetSelectItemUI } from "./ui/TeamTargetSelectItemUI";

type Target = RowOf<"team_target">;

/** A line of the tree in which the player picks what his team is for. */
export class TeamTargetSelectItem extends TeamTargetSelectItemUI {
  private group: readonly Target[] = [];

  override setData(line: TargetLine | null): void {
    super.setData(line);
    if (!line) return;
    const { kind, name, group, isOpen, isChosen } = line;
    this.showZhuOrZi(kind);
    this.showName(kind, name, group);
    this.showjiantou(kind, isOpen ? 1 : 0);
    // Can only hide the arrow that showjiantou has just shown: a copy with a single row gets none.
    this.jiantou.visible &&= group.length > 1;
    this.setSelectImg(isChosen ? 1 : 0);
    this.isShowZhuRed(group);
  }

  showZhuOrZi(kind: number): void {
    this.zhulei.visible = kind === MAIN;
    this.zilei.visible = kind !== MAIN;
  }

  showName(kind: number, name: string, group: readonly Target[]): void {
    this.group = group;
    this.dataText.text = name;
    this.dataText.fontSize = kind === MAIN ? 24 : 20;
    this.dataText.color = "#334a31";
    this.freshBtn();
  }

  /** Who isn't reborn enough for it sees it in grey. */
  freshBtn(): void {
    const needed = this.group[0]?.rebirth ?? 0;
    // With rebirth 3 needed, level 2 is grey and level 3 is not. An empty group counts as 0 and
    // stays clear.
    this.gray = needed > 0 && needed > BornModel.instance.lv;
  }

  showjiantou(kind: number, isOpen: number): void {
    this.jiantou.visible = kind === MAIN;
    this.jiantou.scaleY = isOpen === 0 ? -1 : 1;
  }

  setSelectImg(isChosen: number): void {
    this.zilei.skin = isChosen === 1 ? "team/btn_zudui_zilei_xuan.png" : "team/btn_zudui_zilei.png";
    this.dataText.color = isChosen === 1 ? "#432b04" : "#cefcc7";
  }

  isShowred({ items }: Target): void {
    // The length is tested first because every() is true for an empty list, which would light the
    // dot for a target without items.
    this.redVisible(items.length > 0 && items.every(([id, count]) => BagModel.instance.getItemCountById(id) >= count));
  }

  isShowZhuRed(rows: readonly Target[]): void {
    this.redVisible(false);
    for (const row of rows) {
      this.isShowred(row);
      // Each isShowred call overwrites the dot, so the loop must stop at the first lit row or a
      // later one would put it out.
      if (this.redDot.visible) return;
    }
  }

  redVisible(isVisible: boolean): void {
    this.redDot.visible = isVisible;
  }
}
