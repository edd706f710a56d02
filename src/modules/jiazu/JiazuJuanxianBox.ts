/*
 * Draws one donation: its name, price, rewards, the count made and the red point. The owner calls
 * show with a donation id, and again when counts or stocks may have changed; the configuration row
 * gives the fixed part, JiazuModel and the bag the rest.
 */
import { COLOR_GREEN, COLOR_RED } from "../common/colours";
import { getPropCountById } from "../common/costs";
import { getIconById } from "../common/items";
import { bigNumToString } from "../common/numbers";
import { FamilyDonatedConfig } from "../config/familyTables";
import { WindowManager } from "../core/WindowManager";
import { JiazuModel } from "./JiazuModel";
import { JiazuJuanxianBoxUI } from "./ui/JiazuJuanxianBoxUI";

const ITEM_TIP = 1210;

/** A donation with what it costs and brings. */
export class JiazuJuanxianBox extends JiazuJuanxianBoxUI {
  /**
   * The tip handler is bound once and reads this at the click, so it opens the item of the latest
   * show.
   */
  private costId = 0;

  protected override initialize(): void {
    super.initialize();
    const tip = (): void => WindowManager.instance.openDialog(ITEM_TIP, [this.costId, 1, null, 0]);
    this.img_iconbox1.on("click", this, tip);
  }

  show(donationId: number): void {
    const row = FamilyDonatedConfig.instance.getConfigByLevel(donationId);
    this.visible = row !== null;
    if (!row) return;
    const [cost = 0, count = 1] = row.constItem;
    const made = JiazuModel.instance.getJuanxianTime(donationId);
    this.costId = cost;
    this.txtName1.text = row.name;
    // There are two slots: a missing reward hides its slot, and a third one would not be drawn.
    for (const [i, slot] of [this.bt_box11, this.bt_box12].entries()) {
      const reward = row.rewardItem[i];
      slot.visible = reward !== undefined;
      slot.nameVisible = false;
      if (reward) slot.dataSource = [...reward, 0, null];
    }
    this.img_iconbox1.skin = getIconById(cost);
    this.img_xhiconbox1.skin = getIconById(cost, true);
    // A limit of 0 means no cap, as in canDonate, so the counter is hidden. With a limit of 5,
    // three donations read (3/5) in green, and the fifth turns it red.
    this.numBox.visible = row.limit > 0;
    this.txtNum1.text = `(${made}/${row.limit})`;
    this.txtNum1.color = made >= row.limit ? COLOR_RED : COLOR_GREEN;
    const owned = bigNumToString(getPropCountById(cost));
    this.txt_xhnumbox1.text = row.allDonate === 1 ? owned : `${owned}/${bigNumToString(count)}`;
    this.red.visible = JiazuModel.instance.canDonate(row);
  }
}
