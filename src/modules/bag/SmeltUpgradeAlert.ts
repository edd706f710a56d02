import { formatHtmlStrByColor } from "../common/htmlTexts";
import { ItemSmeltCfg } from "../config/ItemSmeltCfg";
import { SmeltUpgradeAlertUI } from "./ui/SmeltUpgradeAlertUI";

/** The furnace has risen, from one level to another. */
export class SmeltUpgradeAlert extends SmeltUpgradeAlertUI {
  protected override setOpenParam(levels: readonly [before: number, now: number] | null): void {
    if (!levels) return;
    const [before, now] = levels.map((level) => ItemSmeltCfg.instance.getItemCfgByLevel(level));
    this.gradeText.text = `熔炉等级  ${levels[1]}级`;
    for (const [text, column] of [
      [this.powerText, "power"],
      [this.lifeText, "life"],
      [this.attackText, "attack"],
    ] as const) {
      text.style.fontSize = 28;
      text.innerHTML = `${before?.[column] ?? 0}  →  ${formatHtmlStrByColor("#2be45e", `${now?.[column] ?? 0}`)}`;
    }
  }
}
