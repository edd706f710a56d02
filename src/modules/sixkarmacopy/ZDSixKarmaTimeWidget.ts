/*
 * Shows three counters as current/most and renews them on either of two events. Opening picks the
 * place and size first and then fills in the texts; each update fits the row to the room it has,
 * at once and again 100 ms later.
 */
import { GlobalData } from "../../base/GlobalData";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { type Progress, SixKarmaCopyModel } from "./SixKarmaCopyModel";
import { ZDSixKarmaTimeWidgetUI } from "./ui/ZDSixKarmaWidgetsUI";

const SETTLES_MS = 100;
const ROOM = 560;
const COMPANION = 16888;
const USUAL = { bottom: 420, left: 30, scale: 1 };
/** Where the spirit companion lends its skill, the strip leaves it the place and stands below the bosses. */
const BELOW_BOSSES = { bottom: 182, left: 12, scale: 0.87 };

/** What the player may still do on the six paths today. */
export class ZDSixKarmaTimeWidget extends ZDSixKarmaTimeWidgetUI {
  protected override preinitialize(): void {
    super.preinitialize();
    this.layer = 3;
    this.closeByOthers = this.needOpenOrCloseAnim = false;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "SIXKARMA_COPYINFO", this, this.updateView);
    this.addAutoListener(GlobalData.dispatcher, "SIXKARMA_COMMIT_SUCCESS", this, this.updateView);
  }

  protected override removeListeners(): void {
    // The second fit may still be waiting when the widget goes; without this it would run after
    // the listeners are gone.
    this.clearTimer(this, this.arrange);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    const { bottom, left, scale } = FuncOpenModel.instance.getFuncIsOpen(COMPANION) ? BELOW_BOSSES : USUAL;
    this.bottom = bottom;
    this.left = left;
    this.scale(scale, scale);
    this.updateView();
  }

  updateView(): void {
    const model = SixKarmaCopyModel.instance;
    const shown: readonly (readonly [typeof this.txtCostValue1, Progress])[] = [
      [this.txtCostValue1, model.getBossProgressInfo()],
      [this.txtCostValue2, model.getSoulRewardProgressInfo()],
      [this.txtCostValue3, model.getSoulProgressInfo()],
    ];
    for (const [text, [current, most]] of shown) {
      text.text = `${current}/${most}`;
      // Red means that nothing is left: 0/5 is red, 1/5 is green.
      text.color = current > 0 ? "#6bda8a" : "#ec7171";
    }
    this.arrange();
    this.timerOnce(SETTLES_MS, this, this.arrange);
  }

  /** Texts may find their width a moment later. */
  private arrange(): void {
    for (const box of [this.goCost1, this.goCost2, this.goCost3, this.goCostCon]) box.refresh();
    // Shrinks a row wider than 560 and never enlarges one: a width of 700 gives 0.8, while 400
    // would give 1.4 and stays at 1.
    const scale = Math.min(1, ROOM / this.goCostCon.width);
    this.goCostCon.scale(scale, scale);
  }
}
