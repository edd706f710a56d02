/*
 * Shows three figures during the event: seconds until the next coffins, coffins opened, and time
 * until the end. The count is redrawn by its event, the two clocks by a loop each second and also
 * when the scene's state changes. Opening the panel asks the server for a fresh count and draws
 * what is known meanwhile.
 */
import { GlobalData } from "../../base/GlobalData";
import { timeStampToHHMMSS, timeStampToS } from "../common/timeFormats";
import { DungeonModel } from "../dungeon/DungeonModel";
import { DayDropTreasureCtrl } from "./DayDropTreasureCtrl";
import { DayDropTreasureModel } from "./DayDropTreasureModel";
import { DayDropTreasureRightViewUI } from "./ui/DayDropTreasureRightViewUI";

const TREASURE_DROP = 17;
const SECOND = 1000;
const GAP = 4;

/** When new coffins come down, how many the player has opened, and how long it all lasts. */
export class DayDropTreasureRightPanel extends DayDropTreasureRightViewUI {
  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "DAY_DROP_TREASURE_GATHERCOUNT_UPDATE", this, this.showCount);
    // Redraws at once when the state arrives, so the end time need not wait for the next tick.
    this.addAutoListener(dispatcher, "DUNGEON_SCENE_STATE_UPDATE", this, this.showClocks);
  }

  override onOpened(): void {
    super.onOpened();
    DayDropTreasureCtrl.instance.getPayRewardInfo();
    this.showCount();
    this.timerLoop(SECOND, this, this.showClocks);
    this.showClocks();
    for (const [name, value] of [
      [this.nameTxt, this.valueTxt],
      [this.nameTxt1, this.valueTxt1],
      [this.nameTxt2, this.valueTxt2],
    ] as const) {
      // Places each value right behind its caption, whatever the caption's length: one at x 10
      // with a width of 100 puts its value at 114.
      value.x = name.x + name.width + GAP;
    }
  }

  protected override removeListeners(): void {
    // The loop ends together with the listeners, through the same owner and method as in
    // timerLoop.
    this.clearTimer(this, this.showClocks);
    super.removeListeners();
  }

  private showCount(): void {
    const model = DayDropTreasureModel.instance;
    this.valueTxt1.text = `${Math.min(model.gatherCount, model.maxNum)}/${model.maxNum}`;
    // The colour follows the real count and not the capped text, and turns red as soon as the
    // limit is reached.
    this.valueTxt1.color = model.getGatherCountIsMax() ? "#ff3e3e" : "#55ff28";
  }

  private showClocks(): void {
    this.valueTxt.text = `${timeStampToS(DayDropTreasureModel.instance.nextRefreshTime)}秒`;
    // The fourth place of the record is the time stamp. While there is no record, the text stays
    // as it was.
    const end = DungeonModel.instance.getCopySceneStateByType(TREASURE_DROP)?.[3];
    if (end !== undefined) this.valueTxt2.text = timeStampToHHMMSS(end);
  }
}
