/*
 * Draws one beast as a card in a list and opens its details on a click. The level comes with the
 * entry, but the state and the held pages come from the model, so the model has to be up to date
 * before the entry is set.
 */
import { XianfuHandBookCfg } from "../../config/estateTables";
import { WindowManager } from "../../core/WindowManager";
import { Item, ItemStatus } from "../../talisman/Item";
import { CAN_ACTIVATE, CAN_RISE, COMPLETE, KNOWN, UNKNOWN } from "../EstateState";
import { XianfuModel } from "../XianfuModel";
import { XianfuHuajiitemUI } from "./ui/XianfuHuajiitemUI";

const DETAIL = 1268;
const BEST_PLATE = 5;
/**
 * Known and complete beasts share one look; the badge for the highest level is what tells them
 * apart.
 */
const statuses: Readonly<Record<number, ItemStatus>> = {
  [UNKNOWN]: ItemStatus.missing,
  [CAN_ACTIVATE]: ItemStatus.activatable,
  [KNOWN]: ItemStatus.owned,
  [CAN_RISE]: ItemStatus.payable,
  [COMPLETE]: ItemStatus.owned,
};

/** A strange beast of the handbook. */
export class XianfuHandBookItem extends XianfuHuajiitemUI {
  private readonly status = new Item(this);

  override setData(entry: readonly [id: number, level: number] | null): void {
    super.setData(entry);
    const [id = 0, level = 0] = entry ?? [];
    const row = XianfuHandBookCfg.instance.getCfgByIdAndLv(id, level);
    // A recycled card keeps its former look if the table has no row for the entry.
    if (!row) return;
    const state = XianfuModel.instance.getHandbookStateById(id);
    const [page = 0, needed = 0] = row.cost;
    this.img_bg.skin = `resources/icon/huaji/${row.ground}.png`;
    this.icon.skin = `resources/icon/huajipet/${row.beast}.png`;
    // Higher qualities share the last plate: 7 becomes 5.
    this.bgQuality.skin = `pankou/img_huaji_mingcheng${Math.min(row.quality, BEST_PLATE)}.png`;
    this.nameText.text = `${row.name} Lv.${level}`;
    this.levelText.text = needed > 0 ? `残页 ${XianfuModel.instance.handBookRes[page] ?? 0}/${needed}` : "";
    this.status.status = statuses[state] ?? ItemStatus.missing;
    // Cover, activation text and picture exclude one another: whichever state applies, one of the
    // three is visible.
    this.isExit.visible = state === UNKNOWN;
    this.activeTxt.visible = state === CAN_ACTIVATE;
    this.icon.visible = state !== UNKNOWN && state !== CAN_ACTIVATE;
    this.maxLvImg.visible = level === XianfuHandBookCfg.instance.maxLv;
  }

  override clickHandler(): void {
    if (this.data) WindowManager.instance.open(DETAIL, this.data);
  }
}
