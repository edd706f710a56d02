import type { ClassRowData } from "./ClassList";
import { ClassRowUI } from "./ui/ClassRowUI";

const CHOSEN = "common/btn_common_duanlingqu.png";
const OTHER = "common/btn_zhandou_lv.png";

/** A class or one of its sub classes. */
export class ClassRow extends ClassRowUI {
  override setData(row: ClassRowData | null): void {
    super.setData(row);
    if (!row) return;
    const { node, isTop, isOpen, isChosen } = row;
    this.zhulei.visible = this.jiantou.visible = isTop;
    this.zilei.visible = !isTop;
    this.zilei.skin = isChosen ? CHOSEN : OTHER;
    // The arrow is drawn to the right: down while the class is open, up while it is not.
    this.jiantou.rotation = isOpen ? 90 : -90;
    this.dataText.width = isTop ? 154 : 180;
    this.dataText.fontSize = isTop ? 24 : 20;
    this.dataText.color = isTop ? "#334a31" : isChosen ? "#432b04" : "#cefcc7";
    this.dataText.text = node.name;
    this.redDot.visible = node.hasDot ?? false;
    this.gray = node.isGray ?? false;
  }
}
