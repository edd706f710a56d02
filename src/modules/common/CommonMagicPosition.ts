/*
 * Shows groups of attributes in a window whose height the caller may choose within limits. The
 * background, the list and the hint below all follow that height.
 */
import { CustomList } from "../widgets/CustomList";
import type { AttrGroups } from "./attrGroups";
import { CommonMagicPositionItem } from "./CommonMagicPositionItem";
import { CommonMagicPositionUI } from "./ui/CommonMagicPositionUI";

const LEAST_HEIGHT = 634;
const MOST_HEIGHT = 1056;
const AROUND_LIST = 90;
const HINT_GAP = 50;

/** Attributes by groups, each under its name. */
export class CommonMagicPosition extends CommonMagicPositionUI {
  private readonly list = CustomList.create("v", 0, 0, 588, 545, CommonMagicPositionItem);

  protected override initialize(): void {
    super.initialize();
    this.itemPanel.addChild(this.list);
  }

  protected override setOpenParam(param: AttrGroups | null): void {
    if (!param) return;
    this.txtTitle.text = param.title;
    // A wish of 1200 becomes 1056; 0 or none becomes 634, which leaves the list 544.
    const height = Math.max(LEAST_HEIGHT, Math.min(MOST_HEIGHT, param.wheight || LEAST_HEIGHT));
    this.height = this.imgBg.height = height;
    this.itemPanel.height = this.list.height = height - AROUND_LIST;
    this.lbTips.y = height + HINT_GAP;
    this.list.datas = param.datas;
  }
}
