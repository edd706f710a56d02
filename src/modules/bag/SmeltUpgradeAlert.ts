import { formatHtmlStrByColor } from "../common/htmlTexts";
import { ItemSmeltCfg } from "../config/ItemSmeltCfg";
import { SmeltUpgradeAlertUI } from "./ui/SmeltUpgradeAlertUI";

/** The furnace has risen, from one level to another. */
export class SmeltUpgradeAlert extends SmeltUpgradeAlertUI {
  protected override setOpenParam(levels: readonly [before: number, now: number] | null): void {
    if (!levels) return;
    const [before, now] = levels.map((level) => ItemSmeltCfg.instance.getItemCfgByLevel(level));
    this.gradeText.text = `熔炉等级  ${levels[1]}级`;
    for (const [text, from, to] of [
      [this.valueText1, before?.life ?? 0, now?.life ?? 0],
      [this.valueText2, before?.attack ?? 0, now?.attack ?? 0],
    ] as const) {
      text.style.fontSize = 28;
      text.innerHTML = `${from}  →  ${formatHtmlStrByColor("#2be45e", `${to}`)}`;
    }
  }
}
