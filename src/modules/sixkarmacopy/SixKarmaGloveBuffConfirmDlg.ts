/*
 * Confirms a boost for one sect. setOpenParam stores the sect's area id, and updateView then draws
 * its level, the boosts left today and the price. It runs on opening and again on
 * SIXKARMA_COPYINFO and BAG_UPDATE, as the colour of the price depends on what the bag holds. The
 * confirm button goes to boost(), which reads the same price getter as the display.
 */
import { GlobalData } from "../../base/GlobalData";
import { getPropCountById, useCurrencyConfirm } from "../common/costs";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { setItemIcon } from "../common/items";
import { BlendCfg } from "../config/BlendCfg";
import { vipFacts } from "../vip/facts";
import { P } from "./places";
import { SixKarmaCopyCtl } from "./SixKarmaCopyCtl";
import { SixKarmaCopyModel } from "./SixKarmaCopyModel";
import { SixKarmaGloveBuffConfirmUI } from "./ui/SixKarmaGloveBuffConfirmUI";

const PRIVILEGE = 124;
const [GOOD, BAD] = ["#2be45c", "#ff2e2e"];

/** What it costs to boost a sect, and how often the player still may. */
export class SixKarmaGloveBuffConfirmDlg extends SixKarmaGloveBuffConfirmUI {
  private areaId = 1;

  protected override initialize(): void {
    super.initialize();
    const style = { color: "#ffffff", font: "SimHei", fontSize: 28, align: "center", leading: 10 };
    Object.assign(this.tipBottom.style, style);
  }

  protected override setOpenParam(areaId: number): void {
    // Has to be set before onOpened, whose updateView reads it; otherwise area 1 is shown.
    this.areaId = areaId;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "SIXKARMA_COPYINFO", this, this.updateView);
    this.addAutoListener(GlobalData.dispatcher, "BAG_UPDATE", this, this.updateView);
    this.addAutoListener(this.btnConfirm, "click", this, this.boost);
  }

  override onOpened(): void {
    super.onOpened();
    this.updateView();
  }

  updateView(): void {
    const model = SixKarmaCopyModel.instance;
    const level = model.getGloveLevel(this.areaId);
    // The allowance minus the boosts already used, floored at 0: 3 allowed and 5 used gives 0,
    // shown in the BAD colour.
    const left = Math.max(0, vipFacts.checkCanBuyTime(PRIVILEGE, 0)[2] - model.getGloveAddTimes());
    const vip = formatHtmlStrByColor(GOOD, `SVIP${vipFacts.vipLevel()}`);
    this.tipBottom.innerHTML = `当前${vip}级，今日还可增幅${formatHtmlStrByColor(left > 0 ? GOOD : BAD, left)}次`;
    this.txtValueSoul.text = `${model.getGloveName(this.areaId)} Lv${level}`;
    this.txtAdd.text = `${level}/${model.getGloveMaxAddLevel()}`;
    const [item, count] = this.price;
    // A count of 0 leaves the icon and amount as they were, and boost() then asks for no
    // confirmation.
    if (!count) return;
    setItemIcon(this.costIcon, item);
    this.costValue.text = `${count}`;
    this.costValue.color = getPropCountById(item) >= count ? GOOD : BAD;
  }

  private get price(): readonly [item: number, count: number] {
    // A missing parameter becomes [0, 0], which both callers take as no price.
    const [item = 0, count = 0] = BlendCfg.instance.getIntParam(P.boostCost) ?? [];
    return [item, count];
  }

  private boost(): void {
    const [item, count] = this.price;
    const boost = (): void => SixKarmaCopyCtl.instance.sixKarnaAmplitudeReq(this.areaId);
    if (count > 0) useCurrencyConfirm(item, count, boost);
    else boost();
  }
}
