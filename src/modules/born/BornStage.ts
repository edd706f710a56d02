/*
 * Sets a level's row beside the one before it: names, power and attributes. Subclasses choose the
 * level and call compare once opened.
 */
import { BornCfg } from "../config/BornCfg";
import { BornStageUI } from "./ui/BornStageUI";

/** Two stages that follow each other, and what the later one adds. */
export abstract class BornStage extends BornStageUI {
  protected override initialize(): void {
    super.initialize();
    this.compPower.setShowBtnAtt(false);
  }

  protected compare(level: number | null): void {
    const cfg = BornCfg.instance;
    const after = level === null ? null : cfg.getCfgByLv(level);
    const before = level === null ? null : cfg.getCfgByLv(level, -1);
    // Without a row the dialog keeps its former contents; a missing earlier row only empties the
    // first name.
    if (!after) return;
    this.beforeTxt.text = before?.name ?? "";
    this.afterTxt.text = after.name;
    this.compPower.setValue(after.fight);
    this.attrs.setRows(before, after, 8);
  }
}
