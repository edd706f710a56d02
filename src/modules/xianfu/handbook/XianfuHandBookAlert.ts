/*
 * Shows one beast's story, attributes and price, and lets the player spend pages to raise it. Just
 * the id is kept; level and pages are read from the model whenever they are needed, so a
 * HAND_BOOK_UPDATE redraws with fresh values. The drawing and the button work from the same price,
 * which keeps the colour of the cost in step with what a tap does.
 */
import { GlobalData } from "../../../base/GlobalData";
import { openLackPropAlert } from "../../bag/BagUtil";
import { AttrUtil } from "../../common/AttrUtil";
import { getIconById, getNameById } from "../../common/items";
import { XianfuHandBookCfg } from "../../config/estateTables";
import { XianfuCtrl } from "../XianfuCtrl";
import { XianfuModel } from "../XianfuModel";
import { XianfuHandBookAlertUI } from "./ui/XianfuHandBookAlertUI";

const ATTRS = 7;
const [ENOUGH, SHORT] = ["#ffffff", "#ff7462"];

/** What is told of a beast, and what knowing it better is good for. */
export class XianfuHandBookAlert extends XianfuHandBookAlertUI {
  private id = 0;

  /**
   * The level passed in is ignored, since it would be stale after the first raise.
   */
  protected override setOpenParam([id]: readonly [id: number, level: number]): void {
    this.id = id;
    this.updateView();
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "HAND_BOOK_UPDATE", this, this.updateView);
    this.addAutoListener(this.upBtn, "click", this, this.raise);
  }

  private get level(): number {
    return XianfuModel.instance.handBook[this.id] ?? 0;
  }

  /**
   * The row of the present level holds the price of the next one. Needing 1 page and holding none
   * gives [page, 0, 1]; without a row or a cost, zeros come back.
   */
  private get price(): readonly [page: number, held: number, needed: number] {
    const [page = 0, needed = 0] = XianfuHandBookCfg.instance.getCfgByIdAndLv(this.id, this.level)?.cost ?? [];
    return [page, XianfuModel.instance.handBookRes[page] ?? 0, needed];
  }

  private updateView(): void {
    const rows = XianfuHandBookCfg.instance;
    const { id, level } = this;
    const row = rows.getCfgByIdAndLv(id, level);
    if (!row) return;
    // Null at the highest level, which hides button and price and shows the badge instead.
    const next = rows.getCfgByIdAndLv(id, level + 1);
    this.titleTxt.text = row.name;
    this.groundImg.skin = `resources/icon/huaji/${row.ground}.png`;
    this.beastImg.skin = `resources/icon/huajipet/${row.beast}.png`;
    this.beastImg.gray = level === 0;
    this.lvTxt.text = level > 0 ? `Lv.${level}` : "未激活";
    this.storyTxt.text = row.story;
    const names = [this.attrTxt_0, this.attrTxt_1, this.attrTxt_2];
    const arrows = [this.arrImg_0, this.arrImg_1, this.arrImg_2];
    AttrUtil.setAttrTxts(row, next, names, null, arrows, [this.gainTxt_0, this.gainTxt_1, this.gainTxt_2], ATTRS);
    const [page, held, needed] = this.price;
    // Asking for at least one held page keeps a price of 0 from counting as met when there is
    // nothing in hand.
    const isEnough = held > 0 && held >= needed;
    this.upBtn.visible = this.pageImg.visible = this.costTxt.visible = next !== null;
    this.maxImg.visible = next === null;
    this.upBtn.label = level > 0 ? "提升" : "激活";
    this.redImg.visible = isEnough;
    this.pageImg.skin = getIconById(page, true);
    this.costTxt.text = `${getNameById(page)} ${held}/${needed}`;
    this.costTxt.color = isEnough ? ENOUGH : SHORT;
  }

  private raise(): void {
    const [page, held, needed] = this.price;
    // Same condition as in updateView. When it fails, the alert gets the shortfall: with 1 held of
    // 3 needed it is told 2.
    if (held > 0 && held >= needed) XianfuCtrl.instance.promoteIllustratedHandbook([this.id]);
    else openLackPropAlert(page, needed - held);
  }
}
