/*
 * Lets the player choose how many times to fetch something back and pay in ingots. The opener's
 * parameter gives the entry, its price and the limit; the slider holds the chosen count, from
 * which the cost is worked out whenever it is needed. Moving the slider or a change of money
 * redraws the cost, and a confirmed payment sends the request through `ResBackCtrl` and closes the
 * dialog.
 */
import { GlobalData } from "../../base/GlobalData";
import { getPropCountById, useCurrencyConfirm } from "../common/costs";
import { getIconById } from "../common/items";
import { RetrieveCfg } from "../config/RetrieveCfg";
import { INGOT } from "../player/currencies";
import { SlideCtrl } from "../widgets/SlideCtrl";
import { ResBackCtrl } from "./ResBackCtrl";
import { ResBackAlertUI } from "./ui/ResBackAlertUI";

/**
 * The price comes before the count here, the other way round than in `Missed`.
 */
type Param = readonly [kind: number, id: number, price: number, most: number];

const ACTIVITIES = 1;
const USUAL = 4;
const [FIRST_X, LAST_X] = [180, 465];
/** The dialog is dark: what can be paid reads light. */
const [ENOUGH, SHORT] = ["#fff3d6", "#ff3e3e"];

/** Asks how often something missed is fetched back. */
export class ResBackAlert extends ResBackAlertUI {
  private param: Param = [ACTIVITIES, 0, 0, 1];
  private slide!: SlideCtrl;

  protected override initialize(): void {
    super.initialize();
    this.closeOnSide = true;
    this.coinImg.skin = getIconById(INGOT, true);
    this.slide = new SlideCtrl(1, 1, 1, FIRST_X, LAST_X, this.barImg, this.addBtn, this.minBtn);
    this.btn.on("click", this, this.fetch);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.slide.addListeners();
    this.slide.on("change", this, this.showCost);
    this.addAutoListener(GlobalData.dispatcher, "PLAYER_UPDATE_MONEY", this, this.showCost);
  }

  protected override removeListeners(): void {
    this.slide.removeListeners();
    this.slide.off("change", this, this.showCost);
    super.removeListeners();
  }

  protected override setOpenParam(param: Param | null): void {
    // Without a parameter the previous one stays in use.
    if (param) this.param = param;
  }

  override onOpened(): void {
    super.onOpened();
    const [kind, id, , most] = this.param;
    const table = RetrieveCfg.instance;
    // Any kind other than 1 is looked up in the second table.
    const row = kind === ACTIVITIES ? table.getResCfgById(id) : table.getLilianCfgById(id);
    this.titleTxt.text = row?.name ?? "";
    this.slide.max = most;
    this.slide.value = USUAL;
    this.showCost();
  }

  protected override onDestroy(): void {
    this.slide.destroy();
    super.onDestroy();
  }

  private get need(): number {
    // Rounded to whole ingots: a price of 2.5 taken 3 times is 7.5 and costs 8.
    return Math.round(this.param[2] * this.slide.value);
  }

  private showCost(): void {
    this.numTxt.text = `${this.need}`;
    this.numTxt.color = getPropCountById(INGOT) >= this.need ? ENOUGH : SHORT;
    this.desTxt.text = `${this.slide.value}`;
  }

  private fetch(): void {
    const [kind, id] = this.param;
    // Read at the click, together with the cost, so the count sent is the one that was priced even
    // if the slider moves before the player confirms.
    const times = this.slide.value;
    useCurrencyConfirm(INGOT, this.need, () => {
      ResBackCtrl.instance.fetch(kind, id, times);
      this.close();
    });
  }
}
