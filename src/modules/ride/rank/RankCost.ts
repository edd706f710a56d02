import { getPropCountById } from "../../common/costs";
import { creatEff } from "../../common/creatEff";
import { getIconById } from "../../common/items";
import { bigNumToString } from "../../common/numbers";
import { RankCostUI } from "../ui/RankCostUI";

const ENOUGH = "#ffffff";
const SHORT = "#ff7462";
const MIDDLE = 220;
const ASIDE = 150;
const LAST_LIGHT = 15;

/** What the way to the next star costs. */
export interface StarCost {
  readonly itemId: number;
  /** What one use takes, and what is still needed for the star. */
  readonly perUse: number;
  readonly needed: number;
  readonly hasOneKey: boolean;
  /** Whether the player wants to be told that he can pay. */
  readonly isTold: boolean;
}

/** The cost of a star with its buttons: one use, and with one key all the way. */
export class RankCost extends RankCostUI {
  private readonly glow = creatEff(null, "btnLight", LAST_LIGHT);
  private cost: StarCost | null = null;

  protected override initialize(): void {
    super.initialize();
    this.glow.pos(-2, -8);
    this.glow.mouseEnabled = false;
    this.btnUp.addChild(this.glow);
  }

  /** What is held beyond a single use; below 0 something is missing. */
  get countDiff(): number {
    return this.cost ? getPropCountById(this.cost.itemId) - this.cost.perUse : -1;
  }

  show(cost: StarCost): void {
    this.cost = cost;
    const held = getPropCountById(cost.itemId);
    const isEnough = held >= cost.needed;
    this.btnCost.skin = getIconById(cost.itemId);
    this.txtCost.text = `${bigNumToString(held)}/${bigNumToString(cost.needed)}`;
    this.txtCost.color = isEnough ? ENOUGH : SHORT;
    this.onekeyBtn.visible = cost.hasOneKey;
    this.btnUp.x = cost.hasOneKey ? MIDDLE - ASIDE : MIDDLE;
    const isKeyLit = isEnough && cost.hasOneKey && cost.isTold;
    this.redDotOneKey.visible = isKeyLit;
    this.redDotUp.visible = this.glow.visible = isEnough && !isKeyLit;
    if (this.glow.visible) this.glow.play();
    else this.glow.stop();
  }
}
