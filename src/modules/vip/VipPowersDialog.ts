/*
 * Pages through the privileges of one level at a time. The opening parameter and both arrows go
 * through show, which keeps the level between first and last, so a subclass only supplies the
 * prefix and the two ends.
 */
import { PrivilegeCfg } from "../config/PrivilegeCfg";
import { VipAlertUI } from "./ui/VipAlertUI";

/** What each level of a series allows; opened with a level as it is stored. */
export abstract class VipPowersDialog extends VipAlertUI {
  protected abstract readonly prefix: string;
  protected abstract readonly first: number;
  protected abstract get last(): number;
  private level = 0;

  protected override initialize(): void {
    super.initialize();
    this.leftBtn.on("click", this, () => this.show(this.level - 1));
    this.rightBtn.on("click", this, () => this.show(this.level + 1));
  }

  protected override setOpenParam(level: number | null): void {
    this.show(level ?? this.first);
  }

  private show(level: number): void {
    this.level = Math.max(this.first, Math.min(this.last, level));
    // Titles count from 1 whatever the stored numbers: with first at 51, level 53 gives 53 - 51 +
    // 1 = 3.
    this.titleTxt.text = `${this.prefix}${this.level - this.first + 1}特权`;
    this.list.array = PrivilegeCfg.instance.getCfgByType(this.level)?.powers ?? [];
    this.list.scrollTo(0);
    this.leftBtn.visible = this.level > this.first;
    this.rightBtn.visible = this.level < this.last;
  }
}
