/*
 * Shows on one line what the decoration in one slot does. The type picks the slot, the model's
 * list gives the id found there, and the table row gives icon and text. It must be set before the
 * line is opened, since setting it redraws nothing.
 */
import { GlobalData } from "../../../base/GlobalData";
import { XianfuDecorateCfg } from "../../config/estateTables";
import { levelOf, slotOf } from "../fengShui";
import { XianfuModel } from "../XianfuModel";
import { FengshuiAttItemUI } from "./ui/FengshuiAttItemUI";

/** The slot of every line, from the first to the last. */
const SLOTS = [11, 12, 21, 22, 31, 32, 13, 23, 33, 14, 24, 34];
const PRODUCTION = 0;
const NOTHING = "效果:无加成";

/** What the decoration of one slot is good for. */
export class FengshuiAttItem extends FengshuiAttItemUI {
  /** The place of the line; -1 for none. */
  type = -1;

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "XIANFU_WIND_WATER_UPTATE", this, this.updateView);
  }

  override onOpened(): void {
    super.onOpened();
    this.updateView();
  }

  updateView(): void {
    const model = XianfuModel.instance;
    // Slot 21 is matched by 2103, for instance, whatever the level.
    const id = model.fengshuiResList.find((each) => slotOf(each) === SLOTS[this.type]);
    const row = XianfuDecorateCfg.instance.getCfgById(id ?? 0);
    this.icon.skin = row ? `resources/ui/pankoufengshui/${row.icon}.png` : "";
    this.icon.gray = !row || levelOf(row.id) === 0;
    this.effectTxt.text = NOTHING;
    if (!row || levelOf(row.id) === 0) return;
    const { effect, params } = row;
    // For production these are building, kind and value; for other effects the first is the value
    // itself.
    const [first = 0, kind = 0, value = 0] = params;
    const text =
      effect === PRODUCTION ? model.getType0AttAddStr(kind, first, value, params) : model.getAttAddStr(effect, first);
    this.effectTxt.text = `效果:${text}`;
  }
}
