/*
 * Shows a level's tasks and how many pills the player owns against how many are needed, and uses
 * the pill on a click. Opening the window and changes of the bag or of BornModel lead to show,
 * which works everything out anew and keeps pillId and isEnough for the click handler.
 */
import { GlobalData } from "../../base/GlobalData";
import { openLackPropAlert } from "../bag/BagUtil";
import { getPropCountById } from "../common/costs";
import { creatEff } from "../common/creatEff";
import { getIconById } from "../common/items";
import { BornCfg } from "../config/BornCfg";
import { BornModel } from "./BornModel";
import { usePill } from "./pill";
import { BornAlertUI } from "./ui/BornAlertUI";

const PILL = 13240001;
const LAST_LIGHT = 15;

/** The pill that does all tasks of a level at once, and what they would bring. */
export class BornAlert extends BornAlertUI {
  private readonly light = creatEff(null, "btnLight", LAST_LIGHT);
  private pillId = PILL;
  private isEnough = false;

  protected override initialize(): void {
    super.initialize();
    this.propImg.skin = getIconById(PILL);
    this.light.pos(0, -9).scale(1.08, 1);
    this.light.mouseEnabled = false;
    // As a child of the button, the light disappears with it at the last level.
    this.btn.addChild(this.light);
    this.btn.on("click", this, this.btnHnadler);
  }

  protected override addListeners(): void {
    super.addListeners();
    for (const event of ["BAG_UPDATE", "BORN_UPDATE"] as const)
      this.addAutoListener(GlobalData.dispatcher, event, this, this.show);
  }

  override onOpened(): void {
    super.onOpened();
    this.show();
  }

  private show(): void {
    const cfg = BornCfg.instance;
    const { lv, ids } = BornModel.instance;
    // With no level to come, the row is looked up with -1 and its own tasks are listed; before
    // that, the tasks are the model's current ids.
    const isLast = cfg.getNextLv(lv) === null;
    const row = isLast ? cfg.getCfgByLv(lv, -1) : cfg.getCfgByLv(lv);
    // Takes the first pair of the pill list. Without a row or a pair it falls back to PILL and 0,
    // so even 0 owned counts as enough.
    const [[pillId, needed] = [PILL, 0]] = row?.pill ?? [];
    const owned = getPropCountById(pillId);
    const tasks = isLast ? (row?.tasks ?? []) : ids;
    for (const [i, item] of [this.item_0, this.item_1, this.item_2, this.item_3].entries()) {
      item.mode = true;
      // The slots are reused at each refresh, so those beyond the last task are emptied with null.
      item.data = tasks[i] ?? null;
    }
    this.pillId = pillId;
    this.isEnough = owned >= needed;
    this.btn.visible = !isLast;
    this.maxTxt.visible = isLast;
    this.propTxt.text = `${owned}/${needed}`;
    this.propTxt.color = this.isEnough ? "#2be45c" : "#ff3e3e";
    this.light.visible = this.isEnough;
    if (this.isEnough) this.light.play();
    else this.light.stop();
  }

  override onClosed(type?: string): void {
    this.light.stop();
    super.onClosed(type);
  }

  private btnHnadler(): void {
    if (this.isEnough) usePill();
    else openLackPropAlert(this.pillId, 1);
  }
}
