/*
 * Puts an offer for an instant advance on a page, shows how many of the item are held, and answers
 * a tap with the item's tip or the day-pay action. The page calls setFunc first: it reads the
 * offer and keeps it in advancer, on which the display, the tap and canUpgrade all rest. A bag
 * update renews the display but does not read the offer again.
 */
import { GlobalData } from "../../../base/GlobalData";
import { openBagItemTip } from "../../bag/BagUtil";
import { getPropCountById } from "../../common/costs";
import { formatHtmlStrByColor } from "../../common/htmlTexts";
import { getColorById, getIconById, getNameById } from "../../common/items";
import { ActionOpenCfg } from "../../config/ActionOpenCfg";
import { WindowConfig } from "../../core/WindowConfig";
import { WindowManager } from "../../core/WindowManager";
import { dayPayFacts } from "../../day_pay/facts";
import { rankFacts } from "../../main/rankFacts";
import type { ItemRecord } from "../../player/messages";
import { CompZhishenUI } from "../ui/CompZhishenUI";

const DAY_PAY = 111;
const HELD = "#68DA8A";
const MISSING = "#ef432c";

/** Offers an item that brings a system to its next star at once, while a sprint ranking of the system runs. */
export class CompZhishen extends CompZhishenUI {
  private funcName = "";
  private advancer: readonly [itemId: number, count: number] | null = null;

  protected override initialize(): void {
    super.initialize();
    const { style } = this.txtTip;
    style.color = "#ffffff";
    style.fontSize = 18;
    style.leading = 5;
    this.on("click", this, this.tapped);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "BAG_UPDATE", this, this.refresh);
  }

  /** The page that it stands on, and the window by which the ranking knows it. */
  setFunc(panelId: number, sprintWindow = panelId): void {
    // The name in the tip comes from the page's own function, while the offer depends on
    // sprintWindow. Visibility is set along with advancer because canUpgrade asks for both.
    const funcId = WindowConfig.instance.getFuncIDByPanelId(panelId);
    this.funcName = ActionOpenCfg.instance.getCfgById(funcId)?.name ?? "";
    this.advancer = rankFacts.isOpenFor(sprintWindow) ? dayPayFacts.advancer() : null;
    this.visible = this.advancer !== null;
    this.refresh();
  }

  canUpgrade(): boolean {
    // False while nothing is offered, so the rank page then falls back to the usual cost.
    return this.visible && !!this.advancer && getPropCountById(this.advancer[0]) >= this.advancer[1];
  }

  getItem(): ItemRecord | null {
    // Null without an offer; otherwise 0 and null fill up the item record behind the id and the
    // count.
    return this.advancer && [...this.advancer, 0, null];
  }

  private refresh(): void {
    // Without an offer the old texts stay as they are, which is harmless to the eye because
    // setFunc has hidden the component.
    if (!this.advancer) return;
    const [itemId] = this.advancer;
    const held = getPropCountById(itemId);
    const name = formatHtmlStrByColor(getColorById(itemId), getNameById(itemId));
    this.imgIcon.skin = getIconById(itemId);
    this.txtNum.text = `${held}/1`;
    this.txtNum.color = held > 0 ? HELD : MISSING;
    this.txtTip.innerHTML = `点击前往获取${name},可快速进阶${this.funcName}!`;
  }

  private tapped(): void {
    const item = this.getItem();
    if (item && this.canUpgrade()) openBagItemTip(item);
    else WindowManager.instance.openByActionId(DAY_PAY, 1);
  }
}
