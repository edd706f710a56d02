import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { NamedItem } from "../../item/NamedItem";
import type { Prize } from "../openAlert";

/** A prize to choose, how often the player has got it, and whether he has picked it now. */
export interface Choice {
  readonly prize: Prize;
  readonly got: number;
  readonly isPicked: boolean;
}

export class RewardChoiceUI extends layout(ItemRender<Choice>, { width: 140, height: 158 }, [
  { type: NamedItem, var: "item", x: 20, y: 4, needTip: false },
  { type: "Text", var: "gotTxt", y: 134, width: 140, align: "center", fontSize: 18, color: "#b8bfc9" },
]) {}
