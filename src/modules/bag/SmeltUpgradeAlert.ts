/*
 * Compares two furnace levels in a small table of gains. The parameters name the level before and
 * the level now; both rows are read from the smelting table, and each line shows the old value, an
 * arrow and the new value in green.
 */
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { ItemSmeltCfg } from "../config/ItemSmeltCfg";
import { SmeltUpgradeAlertUI } from "./ui/SmeltUpgradeAlertUI";

/**
 * The label and the table column of each line, from top to bottom.
 */
const GAINS = [
  ["生命", "life"],
  ["攻击", "attack"],
  ["战力", "power"],
] as const;

/** The furnace has risen, from one level to another. */
export class SmeltUpgradeAlert extends SmeltUpgradeAlertUI {
  /**
   * Four lines exist for three gains, so setOpenParam hides the last.
   */
  private get rows() {
    return [
      [this.nameText1, this.valueText1],
      [this.nameText2, this.valueText2],
      [this.nameText3, this.valueText3],
      [this.nameText4, this.valueText4],
    ] as const;
  }

  protected override setOpenParam(levels: readonly [before: number, now: number] | null): void {
    if (!levels) return;
    const [before, now] = levels.map((level) => ItemSmeltCfg.instance.getItemCfgByLevel(level));
    this.gradeText.text = `熔炉等级  ${levels[1]}级`;
    for (const [i, [name, value]] of this.rows.entries()) {
      const gain = GAINS[i];
      name.visible = value.visible = gain !== undefined;
      if (!gain) continue;
      const [words, column] = gain;
      name.text = words;
      value.style.fontSize = 28;
      // A level without a row in the table counts as 0.
      value.innerHTML = `${before?.[column] ?? 0}  →  ${formatHtmlStrByColor("#2be45e", `${now?.[column] ?? 0}`)}`;
    }
  }
}
