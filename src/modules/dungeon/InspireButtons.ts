import { GlobalData } from "../../base/GlobalData";
import { WindowManager } from "../core/WindowManager";
import { inspireByItself, inspiredBy, type Way } from "./inspiration";
import { COPPER_INSPIRES, INGOT_INSPIRES } from "./messages";
import { InspireButtonsUI } from "./ui/InspireButtonsUI";

const DIALOG = 901101;

/** In trials: the way to both inspirations, each with what it has brought. */
export class InspireButtons extends InspireButtonsUI {
  /** How often he had been inspired when the last one was asked for: its answer comes before the next question. */
  private askedAt = -1;

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "DUNGEON_INSPIRE_UPDATE", this, this.update);
    this.addAutoListener(dispatcher, "DUNGEON_BROADCAST_BEGIN_COMBAT", this, this.update);
    this.addAutoListener(this.coinBtn, "click", this, () => WindowManager.instance.openDialog(DIALOG, COPPER_INSPIRES));
    this.addAutoListener(this.ingotBtn, "click", this, () => WindowManager.instance.openDialog(DIALOG, INGOT_INSPIRES));
  }

  override onOpened(): void {
    super.onOpened();
    this.askedAt = -1;
    this.update();
  }

  private update(): void {
    const gain = (way: Way): string => `攻击+${((inspiredBy([way])?.share ?? 0) * 100).toFixed(0)}%`;
    this.coinTxt.text = gain(COPPER_INSPIRES);
    this.ingotTxt.text = gain(INGOT_INSPIRES);
    const { times = -1 } = inspiredBy([COPPER_INSPIRES, INGOT_INSPIRES]) ?? {};
    if (times !== this.askedAt && inspireByItself()) this.askedAt = times;
  }
}
