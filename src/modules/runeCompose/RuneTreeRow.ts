/*
 * Draws one row of the recipe tree, either a colour or a recipe under it. Both looks exist in each
 * row and only one is visible, so a row can be reused for either kind.
 */
import { RuneTreeRowUI, type TreeRow } from "./ui/RuneTreeRowUI";

/**
 * ComposePanel reckons with the same heights.
 */
const [COLOUR_HEIGHT, RECIPE_HEIGHT] = [46, 35];
const [YELLOW, GREEN] = ["huang", "lv"];

export class RuneTreeRow extends RuneTreeRowUI {
  override setData(row: TreeRow | null): void {
    super.setData(row);
    if (!row) return;
    const { name, isColour, isChosen, isLit } = row;
    const skin = isChosen ? YELLOW : GREEN;
    this.height = isColour ? COLOUR_HEIGHT : RECIPE_HEIGHT;
    this.bg1.visible = this.name1.visible = isColour;
    this.bg2.visible = this.name2.visible = !isColour;
    this.bg1.skin = `fuwen/btn_fuwen_${skin}.png`;
    this.bg2.skin = `fuwen/img_fuwen_${skin}.png`;
    this.name1.text = this.name2.text = name;
    this.name1.color = isChosen ? "#432b04" : "#cefcc7";
    this.name2.color = isChosen ? "#ffffff" : "#b8bfc9";
    this.red.visible = isLit;
  }
}
