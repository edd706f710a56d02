import { openBagItemTip, openLackPropAlert } from "../../bag/BagUtil";
import { getPropCountById } from "../../common/costs";
import { getColorById, getIconById, getNameById } from "../../common/items";
import { bigNumToString } from "../../common/numbers";
import { SkinCostUI } from "../ui/SkinCostUI";

const ENOUGH = "#ffffff";
const SHORT = "#ff7462";
const RADIUS = 70;
const FULL_TURN = 360;
/** A whole ring would have no end. */
const MOST = 0.99;
const START = 90;
const FIRE = "activeEff";
const CIRCLE = "activeCircle2";

export interface StarPrice {
  /** [item id, count]; nothing where the skin has to be awakened. */
  readonly cost: readonly number[];
  /** HTML: where it comes from. */
  readonly tips: string;
  readonly isOwned: boolean;
}

/**
 * What activates a skin or brings its next star. Raises "raise" when that is tapped and can be paid, and "awaken" where
 * no item leads to the star.
 */
export class SkinCost extends SkinCostUI {
  private itemId = 0;
  private needed = 0;

  protected override initialize(): void {
    super.initialize();
    for (const { style } of [this.txtTip, this.txtAwake]) {
      style.color = "#b8bfc9";
      style.fontSize = 22;
      style.align = "left";
    }
    this.btnLvUp.on("click", this, this.tapped);
    this.goJuexing.on("click", this, () => this.event("awaken"));
    this.iconMatUp.on("click", this, () => openBagItemTip([this.itemId, 0, 0, null]));
  }

  /** What is held beyond what is needed. */
  get numDiff(): number {
    return getPropCountById(this.itemId) - this.needed;
  }

  /** Nothing at the last star. */
  setPrice(price: StarPrice | null): void {
    const isAwakening = price?.cost.length === 0;
    this.conCost.visible = this.btnLvUp.visible = price !== null && !isAwakening;
    this.conAwake.visible = isAwakening;
    this.goMaxLv.visible = price === null;
    const [itemId = 0, needed = 0] = price?.cost ?? [];
    this.itemId = itemId;
    this.needed = needed;
    const isEnough = itemId > 0 && this.numDiff >= 0;
    if (isEnough) {
      this.addEffect(FIRE, "fireRound", this.btnLvUp).pos(-30, -50).mouseEnabled = false;
      this.addEffect(CIRCLE, CIRCLE, this.conCost).pos(-6, -16).mouseEnabled = false;
    } else for (const key of [FIRE, CIRCLE]) this.removeEffect(key);
    if (!price) return;
    if (isAwakening) {
      this.txtAwake.innerHTML = price.tips;
      return;
    }
    const held = getPropCountById(itemId);
    this.btnLvUp.label = price.isOwned ? "升星" : "激活";
    this.iconMatUp.skin = getIconById(itemId);
    this.txtName.text = getNameById(itemId);
    this.txtName.color = getColorById(itemId);
    this.txtTip.innerHTML = price.tips;
    this.txtMatUpNum.text = `${bigNumToString(held)}/${bigNumToString(needed)}`;
    this.txtMatUpNum.color = isEnough ? ENOUGH : SHORT;
    const { graphics } = this.maskSp;
    graphics.clear();
    const share = Math.min(held / Math.max(1, needed), MOST);
    graphics.drawPie(0, 0, RADIUS, START, START + FULL_TURN * share, "#f5bf47");
  }

  private tapped(): void {
    if (this.numDiff >= 0) this.event("raise");
    else openLackPropAlert(this.itemId, -this.numDiff);
  }
}
