import { getPropCountById } from "../../common/costs";
import { creatEff } from "../../common/creatEff";
import { getIconById } from "../../common/items";
import { bigNumToString } from "../../common/numbers";
import type { RankRow } from "../GrowthModel";
import { RankCostUI } from "../ui/RankCostUI";

const ENOUGH = "#ffffff";
const SHORT = "#ff7462";
const MIDDLE = 220;
const ASIDE = 150;
const LAST_LIGHT = 15;

/** What the way to the next star costs. */
export interface StarCost {
  readonly itemId: number;
  readonly perUse: number;
  /** The count that the page compares with what is held. */
  readonly shown: number;
  readonly hasOneKey: boolean;
  /** What the player is told to do. */
  readonly isUseLit: boolean;
  readonly isKeyLit: boolean;
}

/**
 * The player sees what a single use takes; one key is worth a dot when it reaches the next star, for which each use
 * counts as so many items.
 */
export function singleUse({ items, blessing: whole }: RankRow, blessing: number, counted = items[1] ?? 0): StarCost {
  const [itemId = 0, perUse = 0, gain = 1] = items;
  const held = getPropCountById(itemId);
  const isUseLit = held >= perUse;
  const isKeyLit = isUseLit && held >= counted * Math.ceil((whole - blessing) / gain);
  return { itemId, perUse, shown: perUse, hasOneKey: true, isUseLit, isKeyLit };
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
    this.btnCost.skin = getIconById(cost.itemId);
    this.txtCost.text = `${bigNumToString(held)}/${bigNumToString(cost.shown)}`;
    this.txtCost.color = held >= cost.shown ? ENOUGH : SHORT;
    this.onekeyBtn.visible = cost.hasOneKey;
    this.btnUp.x = cost.hasOneKey ? MIDDLE - ASIDE : MIDDLE;
    this.redDotOneKey.visible = cost.isKeyLit;
    this.redDotUp.visible = this.glow.visible = cost.isUseLit;
    if (this.glow.visible) this.glow.play();
    else this.glow.stop();
  }
}
