/*
 * Draws a lord's cell, with a card picture chosen by area id.
 */
import type { Unit } from "../config/SceneCopySixKarmaCfg";
import { SixKarmaLordItemUI } from "./ui/SixKarmaUnitCellsUI";
import { showState, showUnit } from "./unitCell";

export class SixKarmaLordItem extends SixKarmaLordItemUI {
  override setData(unit: Unit | null): void {
    super.setData(unit);
    if (unit) showUnit(this, unit, `liudaolunhui/bg_ldlh_ka${unit.areaId}.png`);
  }

  override setSelected(on: boolean): void {
    super.setSelected(on);
    this.selectedImg.visible = on;
  }

  /**
   * Called each second by the page's timer through showStates, so it redraws the state and not the
   * whole cell.
   */
  refresh(): void {
    if (this.data) showState(this, this.data);
  }
}
