/*
 * Shows rewards in rows of five and grows with them up to a limit, after which the list scrolls.
 * Title and style are optional.
 */
import type { AlertParams } from "./openAlert";
import { CommonRewardPrewAlertUI } from "./ui/CommonRewardPrewAlertUI";

const COLUMNS = 5;
const SLOT = 100;
const SPACE = 28;
const MOST_HEIGHT = 525;
/** The names stand below the last row too. */
const NAMES = 28;
const AROUND_LIST = 20;
const BELOW = 25;
const HINT_GAP = 15;

/** What can be won. */
export class CommonRewardPrewAlert extends CommonRewardPrewAlertUI {
  protected override setOpenParam(param: AlertParams[1024] | null): void {
    // Without parameters the list is empty: 0 rows give 0 - 28 + 28 = 0 as its height.
    const [items, title, style] = param ?? [[]];
    const rows = Math.ceil(items.length / COLUMNS);
    // Twelve items make 3 rows: 300 + 56 + 28 = 384. Five rows would need 640 and are held at 525.
    this.list.height = Math.min(rows * SLOT + (rows - 1) * SPACE + NAMES, MOST_HEIGHT);
    this.bg.height = this.list.height + AROUND_LIST;
    // Each height builds on the one before, so the order from list to ground to dialog matters.
    this.height = this.ui_bg.height = this.bg.y + this.bg.height + BELOW;
    this.emptyCloseTxt.y = this.height + HINT_GAP;
    this.list.array = items;
    this.list.scrollTo(0);
    if (title !== undefined) this.txtTitle.text = title;
    if (style === undefined) return;
    const isRed = style !== 0;
    this.ui_bg.skin = isRed ? "common/floor_common_tanchaunghong.png" : "common/floor_common_tanchaung.png";
    this.closeBtn.skin = isRed ? "common/btn_tongyong_guanbi.png" : "common/btn_tongyong_15.png";
  }
}
