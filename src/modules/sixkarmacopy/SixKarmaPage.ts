import { layout } from "../../engine/layout/layout";
import type { Box } from "../../engine/ui/Box";
import type { Unit } from "../config/SceneCopySixKarmaCfg";
import { BaseView } from "../core/BaseView";

const SECOND = 1000;

/** The units of one of the six paths, of which one is always chosen. */
export class SixKarmaPage extends layout(BaseView, { width: 720, height: 400 }, []) {
  /** The panel that the page belongs to. */
  root: BaseView | null = null;
  selectHandler: ((unit: Unit) => void) | null = null;
  mapId = 0;

  setVisible(show: boolean, parent: Box): void {
    if (!show) {
      this.removeSelf();
      return;
    }
    this.pos(0, 0);
    if (this.parent !== parent) parent.addChild(this);
    this.refresh();
  }

  protected override addListeners(): void {
    super.addListeners();
    this.timerLoop(SECOND, this, this.showStates);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.showStates);
    super.removeListeners();
  }

  /** Shows what belongs here and chooses one of them. */
  protected refresh(): void {}

  protected showStates(): void {}
}
